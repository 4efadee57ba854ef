/*
 * Holds the bonuses that the server last sent, sorted by type, and tells the screens when the list
 * changes. A new list replaces the old one entirely.
 */
#include "data/OutsideBuffMgr.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "app/UTLog.h"
#include "data/account.h"
#include "data/tables/buffs.h"
#include "engine/real_time.h"

OutsideBuffMgr& OutsideBuffMgr::Instance() { return account<OutsideBuffMgr>(); }

double OutsideBuff::left() const { return double(mAliveTime) - (realTime() - receivedAt); }

void OutsideBuffMgr::SeverBuffInfo(const std::vector<CLS_BuffInfo>& buffs) {
  UTLog::Log("buff Count = {}", buffs.size());
  mBuffList.clear();
  for (const auto& buff : buffs) {
    const auto* row = ConfigUtil::mConfigOutsideBuffData[buff.Id];
    // Skips ids without a design row and repeated ones, so the first entry for a row wins.
    if (row && std::ranges::count(mBuffList, row, &OutsideBuff::mConfigBuff) == 0)
      mBuffList.push_back({row, buff.AliveTime, realTime()});
  }
  std::ranges::stable_sort(mBuffList, {}, [](const OutsideBuff& buff) { return buff.mConfigBuff->Type; });
  MessageDispatcher::SendMessage(DispatcherName::UI_RefreshBuffInfo_Event);
}

void OutsideBuffMgr::RemoveBuff(OutsideBuff buff) {
  if (std::erase(mBuffList, buff)) MessageDispatcher::SendMessage(DispatcherName::UI_RefreshBuffInfo_Event);
}

void OutsideBuffMgr::RemoveEnded() {
  // Loops over a copy, because RemoveBuff() erases from mBuffList. The test for -1 is needed
  // because left() is negative for unlimited buffs too.
  for (const auto& buff : std::vector(mBuffList))
    if (buff.mAliveTime != -1 && buff.left() <= 0) RemoveBuff(buff);
}
