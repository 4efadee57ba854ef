#include "handlers/Confirm.h"

#include "app/MessageDispatcher.h"
#include "net/Handlers.h"
#include "net/send.h"
#include "protocol/core/Base.h"

namespace {

int mPinNum = 0;  // number of requests that still need an answer, including those not sent yet

void received(const Received<All_Base_Confirm>&) {
  if (--mPinNum > 0) return GameMsgHandler::Send_All_Base_Confirm(mPinNum);
  MessageDispatcher::SendMessage(DispatcherName::Page_NewbieGuide_All_Base_Confirm);
  MessageDispatcher::SendMessage(DispatcherName::Page_SystemGuide_All_Base_Confirm);
}

// Repeats a failed request, because a guide waits for the answer and keeps the UI locked until then.
void repeatConfirm() {
  if (mPinNum > 0) GameMsgHandler::Send_All_Base_Confirm(mPinNum);
}

const Handlers handlers{
    on<All_Base_Confirm>("Recive_All_Base_Confirm", received)
        .recoveredBySender()
        .request(All_Base_Confirm::ProtocolId)
        .retryAfter(1, repeatConfirm),
};

}  // namespace

void GameMsgHandler::Send_All_Base_Confirm(int pinNum) {
  mPinNum = pinNum;
  send(All_Base_Confirm{});
}
