/*
 * Runs the screen on which the player puts together an army before a battle or a march. The
 * line-up itself is in PreBattleData; buttons and server messages change it there, and the page
 * then redraws itself from it. SaveArmy() sends the line-up and precedes each request that relies
 * on it. Ordinary battles start when the server answers with G2C_Pve_GoBattle, while marches are
 * sent by setOut() and close the page without waiting.
 */
#include "battle/lineup/Page_PreBattle.h"

#include <algorithm>
#include <array>

#include "app/GameSceneManager.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/number_texts.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/lord.h"
#include "data/tables/warriors.h"
#include "data/unlocks.h"
#include "engine/tween.h"
#include "features/challenges/AutumnManager.h"
#include "features/contests/KingdomBattleManager.h"
#include "features/guide/SystemGuideManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/BattleEntry.h"
#include "handlers/Exile.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/ExileArmyData.h"
#include "stores/ThuntData.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_UpLvPrompt.h"
#include "ui/TextColorManager.h"

static const Screen<Page_PreBattle> screen;

namespace {

using enum ETeamType;

ETeamType team() { return PreBattleData::Instance().mTeamType; }
bool teamIs(std::initializer_list<ETeamType> types) { return std::ranges::count(types, team()) > 0; }

// Teams that only get saved: the page shows them the button Btn_Sure instead of Btn_Fighting.
bool defends() { return teamIs({竞技场防守, 流亡军防守}); }
// Teams that travel to a target. For them the page shows the time and the capacity, and setOut()
// replaces the request for a battle.
bool marches() { return teamIs({流亡军进攻, 流亡军支援, 摸金寻宝}); }
// Only for these teams does the page ask the server for a saved line-up when it opens. The
// defending exile army is excluded because its line-up comes from ExileArmyData.
bool isKeptByServer() { return !marches() && !teamIs({资源点系统, 征讨匪寇, 流亡军防守}); }

bool canResupply() {
  const auto* rights = UIDataManager::GetVipPrivilege();
  return rights && rights->QuickConscription == 1;
}

// A treasure hunt measures the way to the treasure, and other marches the way to the selected
// city. Without a selected treasure the result is 0.
int marchSeconds() {
  const auto& exile = ExileArmyData::Instance();
  if (team() != 摸金寻宝) return exile.GetMarchTime(exile.mCurSecltCityInfo);
  const auto& hunt = ThuntData::Instance();
  const auto* treasure = hunt.GetCurInfo();
  return treasure ? exile.GetMarchTime(treasure->Pos.StateId, treasure->Pos.MapIndex, hunt.mVectorOpp) : 0;
}

// Sends the army on its march, or shows a prompt if no target is selected.
void setOut(const PreBattleData::LineUpMap& lineUp) {
  const auto& exile = ExileArmyData::Instance();
  const auto& hunt = ThuntData::Instance();
  const bool isTreasureHunt = team() == 摸金寻宝, guided = !isTreasureHunt && SystemGuideManager::Instance().IsDoExileSysGuide();
  // A march needs the exile map and a target: a treasure for the hunt, otherwise a city. Only the
  // tutorial may go on without a city, which is why the call below reads mCurSecltCityInfo only if
  // `guided` is false.
  if (!MainManager::Scene().IsExileArmy() || (isTreasureHunt ? !hunt.GetCurInfo() : !guided && !exile.mCurSecltCityInfo))
    return prompt("Exile_NoTarget");
  if (isTreasureHunt)
    return GameMsgHandler::Send_Thunt_March(lineUp, hunt.mCurTreasureUid, exile.GetSelfPos(), hunt.mVectorOpp,
                                            exile.mVectorMyExit, exile.mVectorOppEntry);
  constexpr std::int64_t tutorialTarget = -1;  // during the tutorial, the server chooses the target
  GameMsgHandler::SendExile_Action(team(), lineUp, guided ? tutorialTarget : exile.mCurSecltCityInfo->Puid, exile.GetSelfPos(),
                                   exile.mVectorOpp, exile.mVectorMyExit, exile.mVectorOppEntry);
}

// True if the barracks for this type of soldier have finished a recruitment that the player hasn't
// collected yet. If the player has no such barracks, it is false.
bool hasSoldiersToCollect(int job) {
  const auto barracks = UserDataManagerClient::GetBuildingInfo(soldierArm(job).barracks);
  return barracks && barracks->RecruitInfo.ERecruitStatus == int(ERecruitStatus::募兵完成);
}

// Shows the result of the automatic line-up. `lacksSoldiers`: a general for whom soldiers are missing, or null.
void showAutoResult(const Warrior& lacksSoldiers) {
  // The order matters: an empty front row is reported first, then complete success, and only then
  // the general without soldiers.
  if (PreBattleData::Instance().GetActionNum() == 0) return prompt("Team_nobody");
  if (!lacksSoldiers) return prompt("LangIns_0225_70");
  const auto* row = ConfigUtil::mConfigWarriorData[lacksSoldiers->ConfigId];
  if (!row) return;
  // The text tells the player whether soldiers are ready to be collected in the barracks or are
  // really lacking.
  prompt(Util::StringFormat(hasSoldiersToCollect(row->Job) ? "Team_waits" : "Team_stays",
                            LanguageManager::GetTextByKey(troopTypeName(row->Job)), LanguageManager::GetTextByKey(row->Name)));
}

}  // namespace

