/*
 * Opens, shows and hides screens through MainManager::UI(), after checks such as the scene, the
 * unlocks or the clan membership. The city screen and its panels are switched active and inactive,
 * while the level functions open a screen or refresh the one that exists. Data reaches a screen in
 * two ways: it is written to a shared store before the screen opens, or it is passed with
 * refreshUI() after the screen has opened. Callers must keep to that order when they add a screen.
 */
#include "ui/OpenUIManager.h"

#include "app/GameSceneManager.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/GeneralAwardData.h"
#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/countries.h"
#include "data/lord.h"
#include "data/screen_state.h"
#include "data/tables/levels.h"
#include "data/tables/teams.h"
#include "data/unlocks.h"
#include "engine/script/table.h"
#include "features/challenges/AutumnManager.h"
#include "features/guide/GuideManager.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Guild.h"
#include "protocol/battle/Pve.h"
#include "protocol/battle/Station.h"
#include "protocol/world/Country.h"
#include "stores/ActivityLevelData.h"
#include "stores/ClanDataManager.h"
#include "stores/PreBattleData.h"
#include "stores/StoryLevelData.h"
#include "stores/StoryLineInterfaceData.h"
#include "stores/TrivaldCollectPro.h"
#include "ui/CityScreen.h"
#include "ui/GameGotoManager.h"
#include "ui/UIBase.h"
#include "ui/UIManager.h"

using enum EUIOderType;

OpenUIManager& MainManager::OpenUI() { return OpenUIManager::Instance(); }

// --- the city screen and its panels -------------------------------------------------------------------------------------

namespace {
CityScreen* cityScreen() { return dynamic_cast<CityScreen*>(MainManager::UI().GetTargetUI("Page_CityUI")); }

// Runs the screen's mShownCallBack once. For example, a guide uses this callback to continue when the screen is shown.
void runShownCallback(UIBase& screen) {
  // Empties the field before the call, so that a new callback set by the running one isn't lost.
  if (const auto shown = std::exchange(screen.mShownCallBack, {})) shown();
}
}  // namespace

void OpenUIManager::OpenCityUIAfterCloseAll(Action shown) {
  // Must come first; otherwise it could close the city screen that OpenCityUI() has just shown.
  MainManager::UI().closeAllUIInRoot(EUIDestroyType::Destroy_Close);
  OpenCityUI(std::move(shown));
}

// If the city screen exists, shows it again and runs its waiting mShownCallBack and then `shown`
// at once; otherwise `shown` goes to the manager with the request to open the screen. Outside a
// city, the world map and an exile map, nothing is opened and `shown` doesn't run; only the
// refresh at the end is requested.
void OpenUIManager::OpenCityUI(Action shown) {
  const auto& scene = MainManager::Scene();
  auto& manager = MainManager::UI();
  if (scene.IsCity() || scene.IsBigMap() || scene.IsExileArmy()) {
    if (auto* city = cityScreen()) {
      HideGameTipsUI();  // hides the effect that may still point at a control of another screen
      city->SetUIActive(true);
      city->RefreshCityUI();
      runShownCallback(*city);
      if (shown) shown();
    } else {
      manager.OpenSwitchSceneCloseUI("Page_CityUI", CityUI, std::move(shown));
    }
    // Both calls check the scene themselves, so the city and the world map get Page_BuildInfoUI,
    // and the exile map gets Page_ExileArmy.
    OpenBuildUI();
    OpenExileArmyUI();
  }
  manager.refreshUI("Page_CityUI");
}

// Deactivates the screen and its panels instead of closing them, so that OpenCityUI() can show
// them again without creating them.
void OpenUIManager::HideCityUI() {
  if (auto* city = cityScreen()) {
    city->SetUIActive(false);
    city->ResetPlane();
  }
  HideGameTipsUI();
  HideBuildUI();
  HideExileArmyUI();
}

void OpenUIManager::showPanel(std::string_view name) {
  auto& manager = MainManager::UI();
  if (auto* panel = manager.GetTargetUI(name)) {
    panel->SetUIActive(true);
    runShownCallback(*panel);
    return;
  }
  manager.OpenSwitchSceneCloseUI(name, BuildUI);
}

void OpenUIManager::hidePanel(std::string_view name) {
  if (auto* panel = MainManager::UI().GetTargetUI(name)) panel->SetUIActive(false);
}

void OpenUIManager::OpenBuildUI() {
  const auto& scene = MainManager::Scene();
  if (scene.IsCity() || scene.IsBigMap()) showPanel("Page_BuildInfoUI");
}

