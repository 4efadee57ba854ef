/*
 * Turns a line of text into a Fault. The first word selects the kind from a fixed map, and each
 * further word sets one field, recognised by its first or last character or else taken as a
 * message type. These words may come in any order, and a later one replaces an earlier one for the
 * same field. Text that doesn't fit ends in std::invalid_argument.
 */
#include "Fault.h"

#include <fmt/format.h>

#include <map>
#include <sstream>
#include <stdexcept>

#include "engine/format.h"
#include "protocol/message.h"

namespace {

const std::map<std::string, Fault::Kind, std::less<>> kinds{
    {"drop", Fault::Kind::Drop},       {"half", Fault::Kind::Half},       {"silent", Fault::Kind::Silent},
    {"delay", Fault::Kind::Delay},     {"trickle", Fault::Kind::Trickle}, {"garbage", Fault::Kind::Garbage},
    {"endless", Fault::Kind::Endless}, {"refuse", Fault::Kind::Refuse},   {"evict", Fault::Kind::Evict},
    {"away", Fault::Kind::Away},       {"back", Fault::Kind::Back},
};

EProtocolId messageNamed(std::string_view name) {
  for (const auto& type : messageTypes())
    if (type.name == name) return type.id;
  throw std::invalid_argument(fmt::format("there is no message '{}'", name));
}

}  // namespace

Fault Fault::parse(std::string_view text) {
  std::istringstream words{std::string(text)};
  std::string word;
  words >> word;
  const auto kind = kinds.find(word);
  if (kind == kinds.end())
    throw std::invalid_argument(
        "'" + word +
        "' isn't a fault. The faults are drop, half, silent, delay, trickle, garbage, endless, refuse, evict, away, back");

  Fault fault{.kind = kind->second};
  while (words >> word) {
    // A word read from the stream is never empty, so both cuts are valid. `behind` serves prefixes
    // ("x3" gives 3), `before` serves the suffix ("5s" gives 5). A word such as "1101" passes the
    // first four tests without a match and becomes a message id.
    const std::string_view rest = word, behind = rest.substr(1), before = rest.substr(0, rest.size() - 1);
    if (const auto times = parseInt(behind); times && rest.starts_with('x')) fault.times = *times;
    else if (const auto passes = parseInt(behind); passes && rest.starts_with('+')) fault.passes = *passes;
    else if (const auto seconds = parseDouble(before); seconds && rest.ends_with('s')) fault.seconds = *seconds;
    else if (const auto result = parseInt(behind); result && rest.starts_with('=')) fault.result = EProtocolResult(*result);
    else if (const auto id = parseInt(rest)) fault.message = EProtocolId(*id);
    else fault.message = messageNamed(rest);
  }
  if (fault.kind == Fault::Kind::Evict && !messageType(fault.message))
    throw std::invalid_argument("evict needs the type of the message to send, such as in 'evict G2C_LOGIN_REPLACED'");
  return fault;
}
