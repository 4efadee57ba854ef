#include "app/news.h"

#include <algorithm>
#include <map>
#include <string>
#include <utility>
#include <vector>

#include "app/MessageDispatcher.h"

namespace {

int openBatches = 0;
std::vector<std::string> waiting;  // change events that are sent later, in this order

auto& scriptNames() {
  static std::map<std::string, std::vector<std::string>, std::less<>> names;
  return names;
}

void sendNow(std::string_view kind) {
  MessageDispatcher::SendMessage(kind);
  const auto names = scriptNames().find(kind);
  if (names == scriptNames().end()) return;
  for (const auto& event : names->second)
    if (MessageDispatcher::IsHeard(event)) MessageDispatcher::SendMessage(event);
}

}  // namespace

void news::notify(std::string_view kind) {
  if (openBatches == 0) return sendNow(kind);
  if (std::ranges::find(waiting, kind) == waiting.end()) waiting.emplace_back(kind);
}

void news::flush() {
  if (waiting.empty()) return;
  for (const auto& kind : std::exchange(waiting, {})) sendNow(kind);
}

void news::addAliases(std::string_view kind, std::initializer_list<std::string_view> events) {
  scriptNames()[std::string(kind)].assign(events.begin(), events.end());
}

news::Batch::Batch() { ++openBatches; }

news::Batch::~Batch() {
  if (--openBatches == 0) flush();
}
