#pragma once
// The event bus. Sending is immediate: the handlers run inside the call. An event is heard by all who listen to its name;
// one addressed to a node also by those who listen as that node's own (a screen's "Refresh").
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

  // The listener goes with the scope.
  static void AddListener(Scope& scope, std::string_view type, MessageHandler handler);
  static void AddListener(Scope& scope, Node& owner, std::string_view type, MessageHandler handler);
  static void ClearListeners();
  static bool IsHeard(std::string_view type);
  static std::size_t ListenerCount();
  static std::size_t OwnerCount();  // nodes with listeners of their own

  static void SendMessage(std::string_view type, const Payload& data = {}, Node* recipient = nullptr);

  // What a server tells is an event, too, heard by the type of its message. A name of its own, which scripts know, is given it
  // by its row in src/handlers; else it is called like the type.
  template <class Told>
  static std::string_view EventOf() {
    return EventOf(typeName<Told>());
  }
  static std::string_view EventOf(std::string_view message);
  static void Name(std::string_view message, std::string_view event);

  // Hears what nobody else did.
  static inline MessageHandler MessageNotHandled;
};
