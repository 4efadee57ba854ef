#pragma once
// Opens the scene of the contest for the royal city. Stores the contest's current stage and the player's progress.
#include <functional>
#include <optional>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "protocol/world/King.h"

class KingdomBattleManager : public Singleton<KingdomBattleManager> {
public:
  using Action = std::function<void()>;

  std::optional<G2C_King_Info> Data;  // the contest's latest data from the server; empty until it arrives
  bool KingdomBattleIsOpen = false;   // true if the contest was open when the game last checked the time
  bool FirstOpen = false, SecondOpen = false;
  bool restToSecondTime = false;  // true if Data arrived between the end of the first stage and the end of the second
  std::int32_t WinNum = 0;
  std::vector<std::int32_t> BoxList;  // ConfigKingCityAward::Id of each chest that the player has opened
  std::int32_t ChooseBossId = 0;      // ConfigKingCityKeeper::Id of the opponent that the player challenges
  bool ClosePreBattle = false;        // true if the search for an opponent has begun, but the screen doesn't show this yet
  bool IsKingdomBattleSettlemen = false;

  void EnterKingdomBattleScene(Action LoadFinishCallback = {});
  void OpenBaseUI();
  // Returns true if the contest is open now. Also sets FirstOpen and SecondOpen. Without data, returns false and changes nothing.
  bool GetKingdomBattleStateByTime(const std::optional<G2C_King_Info>& data);
  static bool InTime(DateTime min, DateTime max, DateTime cur) { return min < cur && cur < max; }
  void Init();  // shows the scenery of the current stage

private:
  friend Singleton;
  KingdomBattleManager() = default;
};