void OpenUIManager::OpenExileArmyUI() {
  if (!MainManager::Scene().IsExileArmy()) return;
  // Must be asked before showPanel(), which may create the panel. Only a newly opened panel is
  // refreshed here.
  const bool isNew = !MainManager::UI().GetTargetUI("Page_ExileArmy");
  showPanel("Page_ExileArmy");
  if (isNew) MainManager::UI().refreshUI("Page_ExileArmy");
}

void OpenUIManager::HideBuildUI() { hidePanel("Page_BuildInfoUI"); }

void OpenUIManager::HideExileArmyUI() { hidePanel("Page_ExileArmy"); }

void OpenUIManager::OpenGameTipsUI(UIBase& screen, Node& control) {
  if (GuideManager::LeadsPlayer()) return;
  if (!control.active()) return;  // the control isn't visible, so there is nothing to point at
  auto& manager = MainManager::UI();
  if (auto* tips = manager.GetTargetUI("Page_GameTipsEffect")) {
    tips->SetUIActive(true);
    // Puts the effect above the screen that it belongs to: order 100 gives 150.
    tips->setCanvasOder(screen.mUIOder + 50);
    manager.refreshUI("Page_GameTipsEffect", Ref(control));
  } else {
    // The effect has to open first, so the call is repeated when it is shown and then takes the
    // branch above. The guide and the control's visibility are checked again at that point. If the
    // screen or the control is destroyed in between, its Ref is empty and the call is dropped.
    manager.OpenSwitchSceneCloseUI("Page_GameTipsEffect", GameTipsUI, [this, screen = Ref(screen), control = Ref(control)] {
      if (screen && control) OpenGameTipsUI(*screen, *control);
    });
  }
}

void OpenUIManager::HideGameTipsUI() {
  // Drops a callback that hasn't run yet; otherwise it could bring the effect back after it was
  // hidden.
  if (auto* tips = MainManager::UI().GetTargetUI("Page_GameTipsEffect", false)) tips->mShownCallBack = {};
  hidePanel("Page_GameTipsEffect");
}

void OpenUIManager::ClosePopUI() {
  auto& manager = MainManager::UI();
  if (manager.GetTargetUI("Page_StateInfo", false)) manager.CloseUI("Page_StateInfo");
  MainManager::WMap().HideMapOpenUI();
  if (MainManager::Scene().IsBigMap()) MainManager::WMap().RefreshSelect(false);
}

// --- on the world map ---------------------------------------------------------------------------------------------------

void OpenUIManager::onMap(Action open) { MainManager::WMap().onMap(std::move(open)); }

void OpenUIManager::OpenCollection(Action shown) {
  onMap([shown] {
    // Read inside the callback, because the world map may have to load first and mCurCityID should
    // be the city at that time. Must be set before the screen opens.
    TrivaldCollectPro::Instance().ChooseState = UIDataManager::ScreeningCityBelongsRegional(MainManager::WMap().mCurCityID);
    MainManager::UI().open("Page_Collection", shown);
  });
}

void OpenUIManager::OpenBanditsList(Action shown) {
  onMap([shown] { MainManager::UI().open("Page_BanditsList", shown); });
}

void OpenUIManager::OpenBanditsInfo(Action shown) {
  onMap([shown] { MainManager::UI().open("Page_BanditsInfo", shown); });
}

// --- levels -------------------------------------------------------------------------------------------------------------

namespace {

// `shown` is passed on only if the screen is opened now; a screen that exists is just refreshed.
void openOrRefresh(std::string_view name, EUIOderType layer, OpenUIManager::Action shown) {
  auto& manager = MainManager::UI();
  if (manager.GetTargetUI(name)) manager.refreshUI(name);
  else manager.OpenUI(name, layer, std::move(shown));
}

}  // namespace

void OpenUIManager::OpenStoryLevel(Action shown, bool reset) {
  if (reset) StoryLevelData::Instance().Reset();
  openOrRefresh("Page_StoryLevel", StackUI, std::move(shown));
}

void OpenUIManager::OpenStoryChapter(int layer, int stationId, Action shown) {
  // Set first, because neither opening nor refreshing the screen passes the station along.
  // OpenStoryLevelInfo() reads the same field.
  StoryLevelData::Instance().mCurrentStationId = stationId;
  openOrRefresh("Page_StoryChapt", EUIOderType(layer), std::move(shown));
}

