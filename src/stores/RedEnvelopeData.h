#pragma once
// The clan's red envelopes: a player gives away ingots, and the members of the clan grab shares.
#include <memory>
#include <variant>

#include "data/account.h"
#include "protocol/social/RedPacket.h"

// Views of the dialog Page_TakeOrSendMoney: the grabbed share, the form to send an envelope, and the contents of an envelope.
enum class TakeOrSendMoney { TakeMoneyUi, SendMoneyUi, LookReaEnvelopeInfo };

class RedEnvelopeData {
public:
  static RedEnvelopeData& Instance() { return account<RedEnvelopeData>(); }

  // The lists below store pointers, because several of them can contain the same envelope.
  using Envelope = std::shared_ptr<CLS_RedPacketsInfo>;
  using Envelopes = std::vector<Envelope>;

  Envelopes UnionRedEnvelope;         // the clan's envelopes
  Envelopes ThisRedEnvelope;          // first an empty entry for sending a new envelope, then the player's own envelopes
  Envelopes NewRedEnvelope;           // envelopes from which the player can grab a share, newest first
  bool getRedPackMax = false;         // the player can't grab any more shares today
  bool OpenRedEnvelopeBigUi = false;  // the screen of red envelopes is open

  // --- the envelope in the open dialog
  TakeOrSendMoney RedEnvelopeState = TakeOrSendMoney::TakeMoneyUi;
  std::int32_t State = 0;  // ERedPacketState that the tapped envelope had in the list; only set for LookReaEnvelopeInfo
  std::variant<std::monostate, G2C_Get_Red_Packet, G2C_Red_Packet_Info> msgRedE;  // the server's answer about the envelope

  void SetRedEnvelopeState(TakeOrSendMoney type) { RedEnvelopeState = type; }
  void SetLookRedEnvelopeState(TakeOrSendMoney type, std::int32_t state) {
    SetRedEnvelopeState(type);
    State = state;
  }

  Envelope find(std::int64_t id) const;  // searches all lists; null if unknown
  void RedEnvelopeInfoClassify(const std::vector<CLS_RedPacketsInfo>& redEnvelopeInfo, bool redGetMax);
  void SetNewRedEnvelope(Envelope newRedEnvelope);
};
