#pragma once
// Follows navigation links: "<kind>_<place>[_<tab>[_<part>]]", for example "Function_bag_item" or "FieldBuild_smithy_equip".
// The kind says in which scene the place is; the screen that opens takes its tab by UIDataManager::takeLink().
#include <array>
#include <functional>
#include <string>
#include <string_view>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "protocol/core/Info.h"

namespace DispatcherName {
inline constexpr char UI_Warrior_Learn[] = "UI_Warrior_Learn";  // the general who shows, from items
}  // namespace DispatcherName

enum class BuildSystemType;
enum class EGotoSceneType { Function, FieldBuild, HostBuild, BigMap, ExileArmy };

class GameGotoManager : public Singleton<GameGotoManager> {
public:
  using Action = std::function<void()>;

  // `act` runs when the target is reached; where a map lies in between, it may run there too.
  void OnGoTo(const std::string& rGotoId, Action act = {});
  void ResetGoto();  // forgets the link; a screen says so once it has taken its tabs
  bool pending() const { return !mGotoId.empty(); }

  // --- what whoever prepares a battle wants done around it
  Action mPlayerGoBattleEvent, mPlayerBattleOverEvent;
  bool DoGoBattleEvent() const;
  bool DoBattleOverEvent();  // once
  void ClearEvent();

  // --- left here by one screen for another
  std::string mTmpString;  // whom a battle for a resource point is against
  EStationState gEStageState{};

private:
  friend Singleton;
  GameGotoManager() = default;

  EGotoSceneType mCurGotoSceneType = EGotoSceneType::Function;
  std::string mGotoId;
  std::array<std::string, 4> mGotoParms;
  int mBuildPosId = 0;
  Action mGotoAction;
  Scope waiting_;  // for the scene of the link

  void waitForScene(Action act);
  void GoToFunc(const Action& act);
  bool gotoFunctionTable(const Action& act);
  void gotoFieldBuildPageTable(const Action& act);
  void gotoHostBuildPageTable(const Action& act);
  void gotoBigMapTable(const Action& act);
  void gotoMapTable(const Action& act);
  void gotoTeam(const Action& act);
  void openBuilding(BuildSystemType system, const Action& act);
};
