#include "Fault.h"

#include <charconv>
#include <map>
#include <sstream>
#include <stdexcept>

#include "protocol/message.h"

namespace {

const std::map<std::string, Fault::Kind, std::less<>> kinds{
    {"drop", Fault::Kind::Drop},       {"half", Fault::Kind::Half},       {"silent", Fault::Kind::Silent},
    {"delay", Fault::Kind::Delay},     {"trickle", Fault::Kind::Trickle}, {"garbage", Fault::Kind::Garbage},
    {"endless", Fault::Kind::Endless}, {"refuse", Fault::Kind::Refuse},   {"evict", Fault::Kind::Evict},
    {"away", Fault::Kind::Away},       {"back", Fault::Kind::Back},
};

template <class Number>
bool read(std::string_view text, Number& number) {
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc() && end == text.data() + text.size();
}

}  // namespace

Fault Fault::parse(std::string_view text) {
  std::istringstream words{std::string(text)};
  std::string word;
  words >> word;
  const auto kind = kinds.find(word);
  if (kind == kinds.end())
    throw std::invalid_argument("'" + word +
                                "' is none of drop, half, silent, delay, trickle, garbage, endless, refuse, evict, away, back");

  Fault fault{.kind = kind->second};
  while (words >> word) {
    const std::string_view rest = word;
    int id = 0;
    if (rest.starts_with('x') && read(rest.substr(1), fault.times)) continue;
    if (rest.ends_with('s') && read(rest.substr(0, rest.size() - 1), fault.seconds)) continue;
    if (rest.starts_with('=') && read(rest.substr(1), id)) {
      fault.result = EProtocolResult(id);
      continue;
    }
    if (read(rest, id)) {
      fault.message = EProtocolId(id);
      continue;
    }
    for (const auto& type : messageTypes())
      if (type.name == rest) fault.message = type.id;
    if (fault.message == EProtocolId::UNKNOWN_TYPE) throw std::invalid_argument("there is no message '" + word + "'");
  }
  return fault;
}
