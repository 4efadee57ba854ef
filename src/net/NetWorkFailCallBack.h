#pragma once
// A failed answer is usually shown to the player, and its handler doesn't run. This class lists the few handlers that also run
// after a failure.
#include <set>

#include "protocol/ids.h"

class NetWorkFailCallBack {
public:
  static bool CheckNetWorkFailNeedCallBack(EProtocolId eid);

private:
  static inline std::set<EProtocolId> mFailCallBackId;
  static void initCallBackId();
};
