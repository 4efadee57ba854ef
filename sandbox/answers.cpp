#include "answers.h"

#include <map>

#include "engine/log.h"

namespace {

std::map<EProtocolId, Answer>& rules() {
  static std::map<EProtocolId, Answer> all;
  return all;
}

}  // namespace

std::vector<EverySecond::Call>& EverySecond::all() {
  static std::vector<Call> calls;
  return calls;
}

Answers::Answers(std::initializer_list<Answer> added) {
  for (const auto& rule : added)
    if (!rules().emplace(rule.request, rule).second)
      throw std::logic_error("two rules answer " + std::string(nameOf(rule.request)));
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
