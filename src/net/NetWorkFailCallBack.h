#pragma once
// Lists the answers whose handlers run even if the server has refused the request.
#include <set>

#include "protocol/ids.h"

class NetWorkFailCallBack {
public:
  static bool CheckNetWorkFailNeedCallBack(EProtocolId eid);

private:
  static inline std::set<EProtocolId> mFailCallBackId;
  static void initCallBackId();
};
