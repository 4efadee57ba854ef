#pragma once
// Tables of handlers for received messages. Each module's source file has one:
//
//   static const Handlers guild{
//       on<G2C_Guild_Donate>("_receiveDonate"),
//       on<G2C_Guild_List>("_receiveList", [](const Received<G2C_Guild_List>& answer) { ... }).announce("UI_G2C_Guild_List"),
//       on<G2C_Guild_Closed>("_receiveClosed").push(),
//   };
//
// By default, the UI is locked from the request until its answer, and a request's id is its answer's id minus one. Scripts
// can replace a handler by its name: hotfix("GameMsgHandler._receiveDonate", function(body, header) end).
#include <functional>
#include <initializer_list>
#include <memory>
#include <span>
#include <string>
#include <string_view>
#include <vector>

#include "app/Payload.h"
#include "engine/script/operation.h"
#include "engine/type_name.h"
#include "net/AnswerTo.h"
#include "net/current_request.h"
#include "protocol/NetBitStream.h"
#include "protocol/message.h"

class Handler;
template <class Message>
Handler on(std::string operation, std::function<void(const Received<Message>&)> handle = {});
template <class Message>  // for a request that changes something: it is never repeated automatically
Handler acts(std::string operation, std::function<void(const Received<Message>&)> handle = {});

struct CLS_AwardItem;

template <class T>
consteval bool listsAwards() {
  if constexpr (std::same_as<T, CLS_AwardItem>) return true;
  else if constexpr (isWireList<T>) return listsAwards<typename T::value_type>();
  else if constexpr (isWireMap<T>) return listsAwards<typename T::mapped_type>();
  else if constexpr (std::is_class_v<T> && !std::same_as<T, std::string> && !std::same_as<T, DateTime>)
    return decltype(fields::with(std::declval<T&>(), []<class... Field>(Field&...) {
      return std::bool_constant<(listsAwards<Field>() || ...)>();
    }))::value;
  else return false;
}

class Handler {
public:
  // Sends an event with the message's data after the handler has run, but not if the server has refused the request. Scripts
  // listen to the name `event`. Screens can also listen to the message's type.
  Handler& announce(std::string_view event);
  Handler& signal(std::string_view event);  // sends an event without data; several messages may have the same event
  template <class Message, class Field>
  Handler& announce(std::string_view event, Field Message::* field) {  // the event contains only this field of the body
    return add(event, [field](const Payload& body) { return Payload(body.get<Message>()->*field); });
  }

  Handler& retryAfter(float pause, std::function<void()> ask);  // after a refusal, calls `ask` when `pause` seconds have passed
  Handler& refused(std::function<void()> onFailure);            // calls `onFailure` after a refusal
  // Calls `onFailure` after reconnecting, if it's unknown whether the request was carried out.
  Handler& lost(std::function<void()> onFailure);

  // These functions set the kind of the request (net/AnswerTo.h). If the answer lists awards, the kind is Gives by default. For a
  // request that only changes something, write acts<...> instead of on<...>.
  Handler& gives() { return does(RequestKind::Gives); }  // needed if the answer doesn't list the awards
  Handler& givesUnanswered() { return does(RequestKind::GivesUnanswered); }
  Handler& marks() { return does(RequestKind::Marks); }
  Handler& reads() { return does(RequestKind::Reads); }
  Handler& readsWithoutRefresh() { return does(RequestKind::ReadsWithoutRefresh); }
  Handler& endsBattle() { return does(RequestKind::EndsBattle); }
  Handler& recoveredBySender() { return does(RequestKind::RecoveredBySender); }
  Handler& logsIn() { return does(RequestKind::LogsIn); }
  Handler& pings() { return does(RequestKind::Pings); }

  Handler& request(EProtocolId id);                               // needed if the request's id isn't the answer's id minus one
  Handler& noLock() { return to_.locks = false, *this; }          // the request doesn't lock the UI
  Handler& push() { return request(EProtocolId::UNKNOWN_TYPE); }  // the server sends the message without a request

  EProtocolId id() const { return id_; }
  const AnswerTo& to() const { return to_; }
  RequestKind kind() const { return to_.kind; }
  const std::string& operation() const { return operation_; }
  void operator()(std::span<const std::byte> message) const { receive_(message, *this); }

private:
  friend class Handlers;
  template <class Message>
  friend Handler on(std::string, std::function<void(const Received<Message>&)>);
  template <class Message>
  friend Handler acts(std::string, std::function<void(const Received<Message>&)>);

  // Lets scripts replace a handler and call the original handler.
  struct Hook : script::Operation {
    const Handler* row;
  };
  using Receive = std::function<void(std::span<const std::byte> message, const Handler& self)>;
  using BuiltIn = std::function<void(void* const* bodyAndHeader, const Handler& self)>;

  EProtocolId id_;
  AnswerTo to_;
  std::string_view message_;  // name of the message's type
  std::string operation_;
  const script::Parameter* parameters_;
  Receive receive_;
  BuiltIn builtIn_;
  using Select = std::function<Payload(const Payload& body)>;
  std::vector<std::pair<std::string, Select>> events_;
  bool named_ = false;
  std::shared_ptr<Hook> hook_;

  Handler(EProtocolId id, std::string_view message, std::string operation, const script::Parameter* parameters, Receive receive,
          BuiltIn builtIn);
  Handler& does(RequestKind kind) { return to_.kind = kind, *this; }
  bool runReplacement(const void* body, const MessageHeader& header) const;
  void sendEvents(const MessageHeader& header, const Payload& body) const;
  Handler& add(std::string_view event, Select data);
};

template <class Message>
Handler on(std::string operation, std::function<void(const Received<Message>&)> handle) {
  const auto run = [handle = std::move(handle)](const Received<Message>& answer, const Handler& self) {
    if (self.runReplacement(&answer.body, answer.header)) return;
    if (handle) handle(answer);
    self.sendEvents(answer.header, answer.body);
  };
  Handler row{Message::ProtocolId,
              typeName<Message>(),
              std::move(operation),
              script::Signature<void, const Message&, const MessageHeader&>::parameters,
              [run](std::span<const std::byte> message, const Handler& self) { run(Codec<Message>::decode(message), self); },
              [run](void* const* given, const Handler& self) {
                run({*static_cast<const MessageHeader*>(given[1]), *static_cast<const Message*>(given[0])}, self);
              }};
  if constexpr (listsAwards<Message>()) row.does(RequestKind::Gives);
  return row;
}

template <class Message>
Handler acts(std::string operation, std::function<void(const Received<Message>&)> handle) {
  return on<Message>(std::move(operation), std::move(handle)).does(RequestKind::Acts);
}

// A module's table of handlers. `owner` is the class to which the handlers belong in scripts.
class Handlers {
public:
  Handlers(std::initializer_list<Handler> rows) : Handlers("GameMsgHandler", rows) {}
  Handlers(std::string_view owner, std::initializer_list<Handler> rows);

  static std::vector<Handler>& of(std::string_view owner);
  static void install(std::string_view owner);  // registers all handlers of this owner with NetWrapper
};
