/*
 * Lets scripts call a sender by its name, with arguments read from the Lua stack.
 */
#include "net/Sender.h"

#include "engine/script/class.h"

detail::SenderBase::SenderBase(const std::string& name, std::function<void(const TakeArgument&)> callFromScript)
    : operation_("GameMsgHandler." + name), hook_(operation_) {
  const auto call = [callFromScript = std::move(callFromScript)](lua_State* state) {
    int argument = 0;
    // Lua counts arguments from 1, so the values must be requested in order.
    callFromScript([&](void* value, const std::type_info& type) { script::readKnown(state, ++argument, value, type); });
    return 0;
  };
  script::expose("GameMsgHandler", typeid(void), nullptr, {name, call, true});
}
