// The event bus, as scripts know it:
//
//   MessageDispatcher.AddListener(DispatcherName.SceneSwitchEvent, function(message) ... end)
//   MessageDispatcher.SendMessage("Refresh", 7, page)
//
// A listener goes with the component that it names behind its function, or else when the scripts are read anew.
#include "app/MessageDispatcher.h"
#include "engine/component.h"
#include "engine/script/table.h"
#include "engine/script/environment.h"

namespace {

void addListener(const std::string& type, script::Function handler, Component* owner) {
  if (!handler) throw script::ScriptError("a listener needs a function");
  Scope& scope = owner ? owner->scope() : script::Environment::scope();
  MessageDispatcher::AddListener(scope, type, [handler = std::move(handler)](const Message& message) {
    lua_State* state = handler.push();
    lua_newtable(state);
    script::push(state, message.Type);
    lua_setfield(state, -2, "Type");
    script::push(state, message.Recipient);
    lua_setfield(state, -2, "Recipient");
    if (!message.Data.empty()) {
      script::push(state, *message.Data.type(), message.Data.at());
      lua_setfield(state, -2, "Data");
    }
    script::call(state, 1, 0);
  });
}

int sendMessage(lua_State* state) {
  const auto type = script::read<std::string>(state, 1);
  const auto send = [&]<class T>(T data) { MessageDispatcher::SendMessage(type, data, script::read<Node*>(state, 3)); };
  switch (lua_type(state, 2)) {
    case LUA_TBOOLEAN: send(script::read<bool>(state, 2)); break;
    case LUA_TSTRING: send(script::read<std::string>(state, 2)); break;
    case LUA_TNUMBER: lua_isinteger(state, 2) ? send(script::read<int>(state, 2)) : send(script::read<float>(state, 2)); break;
    default: send(Payload());
  }
  return 0;
}

const bool exposed = [] {
  script::expose("MessageDispatcher", typeid(void), nullptr, {"SendMessage", sendMessage, true});
  constexpr std::pair<const char*, const char*> names[]{
#include "event_names.inc"  // made by scripts/hooks.py
  };
  for (const auto& [name, value] : names)
    script::expose("DispatcherName", name, [value](lua_State* state) { lua_pushstring(state, value); });
  return true;
}();
const script::Table<void> listening{"MessageDispatcher", {{"AddListener", &addListener}}};

}  // namespace