// Shortens numbers from one million upwards to units of ten thousand and cuts off the rest: 999999
// stays as it is, and 1234567 becomes 123 with the unit's text.
std::string Page_PreBattle::OmitMillion(int number) {
  return number < 1'000'000 ? std::to_string(number)
                            : std::to_string(number / 10'000) + LanguageManager::GetTextByKey("NormalTips_wan");
}

void Page_PreBattle::OnLoadedUIObj() {
  // The two callbacks differ: the first only closes this page, and the last calls leave(), which
  // also opens the screen that suits the scene.
  ShowTitle(*Tran_title, "LangEmbattle_01", [this] { MainManager::Goto().ClearEvent(), close(); }, {}, [this] { leave(); });
  auto& data = PreBattleData::Instance();
  Btn_Sure.setActive(defends());
  Btn_Fighting.setActive(!defends());
  Tran_HpObj.setActive(data.mTroops > 0);
  Btn_OneKeyRecruit.setActive(canResupply());
  Tran_FloatCombatPower.setActive(false);

  setOnClick([this] { SaveArmy(); }, Btn_Sure);
  setOnClick([this] { fight(); }, Btn_Fighting);
  setOnClick([this] { resupply(); }, Btn_OneKeyRecruit);
  setOnClick([this] { PreBattleData::Instance().OneKeyDownBattle(), RefreshAllList(true); }, Btn_OneKeyDown);
  setOnClick(
      [this] {
        // AutoOnBattle() changes the line-up, so the lists are redrawn after it; its return value
        // is kept for the prompt.
        const auto lacksSoldiers = PreBattleData::Instance().AutoOnBattle();
        RefreshAllList(true);
        showAutoResult(lacksSoldiers);
      },
      Btn_OneKeyArray);

  // Replaces the line-up with the one that the server has saved. It arrives after the page has
  // been drawn, so the lists are drawn again.
  listen([this](const G2C_Pve_ArmyInfo& saved) {
    PreBattleData::Instance().RefreshData(saved.ArmyInfo.DictWarrior);
    RefreshAllList(false);
  });
  listen<G2C_Pve_GoBattle>([this] { GoBattle(); });
  listen([](const G2C_Pve_SupplyInfo& price) {
    if (PreBattleData::Instance().CheckHp()) return;  // the player may have got enough soldiers since the request
    MainManager::UI().ShowPopUp(Util::StringFormat("incident_1108_02", price.NeedGem), ePopUpType::TypeCancelOK,
                                [] { GameMsgHandler::SendRequset_C2G_Supply_SupplyAuto(int(team())); });
  });
  listen<G2C_Pve_Supply>([this] { prompt("Ins_20190829_041"), RefreshHPItem(); });
  listen<BelongingsChanged>([this] { RefreshHPItem(); });  // the player's number of soldiers may have changed

  data.InitActionList();
  // InitActionList() has to run before a saved line-up is filled in. The request to the server
  // comes after the listeners above, so that its answer finds them.
  if (team() == 流亡军防守) data.RefreshData(ExileArmyData::Instance().mExileInfoMy.ArmyDef.DictWarriorUid);
  if (isKeptByServer()) GameMsgHandler::SendRequset_C2G_Pve_ArmyInfo(int(team()));
  InitBackupItem();
  InitActionPos();
  RefreshAllList(false);
}

// --- panel --------------------------------------------------------------------------------------------------------------

void Page_PreBattle::RefreshInfo(bool byThePlayer) {
  const auto& data = PreBattleData::Instance();
  // The change has to be calculated before lastCombatPower is overwritten: from 5000 to 5200, it
  // is 200. Other refreshes only store the new value, from which the player's next change is then
  // measured.
  if (byThePlayer) OnCombatPowerChanged(data.GetPower() - lastCombatPower);
  lastCombatPower = data.GetPower();
  Txt_ForcesFightingNum.show(OmitMillion(lastCombatPower));
  Txt_Striker.say("LangEmbattle_06", data.GetActionNum(), data.GetMaxActionNum());
  Txt_ReinforcementsNum.say("LangEmbattle_04", data.GetBackupNum(), data.GetMaxBackupNum());
  RefreshHPItem();

  Img_forcesAttribute.show(marches() ? "ui_lwj_bg01" : "ui_bz_bg06", true);
  Tran_TimeAndCapacity.setActive(marches());
  // The march time depends on a target, which other teams don't have.
  if (!marches()) return;
  Txt_TimeNum.show(UIDataManager::GetExpendableTime(marchSeconds(), false, TimeState::HH_MM_SS, false));
  Txt_CapacityNum.show(OmitMillion(data.GetWeight()));
}

// Draws the three types of soldiers and adds up the player's stock on the way. The rows count from
// 0, but the types from 1.
void Page_PreBattle::RefreshHPItem() {
  std::int64_t stock = 0;
  mSoliderPro.show(3, [&](SolSoldiersProgress& row, int index) {
    row.RefreshData(index + 1);
    stock += soldierArm(index + 1).owned();
  });
  // Shows at most what the line-up needs: with 900 soldiers in stock and a need of 600 it shows
  // 600, and with 400 in stock it shows 400.
  Txt_ForcesNum.show(std::min<std::int64_t>(stock, PreBattleData::Instance().GetHp()));
}

void Page_PreBattle::OnCombatPowerChanged(int change) {
  if (change == 0) return;
  // The previous animation must end first, because it moves and fades the same label.
  floating_.end();
  Txt_FloatCombatPower->setColor(TextColorManager::GetColorByIndex(change > 0 ? textColor::green : textColor::red));
  // The format writes the sign for gains too, so 200 appears as +200.
  Txt_FloatCombatPower.show(fmt::format("{:+}", change));
  // The last run left the label transparent and moved up, so both values are reset before it is
  // shown.
  Tran_FloatCombatPower->setAlpha(1);
  Tran_FloatCombatPower.node().setPosition({0, 0, 0});
  Tran_FloatCombatPower.setActive(true);
  tween::localMoveY(floating_, Tran_FloatCombatPower.node(), 280, 2);
  // The label fades from 1.6 to 2.6 and moves until 2, so it has stopped by the time it is hidden.
  tween::sequence(floating_, {tween::pause(1.6), tween::fade(floating_, *Tran_FloatCombatPower, 0, 1)}).onDone([this] {
    Tran_FloatCombatPower.setActive(false);
  });
}

// --- start of the battle ------------------------------------------------------------------------------------------------

void Page_PreBattle::resupply() {
  if (PreBattleData::Instance().CheckHp()) return prompt("LangIns_0225_52");
  SaveArmy();  // because the server calculates the price for the saved line-up
  GameMsgHandler::SendRequset_C2G_Supply_SupplyInfo(int(team()));
}

void Page_PreBattle::fight() {
  const auto canCollectMissing = [](int job) {
    // Counts a type only if the player owns fewer soldiers than the line-up needs and a finished
    // recruitment is waiting. One such type is enough for the prompt "Team_fetch".
    return soldierArm(job).owned() < PreBattleData::Instance().GetHp(job) && hasSoldiersToCollect(job);
  };
  // During the tutorial, the battle may start without enough soldiers.
  if (SystemGuideManager::Instance().IsDoSysGuide() || PreBattleData::Instance().CheckHp()) SendGoBattle();
  else prompt(std::ranges::any_of(std::array{1, 2, 3}, canCollectMissing) ? "Team_fetch" : "LangIns20190521_92");
}

// Returns the line-up that was sent, so that a march can use exactly the same one.
PreBattleData::LineUpMap Page_PreBattle::SaveArmy() {
  const auto lineUp = PreBattleData::Instance().lineUpMap();
  if (team() == 流亡军防守) GameMsgHandler::SendExile_DefenseArmy(lineUp);
  else GameMsgHandler::SendRequset_C2G_Pve_ArmyChange(team(), lineUp);
  return lineUp;
}

void Page_PreBattle::SendGoBattle() {
  // Saves before the check, so even a line-up with an empty front row reaches the server; it just
  // doesn't start a battle.
  const auto lineUp = SaveArmy();
  if (PreBattleData::Instance().GetActionNum() == 0) return prompt("Ins_20190823_004");
  // The page stays open here until the server's answer calls GoBattle().
  if (!marches()) return GameMsgHandler::SendRequset_C2G_Pve_GoBattle(team());
  setOut(lineUp);
  close();
}

void Page_PreBattle::GoBattle() {
  // Holds a reference to the page, because the pop-up can call this later, when the page may be
  // gone. The event runs in either case; only closing needs the page.
  const auto go = [self = Ref(this)] {
    MainManager::Goto().DoGoBattleEvent();
    if (self && teamIs({征讨匪寇, 城战系统, 演武厅})) self->close();
  };
  // The warning appears only if another general could be added and the player hasn't turned it
  // off.
  if (!PreBattleData::Instance().CanAdd() || !UIDataManager::choices().gIsShowPrebattleBox) return go();
  const auto chosen = [go](int warnAgain) {
    // A value of 0 turns the warning off for later battles. The current battle starts with either
    // choice.
    UIDataManager::choices().gIsShowPrebattleBox = warnAgain != 0;
    go();
  };
  MainManager::OpenUI().OpenWith("Page_UpLvPrompt", PopUpLvData{"Team_tips1", "Team_tips2", "Tips_IKNOW", chosen});
}

// --- leaving ------------------------------------------------------------------------------------------------------------

void Page_PreBattle::close() { MainManager::UI().CloseUI(*this); }

// Leads back to the screen that belongs to the current scene. The pending event is cleared first,
// so that it doesn't remain after the player has turned back.
void Page_PreBattle::leave() {
  MainManager::Goto().ClearEvent();
  const auto& scene = MainManager::Scene();
  if (scene.IsKingdomBattle()) {
    MainManager::KingdomBattle().OpenBaseUI();
  } else if (scene.IsBigMap()) {
    MainManager::WMap().GotoTheCity(MainManager::WMap().CurClickid);
  } else if (scene.IsMetor()) {
    close();
  } else {
    if (auto& challenges = AutumnManager::Instance(); challenges.AutumnBattle) challenges.ResertAutumnID();
    MainManager::OpenUI().OpenCityUIAfterCloseAll();
  }
  // Comes after the branches because the siege view has to be left whichever screen was opened.
  if (BigMapPvpDataPro::Instance().EnterBigMapPvp) MainManager::WMap().siegeView.leave();
}
