/*
 * Translates the two parts of a navigation link into a tab and an equipment slot by means of a
 * fixed table, falling back in two stages. Entries that name no slot keep the default slot of
 * GeneralPlace.
 */
#include "features/generals/general_tabs.h"

#include <map>
#include <utility>

GeneralPlace OpenWarSystemChildTab(std::string_view tab, std::string_view part) {
  using enum EGeneralToggle;
  using enum EEquipType;
  static const std::map<std::pair<std::string_view, std::string_view>, GeneralPlace> places{
      {{"main", ""}, {Bag}},
      {{"main", "sell"}, {WarriorSell}},
      {{"stats", "skill"}, {LearningSkill}},
      {{"equip", ""}, {WarriorEquipement}},
      {{"equip", "2"}, {WarriorEquipement, 武将铠甲}},
      {{"equip", "3"}, {WarriorEquipement, 武将头盔}},
      {{"equip", "4"}, {WarriorEquipement, 武将战靴}},
      {{"develop", ""}, {WarriorEnhancement}},
      {{"develop", "advance"}, {WarriorAdvance}},
      {{"develop", "star"}, {WarriorRisingStar}},
      {{"biography", ""}, {WarriorBiography}},
  };
  auto place = places.find({tab, part});
  // An unknown part opens the tab's own entry: "equip" with "9" leads to "equip" with "". If there
  // is no such entry, as for "stats", the basic attributes open.
  if (place == places.end()) place = places.find({tab, ""});
  return place == places.end() ? GeneralPlace{BasicAttribute} : place->second;
}
