#pragma once
// Tabs of the general screen, and the targets of links to it.
#include <string_view>

#include "protocol/core/WarriorRecords.h"

enum class EGeneralToggle {
  None,
  Bag,  // the pack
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
  // --- dialogs over the pack
  WarriorSell,
};

struct GeneralPlace {
  EGeneralToggle tab = EGeneralToggle::Bag;
  EEquipType slot = EEquipType::武将武器;  // selected slot on the equipment tab

  bool operator==(const GeneralPlace&) const = default;
};

// Returns the place for the last two parts of a link, for example "stats" and "skill".
GeneralPlace OpenWarSystemChildTab(std::string_view tab, std::string_view part);
