/*
 * Collects the rules from all Answers tables in one map and uses it to answer requests by their
 * protocol id. Successful answers are stored per player and request type, so that a repeated
 * request can get the earlier answer without running its rule again. Requests without a rule get
 * an empty reply if a matching G2C_ message exists.
 */
#include "answers.h"

#include <algorithm>
#include <map>

#include "engine/log.h"
#include "protocol/frame.h"

namespace {

std::map<EProtocolId, RequestRule>& rules() {
  // Created on first use, because tables in other source files register their rules during static
  // initialization, whose order across files isn't defined.
  static std::map<EProtocolId, RequestRule> all;
  return all;
}

}  // namespace

std::vector<EverySecond::Call>& EverySecond::all() {
  static std::vector<Call> calls;
  return calls;
}

std::vector<NewSession::Call>& NewSession::all() {
  static std::vector<Call> calls;
  return calls;
}

Answers::Answers(std::initializer_list<RequestRule> added) {
  for (const auto& rule : added)
    if (!rules().emplace(rule.request, rule).second)
      throw std::logic_error("two rules answer " + std::string(nameOf(rule.request)));
}

namespace {

// Returns the stored answer to an identical earlier request, or null if there is none.
const Player::Answered* answeredBefore(Client& client, std::span<const std::byte> request) {
  if (!client.player) return nullptr;
  const auto& known = client.player->answered[decodeHeader(request).ProtocolId];
  // Compares the whole request including its header, so the same content with another Pin counts
  // as a new request.
  const auto at = std::ranges::find_if(known, [&](const auto& each) { return std::ranges::equal(each.request, request); });
  return at == known.end() ? nullptr : &*at;
}

}  // namespace

void answers::tell(Client& client, std::span<const std::byte> request, NetBitStream answer) {
  constexpr std::size_t most = 10;
  const auto header = decodeHeader(answer.body());
  // Failures aren't stored, so a client that repeats a refused request has its rule run again.
  if (client.player && header.Result == EProtocolResult::成功) {
    auto& known = client.player->answered[decodeHeader(request).ProtocolId];
    known.push_back({{request.begin(), request.end()}, {answer.body().begin(), answer.body().end()}});
    if (known.size() > most) known.pop_front();
  }
  // The client repeats the result of a battle until it gets an answer. But the battle's key is valid only once, so a repeated
  // result gets the stored answer.
  const auto* before = header.Result == EProtocolResult::验证错误战斗识别码 ? answeredBefore(client, request) : nullptr;
  client.write(before ? frameOf(before->answer) : std::move(answer));
}

void Answers::give(Client& client, std::span<const std::byte> request) {
  const auto header = decodeHeader(request);
  const auto id = header.ProtocolId;
  // Without a number of its own, a deliberate second request, such as buying the same thing twice,
  // would look like a repetition and be swallowed.
  const bool hasNumber = header.Pin && header.Pin != clientPin;
  if (const auto* before = hasNumber ? answeredBefore(client, request) : nullptr) return client.write(frameOf(before->answer));
  if (const auto rule = rules().find(id); rule != rules().end()) return rule->second.give(client, request);

  logs::warning("no rule answers {} ({})", nameOf(id), int(id));
  // A reply's id is the request's id plus one.
  const auto reply = EProtocolId(int(id) + 1);
  const auto* type = messageType(reply);
  if (!type || !nameOf(reply).starts_with("G2C_")) return;
  const auto asks = [&](std::string_view word) { return nameOf(id).find(word) != std::string_view::npos; };
  const bool onlyAsks = asks("LIST") || asks("INFO");
  client.write(type->encodeEmpty({.Result = onlyAsks ? EProtocolResult::成功 : EProtocolResult::失败}));
}
