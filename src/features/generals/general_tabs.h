#pragma once
// Tabs of Page_General, the screen of the player's generals. A navigation link can open a certain tab.
#include <string_view>

#include "protocol/core/WarriorRecords.h"

enum class EGeneralToggle {
  None,
  Bag,  // the list of the player's generals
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

// Returns the tab that a navigation link opens. For "Function_warrior_stats_skill", `tab` is "stats" and `part` is "skill".
GeneralPlace OpenWarSystemChildTab(std::string_view tab, std::string_view part);
