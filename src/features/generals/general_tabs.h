#pragma once
// Tabs of Page_General, the screen of the player's generals, and the tabs that navigation links open there.
#include <string_view>

#include "protocol/core/WarriorRecords.h"

enum class EGeneralToggle {
  None,
  Bag,  // the list of all generals, called the pack
  // --- tabs and their subtabs
  Attribute,
  BasicAttribute,
  AttributeEhancement,
  LearningSkill,
  WarriorEquipement,
  WarriorDevelpment,
  WarriorAdvance,
  WarriorRisingStar,
  WarriorEnhancement,
  WarriorBiography,
  Gift,
  // --- dialog for selling generals
  WarriorSell,
};

struct GeneralPlace {
  EGeneralToggle tab = EGeneralToggle::Bag;
  EEquipType slot = EEquipType::武将武器;  // selected slot on the equipment tab

  bool operator==(const GeneralPlace&) const = default;
};

// Returns the tab that a navigation link opens. `tab` and `part` are the link's last two words, for example "stats" and "skill".
GeneralPlace OpenWarSystemChildTab(std::string_view tab, std::string_view part);
