#include "net/NetWorkFailCallBack.h"


void NetWorkFailCallBack::initCallBackId() {
  mFailCallBackId = {EProtocolId::G2C_BANK_ROBBERFIGHT, EProtocolId::G2C_BANK_WARZONEFIGHT, EProtocolId::L2C_LOGIN_SDKLOGIN,
                     EProtocolId::G2C_PURCHASE_COMPLETE};
}

bool NetWorkFailCallBack::CheckNetWorkFailNeedCallBack(EProtocolId eid) {
  if (mFailCallBackId.empty()) initCallBackId();
  return mFailCallBackId.contains(eid);
}
