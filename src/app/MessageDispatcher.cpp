#include "app/MessageDispatcher.h"

#include <map>

#include "app/UTLog.h"

namespace {

constexpr std::int32_t everybody = -1;  // no node has this id

// By name, then by the node that is listened for.
std::map<std::string, std::map<std::int32_t, Signal<const Message&>>, std::less<>> listeners;

}  // namespace

void MessageDispatcher::AddListener(Scope& scope, std::string_view type, MessageHandler handler) {
  listeners[std::string(type)][everybody].add(scope, std::move(handler));
}

void MessageDispatcher::AddListener(Scope& scope, Node& owner, std::string_view type, MessageHandler handler) {
  const auto id = owner.instanceId();
  auto& signal = listeners[std::string(type)][id];
  signal.add(scope, std::move(handler));
  scope.onEnd([type = std::string(type), id] {  // ids never come back: an empty entry would stay for ever
    const auto at = listeners.find(type);
    if (at == listeners.end()) return;
    if (const auto own = at->second.find(id); own != at->second.end() && own->second.empty()) at->second.erase(own);
  });
}

void MessageDispatcher::ClearListeners() { listeners.clear(); }

std::size_t MessageDispatcher::ListenerCount() {
  std::size_t count = 0;
  for (const auto& [type, owners] : listeners)
    for (const auto& [owner, signal] : owners) count += signal.size();
  return count;
}

void MessageDispatcher::SendMessage(std::string_view type, const Payload& data, Node* recipient) {
  const Message message{type, data, recipient};
  bool handled = false;
  const auto tell = [&](std::int32_t id) {
    const auto at = listeners.find(type);  // looked up each time: a handler may add or clear listeners
    if (at == listeners.end()) return;
    const auto signal = at->second.find(id);
    if (signal == at->second.end() || signal->second.empty()) return;
    handled = true;
    signal->second(message);
  };
  tell(everybody);
  if (recipient) tell(recipient->instanceId());
  if (handled) return;
  if (MessageNotHandled) MessageNotHandled(message);
  else UTLog::Log("MessageDispatcher: Unhandled Message of type {}", type);
}