// Checks the station stored in mCurrentStationId and does nothing if the table has no such
// station. Type 1 needs IsUnlock(), type 2 depends on CheckPreStation(), and other types open
// without a check.
void OpenUIManager::OpenStoryLevelInfo() {
  const auto& story = StoryLevelData::Instance();
  const auto* station = ConfigUtil::mConfigStationData[story.mCurrentStationId];
  if (!station) return;
  const char* refusal = nullptr;
  if (station->Type == 1 && !story.IsUnlock(station->Id)) refusal = "JZJB_DecTip6";
  if (station->Type == 2) {
    constexpr const char* lacking[]{nullptr, "FuBen_newtips1", "FuBen_newtips2"};
    // Result 0 gives null and so no refusal; 1 and 2 select their messages. A further result would
    // need its own entry in the array.
    refusal = lacking[story.CheckPreStation(station->Id)];
  }
  if (refusal) prompt(refusal);
  else MainManager::UI().open("Page_StoryChapt");
}

void OpenUIManager::OpenActivityLevel(Action shown, bool reset) {
  openOrRefresh("Page_ActivityLevel", StackUI, std::move(shown));
}

void OpenUIManager::OpenActivityLevelInfo() {
  const auto& levels = ActivityLevelData::Instance();
  const auto* station = levels.GetCurrentStationConfig();
  if (!station) return;
  // The level is checked first, so a player of level 15 gets the message with 20 for an OpenLevel
  // of 20, even if the station is also locked.
  if (UserDataManagerClient::GetUserLevel() < station->OpenLevel)
    prompt(Util::StringFormat("Info_BuZhen_03", station->OpenLevel));
  else if (levels.IsUnlock(station->Id)) MainManager::UI().open("Page_ActivityChapt");
  else prompt("JZJB_DecTip6");
}

void OpenUIManager::OpenJingZhouActivity() { MainManager::UI().open("Page_Jingzhou"); }

void OpenUIManager::OpenTower() { MainManager::UI().open("Page_ActivityTower"); }

// --- rewards ------------------------------------------------------------------------------------------------------------

void OpenUIManager::OpenGeneralAward(std::vector<CLS_AwardItem> awards) {
  // Filters before the test for an empty list, so that rewards that don't exist can't open an
  // empty pop-up. The guide is told instead.
  awards = existingAwards(std::move(awards));
  if (awards.empty()) return GuideManager::Instance().OnNothingAwarded();
  auto& manager = MainManager::UI();
  manager.OpenDontDestroyUI("Page_General_Award", SupUI);
  manager.refreshUI("Page_General_Award", GeneralAwardData{.AwardType = AwardType::GetAward, .Cls_award_List = std::move(awards)},
                    false);
}

void OpenUIManager::OpenGeneralAward(int type, int ConfigId, int count) {
  OpenGeneralAward({{.Type = EAwardType(type), .ConfigId = ConfigId, .Count = count}});
}

void OpenUIManager::OpenGeneralAward(const std::string& awards) { OpenGeneralAward(parseAwards(awards)); }

void OpenUIManager::OpenAwardBox(const std::string& awards) {
  // The filtered list serves only for this check; the screen gets the original string.
  if (existingAwards(parseAwards(awards)).empty()) prompt("LangIns20190521_123");
  else OpenWith("Page_BoxShow", awards);
}

void OpenUIManager::OpenChestAward(std::vector<CLS_AwardItem> awards) {
  auto& manager = MainManager::UI();
  // Closes the preview of the chest, so that it doesn't stay open behind the rewards.
  if (manager.GetTargetUI("Page_BoxShow", false)) manager.CloseUI("Page_BoxShow");
  OpenGeneralAward(std::move(awards));
}

void OpenUIManager::OpenRushAward(const G2C_Station_Rush& message) { OpenWith("Page_RushAward", message); }

void OpenUIManager::OpenWith(std::string_view screen, const Payload& data) {
  // Opens before it refreshes, because refreshUI() delivers the data to the screen.
  MainManager::UI().open(screen);
  MainManager::UI().refreshUI(screen, data);
}

void OpenUIManager::OpenStoryLine(const StoryLineInterfaceData& data) { OpenWith("Page_StoryLine", data); }

// --- battles ------------------------------------------------------------------------------------------------------------

