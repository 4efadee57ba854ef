#pragma once
// Runs the handlers of server messages without a connection. A test passes messages to receive(). `sent` contains the names of
// the requests, and `events` the names of the events that have no listener.
#include <optional>
#include <string>
#include <vector>

#include "app_fixture.h"
#include "engine/input.h"
#include "handlers/GameMsgHandler.h"
#include "net/NetWrapper.h"
#include "net/ReconnetManager.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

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

  // Refuses the request that the client has sent, and returns it.
  template <class Request, class Answer>
  static Request refuse() {
    std::optional<Request> refused;
    Scope scope;
    MessageDispatcher::AddListener(scope, MessageDispatcher::EventOf<Refused>(),
                                   [&](const Message&) { refused = currentRequest<Request>(); });
    receive(Answer{}, {.Result = EProtocolResult::失败});
    return refused.value();
  }

  // Taps the button that confirms the open question, if there is one.
  static void confirm() {
    frames(20);  // new controls take no taps for a moment where the player has just tapped
    const auto* question = MainManager::UI().GetTargetUI("Page_popUp");
    for (const char* button : {"Btn_OK_1", "Btn_OK_2", "Btn_OK_3"})
      if (auto* ok = question && question->mUIShowObj ? question->mUIShowObj->findDeep(button) : nullptr; ok && ok->active())
        input().tap(*ok);
    frames(4);
  }

  using Names = std::vector<std::string>;
  Names events, sent;
};
