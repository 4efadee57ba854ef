#pragma once
// Follows navigation links: "<kind>_<place>[_<tab>[_<part>]]", for example "Function_bag_item" or "FieldBuild_smithy_equip".
// <kind> decides which scene opens first; "Function" needs no particular scene. <place> decides which screen opens. The screen
// reads the rest of the link with UIDataManager::takeLink().
#include <array>
#include <functional>
#include <string>
#include <string_view>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "protocol/core/Info.h"

namespace DispatcherName {
inline constexpr char UI_Warrior_Learn[] = "UI_Warrior_Learn";  // event that makes Page_General open Page_UpgradeMaterial
}  // namespace DispatcherName

enum class BuildSystemType;
enum class EGotoSceneType { Function, FieldBuild, HostBuild, BigMap, ExileArmy };

class GameGotoManager : public Singleton<GameGotoManager> {
public:
  using Action = std::function<void()>;

  // `act` runs when the target is open. If the target is on a map, `act` also runs when the map opens. A few targets, such as the
  // treasure hunt, never run `act`.
  void OnGoTo(const std::string& rGotoId, Action act = {});
  void ResetGoto();  // clears the link, for example after a screen has read it with takeLink()
  bool pending() const { return !mGotoId.empty(); }

  // --- callbacks that run before and after a battle; the feature that prepares the battle sets them
  Action mPlayerGoBattleEvent, mPlayerBattleOverEvent;
  bool DoGoBattleEvent() const;
  bool DoBattleOverEvent();  // runs mPlayerBattleOverEvent and removes it; returns false if it is empty
  void ClearEvent();

  // --- values that one screen sets for another
  std::string mTmpString;  // the opponent's name in a battle for a resource point or in the arena
  EStationState gEStageState{};

private:
  friend Singleton;
  GameGotoManager() = default;

  EGotoSceneType mCurGotoSceneType = EGotoSceneType::Function;
  std::string mGotoId;
  std::array<std::string, 4> mGotoParms;
  int mBuildPosId = 0;
  Action mGotoAction;
  Scope waiting_;  // listeners that continue the navigation link when its scene has opened, or cancel it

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
