#pragma once
// What the client does with the messages that it receives. A module's source file holds one table of them:
//
//   static const Handlers guild{
//       on<G2C_Guild_Donate>("_receiveDonate").announce(DispatcherName::UI_G2C_Guild_Donate),
//       on<G2C_Guild_List>("_receiveList", [](const Received<G2C_Guild_List>& answer) { ... }),
//       on<G2C_Guild_Closed>("_receiveClosed").push().announce(DispatcherName::UI_G2C_Guild_Closed),
//   };
//
// The interface is locked from the sending of the request, whose id is the one below, until its answer comes. The text is
// the name under which scripts replace the handler: hotfix("GameMsgHandler._receiveDonate", function(body, header) end).
#include <functional>
#include <initializer_list>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "app/Payload.h"
#include "engine/script/hook.h"
#include "protocol/message.h"

class Handler {
public:
  // Sends the body as an event, once the function, if there is one, has run. Answers that tell a failure aren't announced.
  Handler& announce(std::string_view event);
  Handler& signal(std::string_view event);  // an event without data
  template <class Message, class Field>
  Handler& announce(std::string_view event, Field Message::*field) {  // the event carries that part of the body
    return add(event, [field](const Payload& body) { return Payload(body.get<Message>()->*field); });
  }

  Handler& request(EProtocolId id);                                      // another one than that of the id below
  Handler& noLock() { return request(EProtocolId::UNKNOWN_TYPE); }  // the interface stays usable meanwhile
  Handler& push() { return noLock(); }                                   // nobody asks for it, the server tells it

  EProtocolId id() const { return id_; }
  EProtocolId request() const { return request_; }
  const std::string& operation() const { return operation_; }
  void operator()(std::span<const std::byte> body) { parse_(body, *this); }

  using Parse = std::function<void(std::span<const std::byte> body, Handler& self)>;
  Handler(EProtocolId id, std::string operation, Parse parse);
  void run(const MessageHeader& header, script::Argument body, const Payload& event, const std::function<void()>& builtIn);

private:
  friend class Handlers;
  EProtocolId id_, request_;
  std::string operation_;
  Parse parse_;
  using Select = std::function<Payload(const Payload& body)>;
  std::vector<std::pair<std::string, Select>> events_;
  script::Hook hook_{""};

  Handler& add(std::string_view event, Select data);
};

template <class Message>
Handler on(std::string operation, std::function<void(const Received<Message>&)> handle = {}) {
  return {Message::ProtocolId, std::move(operation),
          [handle = std::move(handle)](std::span<const std::byte> body, Handler& self) {
            const auto answer = Codec<Message>::decode(body);
            self.run(answer.header, script::argument(answer.body), answer.body, [&] {
              if (handle) handle(answer);
            });
          }};
}

// A module's table. Whose operations its rows are for scripts also tells on which link they serve.
class Handlers {
public:
  Handlers(std::initializer_list<Handler> rows) : Handlers("GameMsgHandler", rows) {}
  Handlers(std::string_view owner, std::initializer_list<Handler> rows);

  static std::vector<Handler>& of(std::string_view owner);
  static void install(std::string_view owner);  // from now on they serve the link
};
