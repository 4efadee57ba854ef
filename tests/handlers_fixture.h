#pragma once
// The game's handlers, without a link: messages are put in as if they had come, events are written down.
#include <string>
#include <vector>

#include "app_fixture.h"
#include "handlers/GameMsgHandler.h"
#include "net/NetWrapper.h"

class WithHandlers : public WithApp {
protected:
  WithHandlers() {
    NetWrapper::KeepAliveHandlersClear();
    GameMsgHandler::Init();
    MessageDispatcher::MessageNotHandled = [this](const Message& event) { events.emplace_back(event.Type); };
  }
  ~WithHandlers() override {
    MessageDispatcher::MessageNotHandled = {};
    NetWrapper::KeepAliveHandlersClear();
  }

  template <class Message>
  static void receive(const Message& message, const MessageHeader& header = {}) {
    NetWrapper::ExcuteMessage(Codec<Message>::encode(message, header).body());
  }

  std::vector<std::string> events;
};
