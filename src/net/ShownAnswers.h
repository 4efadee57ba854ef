#pragma once
// What the scene and the screens that are open, or wait below others, have asked the game server for. When a lost connection
// leaves it open whether something was taken, bought or begun, AwaitedRequests asks for it again, and they show what is: no
// screen has to care for that, as long as it shows each answer that comes, and asks looksAgain() before it leads the player
// anywhere. At midnight they look again, too.
#include <cstdint>
#include <string>
#include <vector>

#include "app/GameSceneManager.h"
#include "app/Singleton.h"
#include "net/AnswerTo.h"
#include "protocol/ids.h"

class ShownAnswers : public Singleton<ShownAnswers> {
public:
  struct Request {
    EProtocolId id{};
    std::vector<std::uint8_t> body;
    double time = 0;  // when it was sent
    RequestKind kind{};
    bool isRepeated = false;  // it was refused before
    bool isUnasked = false;   // an open screen looks again by itself: nobody waits for a no, or is led by a yes
  };
  void came(Request request);                  // its answer, and is shown
  std::vector<Request> ofOpenScreens() const;  // in the order in which they were answered

private:
  friend Singleton;
  ShownAnswers() = default;

  struct Shown {
    Request request;
    std::string screen;  // none: the scene itself
    GameSceneManager::SceneType scene;

    bool isOpen() const;
  };
  std::vector<Shown> shown_;
};
