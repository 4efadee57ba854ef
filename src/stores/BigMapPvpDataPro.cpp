/*
 * Prepares the siege's data for the screen: which camp to show, the order of the scores, and the
 * news as lists and text. Both lists of news are kept oldest first, so old entries are dropped
 * from the front.
 */
#include "stores/BigMapPvpDataPro.h"

#include <algorithm>

#include "app/Util.h"
#include "data/tables/battles.h"

bool BigMapPvpDataPro::isBreached() const {
  return std::ranges::any_of(CityInfo.DictCamp, [](const auto& camp) { return camp.second.WallHp.Value <= 0; });
}

void BigMapPvpDataPro::RankPvpScore() {
  // The sort is stable, so players with equal scores keep their order.
  std::ranges::stable_sort(CityInfo.ListScore, std::greater(), &CLS_StrategyTopScoreNode::Score);
}

void BigMapPvpDataPro::chooseCamp() {
  CurdefId = CurClickDefId == -1 ? 2 : CurClickDefId;
  if (CurClickDefId != -1) return;
  // Each camp is compared just with the one before it, and the last one with more health than its
  // predecessor is shown. With 50, 80, 60 and 70 in this order, the second camp is set first, then
  // the fourth.
  const CLS_StrategyFightCampInfo* before = nullptr;
  for (const auto& [uid, camp] : CityInfo.DictCamp) {
    if (before && before->Uid != innerCity && before->WallHp.Value < camp.WallHp.Value) CurdefId = camp.Uid;
    before = &camp;
  }
}

void BigMapPvpDataPro::addConquest(const CLS_GameNotify& notice) {
  constexpr std::size_t kept = 10;
  if (mWorldMapNoticeInfo.size() >= kept) mWorldMapNoticeInfo.erase(mWorldMapNoticeInfo.begin());
  mWorldMapNoticeInfo.push_back(notice);
}

std::vector<CLS_GameNotify> BigMapPvpDataPro::latestNotices(std::size_t most) {
  const auto city = std::to_string(CityInfo.Uid);
  std::vector<CLS_GameNotify> latest;
  for (auto at = PushNoticeInfo.end(); at != PushNoticeInfo.begin();) {
    // Walks backwards to meet the newest messages first. erase() returns the position after the
    // deleted message, so this step then reaches the next older one.
    --at;
    if (at->Args.empty() || at->Args[0] != city) continue;
    if (latest.size() < most) latest.push_back(*at);
    else at = PushNoticeInfo.erase(at);
  }
  return latest;
}

std::string BigMapPvpDataPro::Init(const CLS_GameNotify& notic) {
  using enum EGameNotifyType;
  auto args = notic.Args;
  // Guarantees that args[1] and args[2] exist, even if the message has fewer arguments.
  args.resize(3);
  if (notic.GameNotifyType == 城池战击杀NPC) {
    // Here the third argument is the id of a stage, which is replaced by the name of its enemy.
    const auto* stage = ConfigUtil::mConfigStageData[args[2]];
    args[2] = stage ? LanguageManager::GetTextByKey(stage->EnemyName) : "";
  }
  const bool attackerWon = notic.GameNotifyType == 城池战击杀NPC || notic.GameNotifyType == 城池战攻击玩家击杀防守玩家;
  return Util::StringFormat(attackerWon ? "atkcity_tips1" : "atkcity_tips2", args[1], args[2]);
}
