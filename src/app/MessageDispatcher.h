#pragma once
// The event bus. Sending is synchronous: listeners run inside the call. Each listener subscribes to an event name. An event can
// be sent to one node, for example to a screen that should refresh. A listener that belongs to a node only receives events that
// are sent to this node. Other listeners receive all events with their name.
#include <string>
#include <string_view>

#include "app/Payload.h"
#include "engine/node.h"
#include "engine/signal.h"
#include "engine/type_name.h"

struct Message {
  std::string_view Type;
  Payload Data;
  Node* Recipient = nullptr;

  template <class T>
  const T* get() const {
    return Data.get<T>();
  }
};

class MessageDispatcher {
public:
  using MessageHandler = std::function<void(const Message&)>;

  // The subscription ends with the scope.
  static void AddListener(Scope& scope, std::string_view type, MessageHandler handler);
  static void AddListener(Scope& scope, Node& owner, std::string_view type, MessageHandler handler);
  static void ClearListeners();
  static bool IsHeard(std::string_view type);
  static std::size_t ListenerCount();
  static std::size_t OwnerCount();  // counts a node once for each event name to which it listens

  static void SendMessage(std::string_view type, const Payload& data = {}, Node* recipient = nullptr);

  // Returns the name of the event that is sent when a message of this type arrives. This is the name that the message's handler
  // has set with announce() (net/Handlers.h), otherwise the name of the type.
  template <class Told>
  static std::string_view EventOf() {
    return EventOf(typeName<Told>());
  }
  static std::string_view EventOf(std::string_view message);
  static void Name(std::string_view message, std::string_view event);

  // Receives the events that no listener has received.
  static inline MessageHandler MessageNotHandled;
};
