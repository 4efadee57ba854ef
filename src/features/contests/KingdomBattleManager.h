#pragma once
// The contest for the royal city: its scene, its two stages, and how the player stands in it.
#include <functional>
#include <optional>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "protocol/world/King.h"

class KingdomBattleManager : public Singleton<KingdomBattleManager> {
public:
  using Action = std::function<void()>;

  std::optional<G2C_King_Info> Data;  // asked for with each visit to the world map
  bool KingdomBattleIsOpen = false;   // from the start of the first stage to the end of the second
  bool FirstOpen = false, SecondOpen = false;
  bool restToSecondTime = false;  // the first stage was over, and the second not yet, when Data came
  std::int32_t WinNum = 0;
  std::vector<std::int32_t> BoxList;  // the chests that he has opened
  std::int32_t ChooseBossId = 0;      // the keeper whom he challenges
  bool ClosePreBattle = false;        // the search for an opponent has begun, and the screen doesn't know yet
  bool IsKingdomBattleSettlemen = false;

  void EnterKingdomBattleScene(Action LoadFinishCallback = {});
  void OpenBaseUI();
  // Whether the contest is open now. Sets FirstOpen and SecondOpen, unless there is no data.
  bool GetKingdomBattleStateByTime(const std::optional<G2C_King_Info>& data);
  static bool InTime(DateTime min, DateTime max, DateTime cur) { return min < cur && cur < max; }
  void Init();  // decorates the scene for the stage

private:
  friend Singleton;
  KingdomBattleManager() = default;
};
