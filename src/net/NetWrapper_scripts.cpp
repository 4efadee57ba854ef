// The link, as scripts know it. They write and read the bytes of messages themselves: see NetBitStreamLua.
#include "engine/script/table.h"
#include "net/NetWrapper.h"
#include "protocol/frame.h"

namespace {

void send(const std::string& body) { NetWrapper::Send(frameOf(std::as_bytes(std::span(body)))); }
void sendIfConnected(const std::string& body) { NetWrapper::SendByLua(frameOf(std::as_bytes(std::span(body)))); }

void listen(EProtocolId relieve, std::function<void(std::string body)> handler, EProtocolId send) {
  const auto told = [handler = std::move(handler)](NetWrapper::Body body) {
    handler({reinterpret_cast<const char*>(body.data()), body.size()});
  };
  NetWrapper::RegisterMsgHandler(relieve, told, {.request = send});
}

void execute(const std::string& body) { NetWrapper::ExcuteMessage(std::as_bytes(std::span(body))); }

const script::Table<void> exposed{"NetWrapper",
                                  {{"ExcuteMessage", &execute},
                                   {"RegisterMsgHandler", &listen},
                                   {"Send", &send},
                                   {"BeginWrite", &send},
                                   {"SendByLua", &sendIfConnected}}};

}  // namespace
