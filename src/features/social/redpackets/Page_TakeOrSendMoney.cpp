// Dialog for a red envelope, a gift of ingots that several players share. It shows either a form to send a new envelope, or the
// content of an existing one and the share that the player has received.
#include "layouts/Page_TakeOrSendMoney.h"

#include <algorithm>

#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "data/lord.h"
#include "features/social/redpackets/EnvelopeView.h"
#include "features/social/redpackets/HandOutForm.h"
#include "handlers/RedPacket.h"
#include "stores/RedEnvelopeData.h"

namespace {
// Chooses its content once, on loading, from RedEnvelopeState in the shared store. The caller has
// to set that state before the dialog opens, and for an existing envelope the matching answer must
// already be in msgRedE. showGrabbed() and showInside() each turn one kind of answer into the
// arguments of EnvelopeView::show().
class Page_TakeOrSendMoney : public layout::Page_TakeOrSendMoney<> {
protected:
  void OnLoadedUIObj() override {
    const auto close = closer();
    setOnClick(close, Img_Mask);
    setOnClick(close, Btn_Close);
    listen<G2C_Give_Red_Packet>([] { prompt("LangIns_190620_035"); });
    onCarriedOut<G2C_Give_Red_Packet>(close);
    const auto face = RedEnvelopeData::Instance().RedEnvelopeState;
    const bool sends = face == TakeOrSendMoney::SendMoneyUi;
    ShowErjiTitle(*Tran_Title, sends ? "city_packet_send" : "city_packet_title");
    Tran_SendRedEnvelope.setActive(sends);
    Tran_TakeRedEnvelope.setActive(!sends);
    if (face == TakeOrSendMoney::TakeMoneyUi) showGrabbed();
    if (face == TakeOrSendMoney::LookReaEnvelopeInfo) showInside();
  }

private:
  void showGrabbed() {
    using namespace RedPacketError;
    auto& data = RedEnvelopeData::Instance();
    // msgRedE can hold different message types. If it holds another one than this, get_if()
    // returns null and the view stays unfilled.
    const auto* answer = std::get_if<G2C_Get_Red_Packet>(&data.msgRedE);
    if (!answer) return;
    // With these two errors, the share is passed as no value and not as 0, so that the view hides
    // the money icon and gives the reason.
    const bool nothing = answer->Error == noShareLeft || answer->Error == notAllowed;
    Tran_TakeRedEnvelope->show(answer->Info, nothing ? std::nullopt : std::optional(answer->Bonus),
                               answer->Error == noShareLeft  ? "city_packet_None"
                               : answer->Error == notAllowed ? "city_packet_CannotGet"
                                                             : "");
  }

  void showInside() {
    const auto& data = RedEnvelopeData::Instance();
    const auto* answer = std::get_if<G2C_Red_Packet_Info>(&data.msgRedE);
    if (!answer) return;
    const auto& members = answer->Info.ListMember;
    // Looks for the viewer among those who took a share. If he isn't there, his share is shown as
    // 0.
    const auto own = std::ranges::find(members, lord().Puid, &CLS_RedPacketMember::PlayerID);
    // Uses the state in the shared store, not the answer. It takes precedence over the share found
    // above.
    const bool tooLate = ERedPacketState(data.State) == ERedPacketState::已抢完;
    Tran_TakeRedEnvelope->show(answer->Info, tooLate ? std::nullopt : std::optional(own == members.end() ? 0 : own->Bonus),
                               tooLate ? "city_packet_None" : "");
  }
};

const Screen<Page_TakeOrSendMoney> screen{EUIOderType::SupUI};

}  // namespace
