#pragma once
// The rankings that were asked for. The server computes them now and then, each time under a new version.
#include "data/account.h"
#include "protocol/social/Top.h"

class RankMgr {
public:
  static RankMgr& Instance() { return account<RankMgr>(); }

  OrderedMap<ETopType, G2C_Top_Toplist> RankDataDic;
  OrderedMap<std::int64_t, G2C_Top_InfoPlayer> PlayerDataDic;    // by the ids of the players,
  OrderedMap<std::int64_t, G2C_Top_InfoWarrior> WarriorDataDic;  // the generals
  OrderedMap<std::int64_t, G2C_Top_InfoEquip> EquipDataDic;      // and the pieces of equipment

  // None: it is asked for, and UI_G2C_Top_Toplist tells when it is there.
  const std::vector<CLS_TopData>* GetTopList(ETopType type) const;

  std::int64_t TopVersion() const { return version_; }
  void SetTopVersion(std::int64_t version) {  // another one: nothing is worth keeping
    if (version == version_) return;
    *this = {};
    version_ = version;
  }

private:
  std::int64_t version_ = 0;
};
