#include "battle/control/BattleData.h"

#include <fmt/format.h>

#include "engine/node.h"
#include "ui/world_anchor.h"

std::string BattleData::gSoldierTypeIcon(int job) {
  switch (job) {
    case 1: return "ui_common_icon_xtb_jian";
    case 2: return "ui_common_icon_xtb_qibing";
    case 3: return "ui_common_icon_xtb_gongbing";
    case 4: return "ui_gg_teshu";
    default: return "ui_gg_zhujue";
  }
}

std::string BattleData::TransTimeSecondIntToString(float second) {
  const int whole = int(second) % 3600;
  return fmt::format("{:02}:{:02}", whole / 60, whole % 60);
}

void BattleData::UpdateHpItem(Node& item, glm::vec3 point) { placeOver(item, point); }
