#pragma once
// Runs the handlers of server messages without a connection. A test passes messages to receive(). `sent` contains the names of
// the requests, and `events` the names of the events that have no listener.
#include <string>
#include <vector>

#include "app_fixture.h"
#include "handlers/GameMsgHandler.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"

class WithHandlers : public WithApp {
protected:
  WithHandlers() {
    NetWrapper::KeepAliveHandlersClear();
    GameMsgHandler::Init();
    MainManager::Reconnet().OnEnterGame();
    MessageDispatcher::MessageNotHandled = [this](const Message& event) { events.emplace_back(event.Type); };
    logs::listen([this](const logs::Entry& entry) {
      static const std::string sending = "当前发送消息 ";
      if (entry.text.starts_with(sending))
        sent.push_back(entry.text.substr(sending.size(), entry.text.find(" ID:") - sending.size()));
    });
  }
  ~WithHandlers() override {
    MessageDispatcher::MessageNotHandled = {};
    logs::listen({});
    NetWrapper::KeepAliveHandlersClear();
  }

  template <class Message>
  static void receive(const Message& message, const MessageHeader& header = {}) {
    NetWrapper::ExcuteMessage(Codec<Message>::encode(message, header).body());
  }

  using Names = std::vector<std::string>;
  Names events, sent;
};
