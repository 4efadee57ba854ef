/*
 * Sorts the clan's envelopes into three lists that share the same objects, so a change made
 * through one list shows in the others. A complete list from the server rebuilds all three, while
 * a single new envelope enters only NewRedEnvelope.
 */
#include "stores/RedEnvelopeData.h"

#include <algorithm>
#include <ranges>

#include "app/MessageDispatcher.h"
#include "data/lord.h"
#include "handlers/RedPacket.h"

void RedEnvelopeData::RedEnvelopeInfoClassify(const std::vector<CLS_RedPacketsInfo>& redEnvelopeInfo, bool redGetMax) {
  getRedPackMax = redGetMax;
  UnionRedEnvelope.clear();
  NewRedEnvelope.clear();
  ThisRedEnvelope = {std::make_shared<CLS_RedPacketsInfo>()};
  Envelopes ownDone;
  // Walks the input backwards, so its last entry comes first in the lists.
  for (const auto& info : redEnvelopeInfo | std::views::reverse) {
    const auto envelope = std::make_shared<CLS_RedPacketsInfo>(info);
    const bool canBeGrabbed = ERedPacketState(info.State) == ERedPacketState::可领取;
    if (canBeGrabbed && !getRedPackMax) NewRedEnvelope.push_back(envelope);
    // Own envelopes with shares left directly follow the empty entry; the others wait in ownDone
    // and are appended after the loop.
    if (info.Owner.PlayerID == lord().Puid) (canBeGrabbed ? ThisRedEnvelope : ownDone).push_back(envelope);
    UnionRedEnvelope.push_back(envelope);
  }
  ThisRedEnvelope.insert(ThisRedEnvelope.end(), ownDone.begin(), ownDone.end());
  MessageDispatcher::SendMessage(DispatcherName::UI_Red_Packet_Receive);
}

RedEnvelopeData::Envelope RedEnvelopeData::find(std::int64_t id) const {
  for (const auto* list : {&UnionRedEnvelope, &ThisRedEnvelope, &NewRedEnvelope})
    if (const auto at = std::ranges::find(*list, id, [](const auto& envelope) { return envelope->RedPacketsID; });
        at != list->end())
      return *at;
  return nullptr;
}

void RedEnvelopeData::SetNewRedEnvelope(Envelope newRedEnvelope) {
  // At the limit NewRedEnvelope stays empty, as in RedEnvelopeInfoClassify().
  if (getRedPackMax) return;
  NewRedEnvelope.insert(NewRedEnvelope.begin(), std::move(newRedEnvelope));
  MessageDispatcher::SendMessage(DispatcherName::UI_Red_Packet_Receive);
}
