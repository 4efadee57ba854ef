#pragma once
// Failed answers are shown to the player and end there. The handlers of these few want to know of them as well.
#include <set>

#include "protocol/ids.h"

class NetWorkFailCallBack {
public:
  static bool CheckNetWorkFailNeedCallBack(EProtocolId eid);

private:
  static inline std::set<EProtocolId> mFailCallBackId;
  static void initCallBackId();
};
