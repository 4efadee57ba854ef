#include "answers.h"

#include <algorithm>
#include <map>

#include "engine/log.h"

namespace {

std::map<EProtocolId, RequestRule>& rules() {
  static std::map<EProtocolId, RequestRule> all;
  return all;
}

}  // namespace

std::vector<EverySecond::Call>& EverySecond::all() {
  static std::vector<Call> calls;
  return calls;
}

Answers::Answers(std::initializer_list<RequestRule> added) {
  for (const auto& rule : added)
    if (!rules().emplace(rule.request, rule).second)
      throw std::logic_error("two rules answer " + std::string(nameOf(rule.request)));
}

// Where the link breaks before a player has heard how his battle ended, he tells its result again: he hears the same answer.
void answers::tell(Client& client, std::span<const std::byte> request, NetBitStream answer) {
  const auto header = decodeHeader(answer.body());
  if (client.player) {
    auto& known = client.player->answered[header.ProtocolId];
    if (header.Result == EProtocolResult::成功) {
      known = {{request.begin(), request.end()}, {answer.body().begin(), answer.body().end()}};
    } else if (header.Result == EProtocolResult::验证错误战斗识别码 && std::ranges::equal(known.request, request)) {
      answer = {};
      for (const auto byte : known.answer) answer.Write(std::uint8_t(byte));
      answer.WriteEnd();
    }
  }
  client.write(std::move(answer));
}

void Answers::give(Client& client, std::span<const std::byte> request) {
  const auto id = decodeHeader(request).ProtocolId;
  if (const auto rule = rules().find(id); rule != rules().end()) return rule->second.give(client, request);

  logs::warning("no rule answers {} ({})", nameOf(id), int(id));
  const auto reply = EProtocolId(int(id) + 1);
  const auto* type = messageType(reply);
  if (!type || !nameOf(reply).starts_with("G2C_")) return;
  const auto asks = [&](std::string_view word) { return nameOf(id).find(word) != std::string_view::npos; };
  const bool onlyAsks = asks("LIST") || asks("INFO");
  client.write(type->encodeEmpty({.Result = onlyAsks ? EProtocolResult::成功 : EProtocolResult::失败}));
}
