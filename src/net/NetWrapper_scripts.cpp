// Lets scripts send and receive messages. Scripts encode and decode the bytes of the messages themselves
// (content/scripts/messages.lua).
#include "engine/script/table.h"
#include "net/NetWrapper.h"
#include "protocol/frame.h"

namespace {

// Returns the message that a script has passed, either as a string or as a NetBitStreamLua, which is a table of strings.
NetBitStream messageOf(lua_State* state) {
  std::string body;
  if (lua_istable(state, 1))
    for (const auto& value : script::read<std::vector<std::string>>(state, 1)) body += value;
  else script::expect(state, 1, *script::typeOf<std::string>, 1), body = script::read<std::string>(state, 1);
  return frameOf(std::as_bytes(std::span(body)));
}
int send(lua_State* state) { return NetWrapper::Send(messageOf(state)), 0; }
int sendIfConnected(lua_State* state) { return NetWrapper::SendByLua(messageOf(state)), 0; }

void listen(EProtocolId relieve, std::function<void(std::string body)> handler, EProtocolId send) {
  const auto receive = [handler = std::move(handler)](NetWrapper::Body body) {
    handler({reinterpret_cast<const char*>(body.data()), body.size()});
  };
  NetWrapper::RegisterMsgHandler(relieve, receive, {.request = send});
}

void execute(const std::string& body) { NetWrapper::ExcuteMessage(std::as_bytes(std::span(body))); }

const script::Table<void> exposed{"NetWrapper", {{"ExcuteMessage", &execute}, {"RegisterMsgHandler", &listen}}};
const bool sends = [] {
  for (const auto& [name, operation] : {std::pair{"Send", &send}, {"BeginWrite", &send}, {"SendByLua", &sendIfConnected}})
    script::expose("NetWrapper", typeid(void), nullptr, {name, operation, true});
  return true;
}();

}  // namespace
