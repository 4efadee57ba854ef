// Button for red envelopes, in which members of the clan give away ingots. Shows how many envelopes the player can still open.
#include "features/city/Page_CityUI.h"
#include "handlers/RedPacket.h"
#include "stores/RedEnvelopeData.h"
#include "ui/UIManager.h"

namespace {

// Keeps the button in step with the list of waiting envelopes: hidden while it is empty, otherwise
// labelled with its size. A tap only requests the envelope at the front; the page opens later,
// when UI_Get_Red_Packet is announced.
class RedEnvelopes : public CityPanel {
public:
  using CityPanel::CityPanel;

  void load() override {
    screen.Btn_13.setActive(false);
    onTap([] { grab(); }, screen.Btn_13);
    screen.listen(DispatcherName::UI_Red_Packet_Receive, [this] { NewRedEnvelopePush(); });
    screen.listen(DispatcherName::UI_Get_Red_Packet, [] { MainManager::UI().open("Page_TakeOrSendMoney"); });
  }
  void refresh() override { NewRedEnvelopePush(); }

private:
  void NewRedEnvelopePush() {
    const auto waiting = RedEnvelopeData::Instance().NewRedEnvelope.size();
    screen.Btn_13.setActive(waiting > 0);
    screen.Txt_reddiannumReceiveRedEnvelop.show(waiting);
  }

  static void grab() {
    auto& data = RedEnvelopeData::Instance();
    // The list can be empty by the time of the tap, and front() must not be called on an empty
    // container.
    if (data.NewRedEnvelope.empty()) return;
    // Set before the request, so the state is in place when the page opens.
    data.SetRedEnvelopeState(TakeOrSendMoney::TakeMoneyUi);
    GameMsgHandler::Send_C2G_Get_Red_Packet(data.NewRedEnvelope.front()->RedPacketsID);
  }
};

const CityPanel::Registration<RedEnvelopes> registration{CityPanel::Place::RedEnvelopes};

}  // namespace
