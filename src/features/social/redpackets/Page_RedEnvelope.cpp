#include "features/social/redpackets/Page_RedEnvelope.h"

#include "app/DispatcherName.h"
#include "data/LanguageManager.h"
#include "engine/script/hook.h"
#include "handlers/RedPacket.h"
#include "ui/LordHead.h"

static const Screen<Page_RedEnvelope> screen;

namespace {

void open() { MainManager::UI().OpenUI("Page_TakeOrSendMoney", EUIOderType::SupUI); }

}  // namespace

void Page_RedEnvelope::OnLoadedUIObj() {
  RedEnvelopeData::Instance().OpenRedEnvelopeBigUi = true;
  const auto close = [this] { MainManager::UI().CloseUI(*this); };
  setOnClick(close, Btn_CloseUi);
  setOnClick(close, Img_Mask);
  ShowErjiTitle(*Tran_Title, "city_packet_title");
  listen(DispatcherName::UI_Red_Packet_List, [this](const Payload&) { redraw(); });
  listen(DispatcherName::UI_RefreshRedEnvelopePack, [this](const Payload&) { redraw(); });
  listen(DispatcherName::UI_Red_Packet_Info, [](const Payload&) { open(); });
  listen(DispatcherName::UI_Get_Red_Packet, [](const Payload&) { open(); });
  for (const auto* tab : {&Tog_UnionRedEnvelope, &Tog_ThisRedEnvelope})
    (*tab)->changed.add(scope(), [](bool on) {
      if (on) GameMsgHandler::Send_C2G_Red_Packet_List();
    });
  Tog_UnionRedEnvelope->setOn(true);
}

void Page_RedEnvelope::redraw() {
  HOTFIX(this);
  const bool own = Tog_ThisRedEnvelope->on();
  const auto& data = RedEnvelopeData::Instance();
  rows.show(int((own ? data.ThisRedEnvelope : data.UnionRedEnvelope).size()), [this, own](SolGetRedEnvelopeItem& row, int index) {
    const auto& list = own ? RedEnvelopeData::Instance().ThisRedEnvelope : RedEnvelopeData::Instance().UnionRedEnvelope;
    if (index < int(list.size())) row.SetRedEnvelopeItem(list[std::size_t(index)], own && index == 0);
    setOnClick([&row] { row.ClickRedPackButton(); }, row.Btn_RedEnvelope);
  });
}

void SolGetRedEnvelopeItem::show(bool closed, const char* caption) {
  MainManager::LoadSprite().setImageSprite(node().get<ui::Image>(), closed ? "ui_hb_bg02" : "ui_hb_bg02_1");
  Txt_RedEnvelope->setText(LanguageManager::GetTextByKey(caption));
}

void SolGetRedEnvelopeItem::SetRedEnvelopeItem(RedEnvelopeData::Envelope envelope, bool sends) {
  RedEnvelopeInfo = std::move(envelope);
  SendRedEnvelope = sends;
  Tran_TakeRedEnvelopeShow.setActive(!sends);
  if (sends) return show(true, "city_packet_send");
  Txt_SendRedPlayerName->setPlain(RedEnvelopeInfo->Owner.Name);
  MainManager::LoadSprite().setImageSprite(*Img_GetRedEnvelopeIcon, lordHead(RedEnvelopeInfo->Owner.HeadId));
  const bool canBeGrabbed = ERedPacketState(RedEnvelopeInfo->State) == ERedPacketState::可领取;
  show(canBeGrabbed, canBeGrabbed ? "city_packet_get" : "city_packet_check");
}

void SolGetRedEnvelopeItem::ClickRedPackButton() {
  HOTFIX(this);
  auto& data = RedEnvelopeData::Instance();
  if (SendRedEnvelope) {
    data.SetRedEnvelopeState(TakeOrSendMoney::SendMoneyUi, 0);
    return open();
  }
  data.takeRedPackData = RedEnvelopeInfo;
  const auto id = RedEnvelopeInfo->RedPacketsID;
  if (ERedPacketState(RedEnvelopeInfo->State) == ERedPacketState::可领取) {
    data.SetRedEnvelopeState(TakeOrSendMoney::TakeMoneyUi, id);
    RedEnvelopeInfo->State = int(ERedPacketState::已领取);
    show(false, "city_packet_check");
    GameMsgHandler::Send_C2G_Get_Red_Packet(id);
  } else {
    data.SetLookRedEnvelopeState(TakeOrSendMoney::LookReaEnvelopeInfo, RedEnvelopeInfo->State, id);
    GameMsgHandler::Send_C2G_Red_Packet_Info(id);
  }
}
