#pragma once
// The red envelopes of the clan: as their screen lists them, and those that the city screen offers.
#include <memory>
#include <variant>

#include "data/account.h"
#include "protocol/social/RedPacket.h"

enum class TakeOrSendMoney { TakeMoneyUi, SendMoneyUi, LookReaEnvelopeInfo };  // a share was grabbed; handing out; a look inside

class RedEnvelopeData {
public:
  static RedEnvelopeData& Instance() { return account<RedEnvelopeData>(); }

  // One envelope may stand in several lists: a change of its state shows in all.
  using Envelope = std::shared_ptr<CLS_RedPacketsInfo>;
  using Envelopes = std::vector<Envelope>;

  Envelopes UnionRedEnvelope;         // of the whole clan
  Envelopes ThisRedEnvelope;          // the player's own, behind a blank one for handing out
  Envelopes NewRedEnvelope;           // to be grabbed, newest first
  bool getRedPackMax = false;         // the player has grabbed all that he may
  bool OpenRedEnvelopeBigUi = false;  // their screen shows

  // --- the one that is being grabbed, handed out or looked at
  TakeOrSendMoney RedEnvelopeState = TakeOrSendMoney::TakeMoneyUi;
  std::int32_t State = 0;                                                         // ERedPacketState, as it was listed
  std::variant<std::monostate, G2C_Get_Red_Packet, G2C_Red_Packet_Info> msgRedE;  // what the server told of it

  void SetRedEnvelopeState(TakeOrSendMoney type) { RedEnvelopeState = type; }
  void SetLookRedEnvelopeState(TakeOrSendMoney type, std::int32_t state) {
    SetRedEnvelopeState(type);
    State = state;
  }

  Envelope find(std::int64_t id) const;  // in any of the lists
  void RedEnvelopeInfoClassify(const std::vector<CLS_RedPacketsInfo>& redEnvelopeInfo, bool redGetMax);
  void SetNewRedEnvelope(Envelope newRedEnvelope);
};
