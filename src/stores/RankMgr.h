#pragma once
// Cache of rankings that the client has requested. When the server recalculates the rankings, their version changes, and the
// client empties the cache.
#include "data/account.h"
#include "protocol/social/Top.h"

class RankMgr {
public:
  static RankMgr& Instance() { return account<RankMgr>(); }

  OrderedMap<ETopType, G2C_Top_Toplist> RankDataDic;
  OrderedMap<std::int64_t, G2C_Top_InfoPlayer> PlayerDataDic;    // details of ranked players, keyed by player id
  OrderedMap<std::int64_t, G2C_Top_InfoWarrior> WarriorDataDic;  // details of ranked generals, keyed by general id
  OrderedMap<std::int64_t, G2C_Top_InfoEquip> EquipDataDic;      // details of ranked equipment, keyed by equipment id

  // Returns a ranking from the cache. If the cache doesn't contain it, requests it and returns null. The event UI_G2C_Top_Toplist
  // reports the answer.
  const std::vector<CLS_TopData>* GetTopList(ETopType type) const;

  std::int64_t TopVersion() const { return version_; }
  void SetTopVersion(std::int64_t version) {  // a new version empties the cache
    if (version == version_) return;
    *this = {};
    version_ = version;
  }

private:
  std::int64_t version_ = 0;
};
