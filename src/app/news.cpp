/*
 * Collects change events and sends them through MessageDispatcher when the last open Batch ends.
 * notify() opens a Batch itself, so without an outer one its events go out before it returns.
 */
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

auto& aliases() {
  static std::map<std::string, std::vector<std::string>, std::less<>> names;
  return names;
}

void plan(std::string_view event) {
  if (std::ranges::find(waiting, event) == waiting.end()) waiting.emplace_back(event);
}

}  // namespace

void news::notify(std::string_view kind) {
  const Batch batch;
  plan(kind);
  const auto names = aliases().find(kind);
  if (names == aliases().end()) return;
  for (const auto& event : names->second)
    if (MessageDispatcher::IsHeard(event)) plan(event);
}

void news::flush() {
  // Empties the list before sending, so events that handlers add go into a fresh list and don't
  // disturb this loop.
  for (const auto& event : std::exchange(waiting, {})) MessageDispatcher::SendMessage(event);
}

void news::addAliases(std::string_view kind, std::initializer_list<std::string_view> events) {
  aliases()[std::string(kind)].assign(events.begin(), events.end());
}

news::Batch::Batch() { ++openBatches; }

news::Batch::~Batch() {
  if (--openBatches == 0) flush();
}
