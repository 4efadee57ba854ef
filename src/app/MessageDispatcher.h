#pragma once
// The event bus. Sending is synchronous: listeners run inside the call. Each listener subscribes to an event name. The sender can
// name a node as the recipient, for example a screen that should refresh. Listeners of a node only receive events with this
// recipient; other listeners receive all events of the name.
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
  static std::size_t OwnerCount();  // number of nodes that have their own listeners

  static void SendMessage(std::string_view type, const Payload& data = {}, Node* recipient = nullptr);

  // Returns the event name of a server message. This is the message's type, unless the message's handler sets another name for
  // scripts (announce() in net/Handlers.h).
  template <class Told>
  static std::string_view EventOf() {
    return EventOf(typeName<Told>());
  }
  static std::string_view EventOf(std::string_view message);
  static void Name(std::string_view message, std::string_view event);

  // Receives all events that have no listener.
  static inline MessageHandler MessageNotHandled;
};
