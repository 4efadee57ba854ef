// The event bus for scripts:
//
//   MessageDispatcher.AddListener(DispatcherName.SceneSwitchEvent, function(message) ... end)
//   MessageDispatcher.SendMessage("Refresh", 7, page)  -- event, data, recipient
//
// A listener is removed when the scripts are reloaded. But if the third argument of AddListener is a component, the listener
// stays until this component is destroyed.
#include <algorithm>
#include <ranges>

#include "app/MessageDispatcher.h"
#include "app/unknown_event.h"
#include "engine/component.h"
#include "engine/script/environment.h"
#include "engine/script/mistakes.h"
#include "engine/script/table.h"

namespace {

struct Listener {
  // The name after EventOf(), which can differ from the name that the script passed.
  std::string type;
  script::Function handler;
  // The subscription belongs to this scope, so it lasts as long as the Listener.
  Scope heard{};

  // Compares the functions by identity, without metamethods. Another function with the same code
  // may not match, so a script should keep the function that it has added.
  bool is(const std::string& event, const script::Function& function) const {
    lua_State* state = handler.push();
    function.push();
    const bool same = type == event && lua_rawequal(state, -1, -2);
    lua_pop(state, 2);
    return same;
  }
};
// Never destroyed, so that scopes that end while the program exits can still erase their entries.
std::vector<std::shared_ptr<Listener>>& scriptListeners() {
  static auto& all = *new std::vector<std::shared_ptr<Listener>>;
  return all;
}

void addListener(const std::string& type, script::Function handler, Component* owner) {
  if (!handler) throw script::ScriptError("AddListener: the second argument must be a function");
  reportUnknownEvent(type, handler);
  const std::string event(MessageDispatcher::EventOf(type));  // differs from `type` for most server messages
  const auto& listener = scriptListeners().emplace_back(new Listener{event, handler});
  Scope& scope = owner ? owner->scope() : script::Environment::scope();
  // Finds the entry by its address, so nothing happens if RemoveListener has already erased it.
  scope.hold(listener, [listener = listener.get()] {
    std::erase_if(scriptListeners(), [listener](const auto& each) { return each.get() == listener; });
  });
  // Each call gets its own table. Its `Type` is the name that the script passed, even if the event
  // has another name.
  MessageDispatcher::AddListener(listener->heard, event, [type, handler = std::move(handler)](const Message& message) {
    lua_State* state = handler.push();
    lua_newtable(state);
    script::push(state, type);
    lua_setfield(state, -2, "Type");
    script::push(state, message.Recipient);
    lua_setfield(state, -2, "Recipient");
    script::push(state, message.Data);
    lua_setfield(state, -2, "Data");
    script::call(state, 1, 0);
  });
}

void removeListener(const std::string& type, const script::Function& handler) {
  if (!handler) throw script::ScriptError("RemoveListener: the second argument must be a function");
  const std::string event(MessageDispatcher::EventOf(type));
  // Searches from the end: if a function was added twice, the newer entry goes and the older one
  // stays.
  const auto last =
      std::ranges::find_if(scriptListeners() | std::views::reverse, [&](const auto& each) { return each->is(event, handler); });
  // base() points one past the element that was found: for a match at index 2 it is 3, and
  // std::prev() leads back to 2.
  if (last != scriptListeners().rend()) scriptListeners().erase(std::prev(last.base()));
}

// The variable exists only to run this code during static initialisation.
const bool exposed = [] {
  constexpr std::pair<const char*, const char*> names[]{
#include "event_names.inc"  // made by scripts/hooks.py
  };
  for (const auto& [name, value] : names)
    script::expose("DispatcherName", name, [value](lua_State* state) { lua_pushstring(state, value); });
  return true;
}();
const script::Table<void> bus{"MessageDispatcher",
                              {{"AddListener", &addListener},
                               {"RemoveListener", &removeListener},
                               {"SendMessage", +[](const std::string& type, const Payload& data, Node* recipient) {
                                  // Translated as in addListener(), so that sender and listener
                                  // use the same name.
                                  MessageDispatcher::SendMessage(MessageDispatcher::EventOf(type), data, recipient);
                                }}}};

}  // namespace

void reportUnknownEvent(const std::string& event, const script::Function& handler) {
  if (script::classNamed(event)) return;  // a known event: some events, such as server messages, have the name of a C++ type
  lua_State* state = handler.push();
  bool known = false;
  lua_getglobal(state, "DispatcherName");
  // Continues after a match, because only the final lua_next() removes the key. Then exactly the
  // function and the table are left for lua_pop() below.
  for (lua_pushnil(state); lua_next(state, -2); lua_pop(state, 1))
    known = known || script::read<std::string_view>(state, -1) == event;
  lua_pop(state, 2);
  if (!known) script::reportMistake(state, "there is no event " + event);
}
