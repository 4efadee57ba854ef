/*
 * Answers questions about treasure-hunt settings and awards from the config tables. Lookups by
 * treasure uid first go through mDictTreasure, so their results follow the latest server data.
 */
#include "stores/ThuntData.h"

#include "data/level_row.h"
#include "data/lord.h"
#include "data/rank_rows.h"
#include "data/tables/lord.h"
#include "data/tables/world.h"
#include "stores/ExileArmyTool.h"

int ThuntData::GetThuntNum() {
  const auto* rights = levelRow(ConfigUtil::mConfigVipPrivilegeData, lord().VipLevel);
  return rights ? rights->TreasureHuntNum : 0;
}

int ThuntData::awardsTaken() { return lordMisc().InfoThunt.ThuntAwardCount; }

const ConfigTreasureHuntLevel& ThuntData::GetThuntCfg(int level) {
  // Stands in when even the fallback row is missing; it is static because the function returns a
  // reference.
  static const ConfigTreasureHuntLevel none;
  const auto& grades = ConfigUtil::mConfigTreasureHuntLevelData;
  const auto* grade = grades.ContainsKey(level) ? grades[level] : grades[ETreasureHuntLevel::高级龙脉];
  return grade ? *grade : none;
}

const ConfigTreasureHuntLevel& ThuntData::GetThuntCfgByUid(std::int64_t TreasureUid) const {
  const auto* treasure = mDictTreasure.find(TreasureUid);
  return GetThuntCfg(treasure ? treasure->Level : int(ETreasureHuntLevel::高级龙脉));
}

const ConfigArmyMap* ThuntData::GetArmyMapCfg(std::int64_t TreasureUid) const {
  const auto* treasure = mDictTreasure.find(TreasureUid);
  return treasure ? ExileArmyTool::GetCfg(treasure->Pos) : nullptr;
}

// Picks the row of this grade with the highest LevelMin that lordLevel reaches, whatever the
// table's order: with LevelMin 1, 20 and 40, level 25 gets the row for 20. Below the lowest
// LevelMin, the result is empty.
std::string ThuntData::awardPreview(ETreasureHuntLevel grade, int lordLevel) {
  const ConfigTreasureHuntAward* best = nullptr;
  for (const auto& row : ConfigUtil::mConfigTreasureHuntAwardData)
    if (row.TreasureHuntLevel == int(grade) && row.LevelMin <= lordLevel && (!best || row.LevelMin > best->LevelMin)) best = &row;
  return best ? best->AwardShow : "";
}

std::string ThuntData::rankAward(int rank) {
  const auto* row = rowOfRank(ConfigUtil::mConfigTreasureHuntRankData, rank);
  return row ? row->Award : "";
}
