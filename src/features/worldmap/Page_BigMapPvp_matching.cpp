// Part of Page_BigMapPvp that searches for an opponent. If the opponent is a guard or a wall, also starts the battle.
#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "battle/control/BattleManager.h"
#include "data/ConfigUtil.h"
#include "data/building_types.h"
#include "data/tables/buildings.h"
#include "features/worldmap/Page_BigMapPvp.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Strategy.h"
#include "protocol/EProtocolResult.h"
#include "protocol/battle/Pve.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/WarriorData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"

using Battle::BattleType;

namespace {

// Runs as the callback of the pre-battle screen, so it reads the city, the side and the camp at
// that moment and not when the button was tapped.
void startMatching() {
  const auto city = MainManager::WMap().CurClickid;
  if (siege().IsAttack) GameMsgHandler::SendStrategyAttack(city, siege().CurdefId);
  else GameMsgHandler::SendStrategyDefense(city, siege().CurdefId);
}

// The player's side is the battle generals in WarriorData. The caller fills in either the guard or
// the wall's health and defence, to suit the battle type.
void fight(BattleType type, CityNPCInfo defenders) {
  BattleManager::EnterBattleSceneNPC(
      type, {.id = defenders.CityUid, .ListWarrior = WarriorData::Instance().mDictBattleWarrior, .cityNPC = defenders});
}

// Searches the whole building table, because the server sends the wall's level and not a row id. A
// level without a wall row gives a defence of 0.
std::int32_t GetWallDefByLevel(std::int32_t level) {
  const auto& buildings = ConfigUtil::mConfigBuildingData;
  const auto* wall = std::ranges::find_if(buildings, [level](const ConfigBuilding& row) {
    return EBuildingType(row.BuildingType) == EBuildingType::城墙 && row.Level == level;
  });
  return wall == buildings.end() ? 0 : wall->WallDefence;
}

}  // namespace

// Handles a push that leads directly to a battle. The search ends first, then the return to the
// map is registered, and only then does the battle begin, so the event is in place before the
// battle can end.
template <class Push>
void Page_BigMapPvp::onMatch(std::function<void(const Push&)> begin) {
  listen([this, begin = std::move(begin)](const Push& push) {
    MatchingIsEnd();
    MainManager::Goto().mPlayerBattleOverEvent = [] { MainManager::WMap().EnterMapSceneAfterRecive(); };
    begin(push);
  });
}

void Page_BigMapPvp::loadMatching() {
  using namespace DispatcherName;
  Tran_matching.setActive(false);
  setOnClick([this] { Btn_AtkOrDefClick(); }, Btn_AtkOrDef);
  // Closing the window only hides it. The search goes on and its flag stays set, so Btn_AtkOrDef
  // can show the window again. To stop the search, `cancel` sends a request to the server.
  setOnClick([this] { Tran_matching.setActive(false); }, Tran_matching->Btn_closeMatching);
  Tran_matching->cancel = [] { GameMsgHandler::SendStrategyMatchingCancle(); };
  // The flag is set and the window appears only when the server has answered, not when the request
  // is sent.
  listen<G2C_Strategy_Attack>([this] { siege().IsAtkMatching = true, SetMatchingDta(); });
  listen<G2C_Strategy_Defense>([this] { siege().IsDefMatching = true, SetMatchingDta(); });
  for (const auto* event : {UI_G2C_Strategy_MatchingCancel, Match_Found, Net_CameBack})
    listen(event, [this] { MatchingIsEnd(); });

  // The player was ready to defend a camp, but no attacker came, so the server has repaired part of the camp's wall. Or the wall
  // has fallen while the player was waiting there.
  listen([this](const G2C_Strategy_NotifyMatchingEndDefense& end) {
    MatchingIsEnd();
    // The message is inside the callback, so it appears only if wallChanged() finds the camp in
    // the city on the screen. A remaining WallHp of 0 means that the wall has fallen, and any
    // higher value that it was repaired.
    wallChanged(end.CityUid, end.CampUid, [end](CLS_CountInfo& wall) {
      wall.Value = end.WallHp;
      prompt(end.WallHp > 0 ? Util::StringFormat("Pvp_tips_1", end.WallHpAdded)
                            : LanguageManager::GetResultTextByKey(EProtocolResult::城墙已经被攻破));
    });
  });
  onMatch<G2C_Strategy_NotifyMatchingAttackNpc>([](const auto& match) {
    fight(BattleType::CityToNPC, {.CityUid = match.CityUid, .CampUid = match.CampUid, .CampNpc = match.CampNpc});
  });
  onMatch<G2C_Strategy_NotifyMatchingAttackWall>([](const auto& match) {
    fight(BattleType::CityToWall, {.CityUid = match.CityUid,
                                   .CampUid = match.CampUid,
                                   .wallHp = match.WallHp,
                                   .WallDef = GetWallDefByLevel(match.WallLevel)});
  });
}

void Page_BigMapPvp::Btn_AtkOrDefClick() {
  // Shows the window of the running search instead of starting a second one.
  if (siege().IsAtkMatching || siege().IsDefMatching) return SetMatchingDta();
  const auto* camp = siege().CityInfo.DictCamp.find(siege().CurdefId);
  // A camp whose wall is at 0 can be neither attacked nor defended. A camp that isn't in DictCamp
  // passes this check.
  if (camp && camp->WallHp.Value <= 0) prompt(LanguageManager::GetResultTextByKey(EProtocolResult::城墙已经被攻破));
  else MainManager::OpenUI().OpenPreBattle(ETeamType::城战系统, startMatching);
}

void Page_BigMapPvp::SetMatchingDta() {
  Tran_matching->show(true);
  Txt_worning.say(siege().IsDefMatching ? "gongcheng_tips6" : "gongcheng_tips5");
}

// Sets fixed values, so it does no harm if both an event and a push end the same search.
void Page_BigMapPvp::MatchingIsEnd() {
  siege().IsAtkMatching = siege().IsDefMatching = false;
  Tran_matching->show(false);
}
