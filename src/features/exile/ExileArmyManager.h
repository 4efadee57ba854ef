#pragma once
// The exile maps.
#include <functional>

#include "app/MainManager.h"
#include "app/Singleton.h"

class ExileArmyManager : public Singleton<ExileArmyManager> {
public:
  using Action = std::function<void()>;

  void loadResources();
  void LeaveScene();
  void EnterExileAfterMsgRecive(int StateId, int MapIndex, Action entered = {});  // -1, -1: where the player's army is

private:
  friend Singleton;
  ExileArmyManager() = default;
};
