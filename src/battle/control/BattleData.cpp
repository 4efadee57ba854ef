/*
 * Helpers for battle displays: sprite names, times and the places of HP bars.
 */
#include "battle/control/BattleData.h"

#include <fmt/format.h>

#include "data/arms.h"
#include "engine/node.h"
#include "ui/world_anchor.h"

std::string BattleData::gSoldierTypeIcon(int job) {
  if (job >= 1 && job <= 3) return soldierArm(job).icon;
  return job == 4 ? "ui_gg_teshu" : "ui_gg_zhujue";
}

std::string BattleData::TransTimeSecondIntToString(float second) {
  // Whole hours are dropped: 3725 s leave 125 s, shown as "02:05".
  const int whole = int(second) % 3600;
  return fmt::format("{:02}:{:02}", whole / 60, whole % 60);
}

void BattleData::UpdateHpItem(Node& item, glm::vec3 point) { placeOver(item, point); }
