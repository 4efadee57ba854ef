#include "app/MessageDispatcher.h"

#include <algorithm>
#include <map>

#include "app/UTLog.h"
#include "app/news.h"

namespace {

constexpr std::int32_t anyRecipient = -1;  // key for listeners that don't belong to a node; no node has this id

// All listeners. The outer keys are event names. The inner keys are ids of the nodes that own listeners, or anyRecipient.
std::map<std::string, std::map<std::int32_t, Signal<const Message&>>, std::less<>> listeners;

auto& eventNames() {  // keyed by the type of a server message
  static std::map<std::string, std::string, std::less<>> names;
  return names;
}

}  // namespace

void MessageDispatcher::AddListener(Scope& scope, std::string_view type, MessageHandler handler) {
  listeners[std::string(type)][anyRecipient].add(scope, std::move(handler));
}

void MessageDispatcher::AddListener(Scope& scope, Node& owner, std::string_view type, MessageHandler handler) {
  const auto id = owner.instanceId();
  // A scope ends its callbacks and listeners in reverse order. This callback is added before the listener, so it runs after the
  // listener has been removed.
  scope.onEnd([type = std::string(type), id] {  // removes the node's entry if it has no listeners left
    const auto at = listeners.find(type);
    if (at == listeners.end()) return;
    if (const auto own = at->second.find(id); own != at->second.end() && own->second.empty()) at->second.erase(own);
  });
  listeners[std::string(type)][id].add(scope, std::move(handler));
}

std::string_view MessageDispatcher::EventOf(std::string_view message) {
  const auto named = eventNames().find(message);
  return named == eventNames().end() ? message : std::string_view(named->second);
}

void MessageDispatcher::Name(std::string_view message, std::string_view event) {
  // If several messages share an event, EventOf() returns it only for the first one. Otherwise, a listener for one of these
  // messages would also receive the others.
  const auto isShared = [&](const auto& known) { return known.first != message && known.second == event; };
  if (std::ranges::none_of(eventNames(), isShared)) eventNames().insert_or_assign(std::string(message), std::string(event));
}

void MessageDispatcher::ClearListeners() { listeners.clear(); }

std::size_t MessageDispatcher::ListenerCount() {
  std::size_t count = 0;
  for (const auto& [type, owners] : listeners)
    for (const auto& [owner, signal] : owners) count += signal.size();
  return count;
}

std::size_t MessageDispatcher::OwnerCount() {
  std::size_t count = 0;
  for (const auto& [type, owners] : listeners) count += owners.size() - owners.count(anyRecipient);
  return count;
}

bool MessageDispatcher::IsHeard(std::string_view type) {
  const auto at = listeners.find(type);
  return at != listeners.end() && std::ranges::any_of(at->second, [](const auto& owner) { return !owner.second.empty(); });
}

void MessageDispatcher::SendMessage(std::string_view type, const Payload& data, Node* recipient) {
  news::flush();
  const Message message{type, data, recipient};
  bool handled = false;
  const auto sendTo = [&](std::int32_t id) {
    const auto at = listeners.find(type);  // looked up each time, because a handler may add or remove listeners
    if (at == listeners.end()) return;
    const auto signal = at->second.find(id);
    if (signal == at->second.end() || signal->second.empty()) return;
    handled = true;
    signal->second(message);
  };
  sendTo(anyRecipient);
  if (recipient) sendTo(recipient->instanceId());
  data.reportMistake(type);
  if (handled) return;
  if (MessageNotHandled) MessageNotHandled(message);
  else UTLog::Log("MessageDispatcher: Unhandled Message of type {}", type);
}
