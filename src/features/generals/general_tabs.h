#pragma once
// Where in the general screen one can be, and where navigation links lead.
#include <string_view>

#include "protocol/core/WarriorRecords.h"

enum class EGeneralToggle {
  None,
  Bag,  // the pack
  // --- the tabs, and their parts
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
  // --- what opens over the pack
  WarriorSell,
};

struct GeneralPlace {
  EGeneralToggle tab = EGeneralToggle::Bag;
  EEquipType slot = EEquipType::武将武器;  // of the equipment

  bool operator==(const GeneralPlace&) const = default;
};

// Of the last two parts of a link: "stats", "skill".
GeneralPlace OpenWarSystemChildTab(std::string_view tab, std::string_view part);
