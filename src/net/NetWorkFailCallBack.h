#pragma once
// If the server refuses a request, the player usually reads the reason, and the handler of the answer doesn't run. This class
// lists the few answers whose handlers run nevertheless.
#include <set>

#include "protocol/ids.h"

class NetWorkFailCallBack {
public:
  static bool CheckNetWorkFailNeedCallBack(EProtocolId eid);

private:
  static inline std::set<EProtocolId> mFailCallBackId;
  static void initCallBackId();
};