void OpenUIManager::OpenPreBattle(ETeamType team, Action goBattle, Action battleEnd, Action shown) {
  const auto* row = ConfigUtil::mConfigTeamData[int(team)];
  // Without a table row for the team type nothing changes: the callbacks of an earlier call stay,
  // and no screen opens.
  if (!row) return;
  if (PreBattleData::areAllAway(team)) prompt("Team_nobody");
  PreBattleData::Instance().SetWarriorNum(row->Forward, row->Backup, row->Troops, team);
  auto& link = MainManager::Goto();
  if (goBattle) link.mPlayerGoBattleEvent = std::move(goBattle);
  if (battleEnd) link.mPlayerBattleOverEvent = std::move(battleEnd);
  const bool overMap = team == ETeamType::城战系统 || team == ETeamType::长安夺宝 || team == ETeamType::清剿匪盗;
  // If the screen is already active, it keeps its layer and `shown` isn't used, but the numbers
  // and callbacks set above have already been replaced.
  if (!MainManager::UI().checkTargetUIActive("Page_PreBattle"))
    MainManager::UI().OpenUI("Page_PreBattle", overMap ? SupUI : StackUI, std::move(shown));
}

// --- features -----------------------------------------------------------------------------------------------------------

void OpenUIManager::OpenClan(Action shown) {
  if (!UIDataManager::IsUnlock("Function_guild_main", true)) return;
  auto& clan = ClanDataManager::Instance();
  // Both paths send a request and hand `shown` on with it, instead of opening a screen here. The
  // view type is set before the request, so that it is in place when the answer arrives. A player
  // without a clan gets the clan list, a member the details of his own clan.
  if (!UserDataManagerClient::IsInClan()) {
    clan.SetViewClanDetailsType(ViewClanDetailsType::ClanJoin);
    return GameMsgHandler::SendRequestClanList(std::move(shown));
  }
  clan.SetClanDetails(ClanDetailsType::ThisClanOpen);
  GameMsgHandler::SendRequestClanDetails(lord().GuildUid, std::move(shown), true);
}

void OpenUIManager::OpenCountryWindow(Action shown) {
  MainManager::UI().open("Page_Country", std::move(shown));
  MainManager::UI().refreshUI("Page_Country", C2G_Country_Info());  // makes Page_Country request its data from the server
}

void OpenUIManager::OpenChat(const Payload& message) {
  MainManager::UI().OpenUI("Page_Chat", StackUI);  // StackUI: as a full screen, not as a dialog
  MainManager::UI().refreshUI("Page_Chat", message);
}

void OpenUIManager::OpenNobility() {
  if (UIDataManager::IsUnlock("Function_Nobility", true)) MainManager::UI().open("Page_JueWei");
}

void OpenUIManager::OpenSpecialActivityWindow(Action shown) { MainManager::UI().open("Page_SpecialActivity", std::move(shown)); }

void OpenUIManager::OpenSeasonActivitySystemWindow(Action shown) {
  MainManager::UI().open("Page_SeasonActivity", std::move(shown));
}

void OpenUIManager::OpenSummerSystemWindow(Action shown) { MainManager::UI().open("Page_SummerSystem", std::move(shown)); }

void OpenUIManager::OpenWinterSystemWindow(Action shown) { MainManager::UI().open("Page_WinterSystem", std::move(shown)); }

void OpenUIManager::OpenAutumnSystemWindow(Action shown) {
  // Both targets go through OnGoTo(), so `shown` travels with the link. nowType is read at each
  // call, so the target follows the current type.
  const bool challenge = AutumnManager::Instance().nowType == OpenStytle::BeatLevel;
  MainManager::Goto().OnGoTo(challenge ? "FieldBuild_TiaoZhanFuBen" : "Function_TFMY", std::move(shown));
}

// Three windows share Page_Boons and differ only in this type: 0 from OpenBoonsWindow(), 1 from
// OpenPreferentialBenefitsWindow(), 2 from OpenChargeWindow(). It is set before the screen opens,
// because open() doesn't carry it.
void OpenUIManager::openBoons(int offers, Action shown) {
  UIDataManager::PreferentialBenefitsType = EPreferentialBenefitsType(offers);
  MainManager::UI().open("Page_Boons", std::move(shown));
}

void OpenUIManager::OpenBoonsWindow(Action shown) { openBoons(0, std::move(shown)); }

void OpenUIManager::OpenPreferentialBenefitsWindow(Action shown) { openBoons(1, std::move(shown)); }

void OpenUIManager::OpenChargeWindow(Action shown) { openBoons(2, std::move(shown)); }

void OpenUIManager::OpenWoundedWindow(Action shown) { MainManager::UI().open("Page_Wounded", std::move(shown)); }
