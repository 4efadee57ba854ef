/*
 * Keeps a local copy of the event's state: the full answer replaces everything, and each later
 * answer overwrites only the part that it concerns.
 */
#include "stores/JingZhouMgr.h"

#include "app/UTLog.h"

void JingZhouMgr::UpdateJingZhouInfo(const G2C_FirstActivity_Info& answer) { JingZhouInfo = answer; }

void JingZhouMgr::UpdateSignAwardInfo(const G2C_FirstActivity_SignDaily& answer) { JingZhouInfo.SignInfo = answer.SignInfo; }

void JingZhouMgr::UpdateBoxAwardInfo(const G2C_FirstActivity_SignAward& answer) { JingZhouInfo.SignInfo = answer.SignInfo; }

void JingZhouMgr::UpdateStoreInfo(const G2C_FirstActivity_Buy& answer, std::int32_t goods) {
  // Copies only the count for `goods`; if the answer has no entry for it, the old count stays.
  if (const auto* count = answer.ShopInfo.DictInfo.find(goods)) JingZhouInfo.ShopInfo.DictInfo[goods] = *count;
}

void JingZhouMgr::UpdateDispatchInfo(const CLS_FirstActivity_DispatchInfo& levels) {
  UTLog::Log("更新DispatchInfo!!!");
  JingZhouInfo.DispatchInfo = levels;
}

std::int32_t JingZhouMgr::bought(std::int32_t goods) const {
  const auto* count = JingZhouInfo.ShopInfo.DictInfo.find(goods);
  return count ? *count : 0;
}
