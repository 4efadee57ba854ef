/*
 * Lists red envelopes under two tabs and opens the dialog for them. Switching a tab on requests
 * the lists, and their arrival redraws the rows from the shared store. A tap goes to the row,
 * which either opens the form itself or sends a request whose answer opens the dialog through the
 * messages handled here.
 */
#include "features/social/redpackets/Page_RedEnvelope.h"

#include "data/UserDataManagerClient.h"
#include "handlers/RedPacket.h"

static const Screen<Page_RedEnvelope> screen{EUIOderType::SupUI};

namespace {

void open() { MainManager::UI().open("Page_TakeOrSendMoney"); }

}  // namespace

void Page_RedEnvelope::OnLoadedUIObj() {
  RedEnvelopeData::Instance().OpenRedEnvelopeBigUi = true;
  setOnClick(closer(), Btn_CloseUi);
  setOnClick(closer(), Img_Mask);
  ShowErjiTitle(*Tran_Title, "city_packet_title");
  Txt_Empty.setActive(!UserDataManagerClient::IsInClan());
  if (!UserDataManagerClient::IsInClan()) Txt_Empty.say("LangIns20190521_59");
  listen<G2C_Red_Packet_List>([this] { redraw(); });
  listen(DispatcherName::UI_RefreshRedEnvelopePack, [this] { redraw(); });
  // The dialog reads the stored answer while it loads, so it opens on these messages and not
  // already on the tap.
  listen(DispatcherName::UI_Red_Packet_Info, [] { open(); });
  listen(DispatcherName::UI_Get_Red_Packet, [] { open(); });
  for (const auto* tab : {&Tog_UnionRedEnvelope, &Tog_ThisRedEnvelope})
    (*tab)->changed.add(scope(), [this](bool on) {
      if (!on) return;
      // Shows the last known list until the new one arrives. After the player has joined a clan, its list isn't known yet.
      if (rows || !RedEnvelopeData::Instance().UnionRedEnvelope.empty()) redraw();
      GameMsgHandler::Send_C2G_Red_Packet_List();
    });
  // Comes after the handlers are attached, so that the change can reach them and load the first
  // list.
  Tog_UnionRedEnvelope->setOn(true);
}

void Page_RedEnvelope::redraw() {
  const bool own = Tog_ThisRedEnvelope->on();
  const auto& data = RedEnvelopeData::Instance();
  Txt_Empty.setActive(!own && data.UnionRedEnvelope.empty());
  rows.show(
      int((own ? data.ThisRedEnvelope : data.UnionRedEnvelope).size()),
      [this, own](SolGetRedEnvelopeItem& row, int index) {
        // Looks the list up again and checks the index, because a row may be drawn after the
        // stored lists have changed.
        const auto& list = own ? RedEnvelopeData::Instance().ThisRedEnvelope : RedEnvelopeData::Instance().UnionRedEnvelope;
        if (index < int(list.size())) row.SetRedEnvelopeItem(list[std::size_t(index)], own && index == 0);
        setOnClick([&row] { row.ClickRedPackButton(); }, row.Btn_RedEnvelope);
      },
      rows.switchTo(own));
}
