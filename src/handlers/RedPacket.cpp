#include "handlers/RedPacket.h"

#include "app/MessageDispatcher.h"
#include "app/prompt.h"
#include "data/lord.h"
#include "net/Handlers.h"
#include "stores/RedEnvelopeData.h"

namespace {

RedEnvelopeData& envelopes() { return RedEnvelopeData::Instance(); }

bool isOwn(const CLS_RedPacketsInfo& envelope) { return envelope.Owner.PlayerID == lord().Puid; }

// Returns the red envelope whose id the current request contains; null if the client no longer has this envelope.
RedEnvelopeData::Envelope requestedEnvelope() {
  const auto grab = currentRequest<C2G_Get_Red_Packet>();
  const auto look = currentRequest<C2G_Red_Packet_Info>();
  return envelopes().find(grab ? grab->RedPacketsID : look ? look->RedPacketsID : 0);
}

// Tells the player that an envelope is no longer available, and removes it from the open screen.
void removeEnvelope() {
  auto& data = envelopes();
  prompt("Ins_20190829_029");
  const auto gone = requestedEnvelope();
  if (!data.OpenRedEnvelopeBigUi || !gone) return;
  std::erase(data.ThisRedEnvelope, gone);
  std::erase(data.UnionRedEnvelope, gone);
  MessageDispatcher::SendMessage(DispatcherName::UI_RefreshRedEnvelopePack);
}

void envelopeReceived(const Received<G2C_Red_Packet_Info>& answer) {
  if (answer.body.Error == RedPacketError::gone) return removeEnvelope();
  envelopes().msgRedE = answer.body;
  MessageDispatcher::SendMessage(DispatcherName::UI_Red_Packet_Info);
}

void grabbed(const Received<G2C_Get_Red_Packet>& answer) {
  auto& data = envelopes();
  const auto envelope = requestedEnvelope();
  const bool gone = answer.body.Error == RedPacketError::gone;
  if (gone) removeEnvelope();
  else data.getRedPackMax = answer.body.GetMax == 1;
  if (data.getRedPackMax) data.NewRedEnvelope.clear();
  else std::erase(data.NewRedEnvelope, envelope);
  MessageDispatcher::SendMessage(DispatcherName::UI_Red_Packet_Receive);
  if (gone) return;

  if (envelope && answer.body.Error == 0) envelope->State = int(ERedPacketState::已领取);
  if (envelope && answer.body.Error == RedPacketError::noShareLeft) envelope->State = int(ERedPacketState::已抢完);
  MessageDispatcher::SendMessage(DispatcherName::UI_RefreshRedEnvelopePack);
  data.msgRedE = answer.body;
  MessageDispatcher::SendMessage(DispatcherName::UI_Get_Red_Packet);
}

void requestEnvelopes() { GameMsgHandler::updateRedEnvelopes(); }

void envelopeAdded(const Received<G2C_Red_Packet_Receive>& push) {
  auto& data = envelopes();
  if (data.find(push.body.Info.RedPacketsID)) return;  // a list that arrived before this message already contains the envelope
  const auto envelope = std::make_shared<CLS_RedPacketsInfo>(push.body.Info);
  if (data.OpenRedEnvelopeBigUi) {
    auto& list = isOwn(*envelope) ? data.ThisRedEnvelope : data.UnionRedEnvelope;
    // The list of the player's own envelopes begins with a blank entry. The new envelope is inserted after this entry.
    list.insert(list.begin() + (isOwn(*envelope) && !list.empty() ? 1 : 0), envelope);
    MessageDispatcher::SendMessage(DispatcherName::UI_RefreshRedEnvelopePack);
  }
  if (data.getRedPackMax) requestEnvelopes();  // asks the server whether the player can grab shares again
  else data.SetNewRedEnvelope(envelope);
}

const Handlers handlers{
    on<G2C_Red_Packet_List>(
        "ReciveGive_Red_Packet_List",
        [](const auto& answer) { envelopes().RedEnvelopeInfoClassify(answer.body.Info, answer.body.GetMax == 1); })
        .reads()
        .announce("UI_Red_Packet_List"),
    on<G2C_Red_Packet_Info>("ReciveRed_Packet_Info", envelopeReceived).reads(),
    acts<G2C_Give_Red_Packet>("ReciveGive_Red_Packet").announce("UI_Give_Red_Packet"),
    on<G2C_Get_Red_Packet>("ReciveGet_Red_Packet", grabbed).gives().refused(requestEnvelopes).lost(requestEnvelopes),
    on<G2C_Red_Packet_Receive>("ReciveGive_Red_Packet_Receive", envelopeAdded).push(),
};

}  // namespace

void GameMsgHandler::updateRedEnvelopes() { sendInBackground(C2G_Red_Packet_List{}); }
