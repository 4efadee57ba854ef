/*
 * Tells NetWrapper which refused answers still go to their handlers, after the failure has been
 * reported.
 */
#include "net/NetWorkFailCallBack.h"

#include "protocol/activity/Purchase.h"
#include "protocol/core/Login.h"
#include "protocol/world/Bank.h"

void NetWorkFailCallBack::initCallBackId() {
  mFailCallBackId = {G2C_Bank_RobberFight::ProtocolId, G2C_Bank_WarZoneFight::ProtocolId, L2C_Login_SdkLogin::ProtocolId,
                     G2C_Purchase_Complete::ProtocolId, G2C_Login_PlayerLogin::ProtocolId};
}

bool NetWorkFailCallBack::CheckNetWorkFailNeedCallBack(EProtocolId eid) {
  // The first query fills the set, so no separate setup call is needed.
  if (mFailCallBackId.empty()) initCallBackId();
  return mFailCallBackId.contains(eid);
}
