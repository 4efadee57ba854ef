/*
 * Shows a tile that either starts a new envelope or stands for an existing one, and reacts to a
 * tap on it. SetRedEnvelopeItem() must run before ClickRedPackButton(), which uses the stored flag
 * and envelope to choose between the form, a request for a share and a request for information.
 */
#include "features/social/redpackets/SolGetRedEnvelopeItem.h"

#include "handlers/RedPacket.h"
#include "ui/LordHead.h"
#include "ui/UIManager.h"

void SolGetRedEnvelopeItem::show(bool closed, const char* caption) {
  MainManager::LoadSprite().setImageSprite(node().get<ui::Image>(), closed ? "ui_hb_bg02" : "ui_hb_bg02_1");
  Txt_RedEnvelope.say(caption);
}

void SolGetRedEnvelopeItem::SetRedEnvelopeItem(RedEnvelopeData::Envelope envelope, bool sends) {
  RedEnvelopeInfo = std::move(envelope);
  SendRedEnvelope = sends;
  Tran_TakeRedEnvelopeShow.setActive(!sends);
  // Returns before the envelope's data is read, since this tile shows no sender.
  if (sends) return show(true, "city_packet_send");
  Txt_SendRedPlayerName->setPlain(RedEnvelopeInfo->Owner.Name);
  Img_GetRedEnvelopeIcon.show(lordHead(RedEnvelopeInfo->Owner.HeadId));
  const bool canBeGrabbed = ERedPacketState(RedEnvelopeInfo->State) == ERedPacketState::可领取;
  show(canBeGrabbed, canBeGrabbed ? "city_packet_get" : "city_packet_check");
}

void SolGetRedEnvelopeItem::ClickRedPackButton() {
  auto& data = RedEnvelopeData::Instance();
  if (SendRedEnvelope) {
    data.SetRedEnvelopeState(TakeOrSendMoney::SendMoneyUi);
    MainManager::UI().open("Page_TakeOrSendMoney");
    return;
  }
  const auto id = RedEnvelopeInfo->RedPacketsID;
  if (ERedPacketState(RedEnvelopeInfo->State) == ERedPacketState::可领取) {
    // The state is set before the request is sent, because the answer opens the dialog, which
    // reads the state to choose its content.
    data.SetRedEnvelopeState(TakeOrSendMoney::TakeMoneyUi);
    GameMsgHandler::Send_C2G_Get_Red_Packet(id);
  } else {
    data.SetLookRedEnvelopeState(TakeOrSendMoney::LookReaEnvelopeInfo, RedEnvelopeInfo->State);
    GameMsgHandler::Send_C2G_Red_Packet_Info(id);
  }
}
