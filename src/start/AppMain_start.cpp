// The steps from program start to the login screen: checks the version, downloads updates, loads shared resources, then opens the
// login scene.
#include <algorithm>

#include "app/AppMain.h"
#include "app/CheckServerConfig.h"
#include "app/GameSceneManager.h"
#include "app/LogUtil.h"
#include "app/UTLog.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "engine/device.h"
#include "engine/engine.h"
#include "features/login/Chararctor.h"
#include "features/login/LoginScene.h"
#include "resources/AssetBundleManager.h"
#include "resources/LoadSpriteManager.h"
#include "resources/LuaScriptManager.h"
#include "resources/MusicManager.h"
#include "resources/ResUpdator.h"
#include "resources/ResourcesPreload.h"
#include "resources/sound_keys.h"
#include "sdk/AttributionSDK.h"
#include "sdk/IMManager.h"
#include "start/OutLog.h"
#include "start/UTConsole.h"
#include "ui/UIManager.h"

namespace {

// Resources that are loaded together with the login scene: widgets that many screens use, and the first sounds of the game.
const std::vector<std::string> commonWidgets{"Com_Collect",
                                             "Com_LockLevelTips",
                                             "Com_BuildingUpgrades",
                                             "Com_mapEventName",
                                             "Com_CityBuildInformation",
                                             "Com_WarriorSell",
                                             "Com_DecContEle",
                                             "Com_PropIcon",
                                             "Com_MapCityName",
                                             "Com_BustHeadIcon",
                                             "Com_WarriorPack",
                                             "Com_DecTipItemVertical",
                                             "Com_HeroHeadIcon",
                                             "Com_Time",
                                             "Com_BuildTag",
                                             "Com_StoryLevel_Condition",
                                             "Com_SequentialTimer",
                                             "Com_Prompt",
                                             "Com_DecTipItem",
                                             "Com_ScienceInfo",
                                             "Com_UpLvIcon",
                                             "Com_AwardBox",
                                             "Com_WarriorPackNarrow",
                                             "Com_RechargeInfo",
                                             "Com_RankIcon",
                                             "Com_WarriorAttributeShow",
                                             "Com_Warehouse_Reserves",
                                             "Com_PurchaseWindow",
                                             "Com_erjiTitle",
                                             "Com_HeroHeadIconBig",
                                             "Com_ScrollComponent",
                                             "Com_UiTitle",
                                             "Com_GeneralPlayerInfo",
                                             "Com_DecTip",
                                             "Com_mapEvent_item",
                                             "Com_HeadIconNarrow",
                                             "Com_SynWarSucceed",
                                             "Com_LittleRedDot",
                                             "Com_GiftMouthItem",
                                             "Com_OpnOfBuildingCnAndAnFun",
                                             "Com_BanditsName",
                                             "Com_PropTips",
                                             "Com_BuildInfoNew",
                                             "Com_CityInformation",
                                             "Com_MinMap"};
constexpr const char* firstSounds[]{LoginSound::logininterface_bgm_login, LoginSound::logininterface_scene_login,
                                    LoginSound::logininterface_ui_login,  CreateRoleGuide::createRole_kaiChangDuBai,
                                    CreateRoleGuide::createRole_zhangu,   UIResidentSound::generals_ui_unlock,
                                    UIResidentSound::notice_ui_button};

void queueCommonPreloads() {
  MainManager::ResLoad().AddLoadFilesList(BundleType::UI, commonWidgets);
  MainManager::ResLoad().addSounds(firstSounds);
}

// Reads a setting of the build by name. If the setting is missing or invalid, `value` keeps its default.
template <class Choice>
void readChoice(const char* setting, std::initializer_list<std::pair<std::string_view, Choice>> choices, Choice& value) {
  const auto chosen = device().call(setting);
  if (chosen.empty()) return;
  for (const auto& [name, choice] : choices)
    if (name == chosen) return void(value = choice);
  logs::error("content/build.json: {} can't be {}", setting, chosen);
}

}  // namespace

Task<> AppMain::Start() {
  starting = true;
  CheckServerConfig::Instance();
  MainManager::UTConsole();
  MainManager::UTLog();
  MainManager::Scene();
  readBuild();
  co_await seconds(0.5);

  auto& updator = MainManager::BdUpdator();
  co_await endOf([&](auto then) { updator.GetServerIP(then); });
  updator.ResetCDNUrl();
  const Answer<UPEnum> version;
  updator.CheckVersion(version);
  const auto update = co_await version.later();

  if (mode != AppMode::Release) node().add<OutLog>();
  LogUtil::SetLogLevel(LogUtil::E_LogLevel::Info);
  MainManager::Im().Init();
  MainManager::Attribution().Init();
  MainManager::Attribution().TrackRichEvent("Open_Apps", {{"Open_Apps", "1"}});
  if (update == UPEnum::HOTUPD) co_await installUpdate();
  ConfigUtil::ReInit();  // Android may start the game again in the same process, which still has the tables of the last start
  co_await loadBasics();
  MainManager::Lua().Init();
  co_await seconds(0.5);
  queueCommonPreloads();
  LoadLoginScene([this] {
    MainManager::UI().OpenDontDestroyUI("Page_NetWait", EUIOderType::NetUI);
    showLogin();
  });
  starting = false;

  // Each volume is tested on its own, because a logout deletes both, and the player may then have changed only one.
  const auto volume = [](const char* key, float usual) {
    if (!Util::HasKey(key)) Util::SetFloat(key, usual);
    return Util::GetFloat(key);
  };
  auto& music = MainManager::Music();
  music.SetBGVolume(volume(UserDefaultKeys::MusicSwitchBG, music.BGMusicVolume));
  music.SetEffectVolume(volume(UserDefaultKeys::EffectSwitchES, music.EffectVolume));
}

// Reads the build's settings: version, store, login platform, login server and language. Ignores the version if it doesn't
// consist of three parts, such as "1.2.3".
void AppMain::readBuild() {
  if (const auto version = device().call("GetAppVerson"); std::ranges::count(version, '.') == 2) AppVerson = version;
  readChoice("GetPayType", {{"Google", EKoreaPayType::Google}, {"OneStore", EKoreaPayType::OneStore}}, PayType);
  readChoice("SDKType", {{"None", ESDKType::None}, {"Korea", ESDKType::Korea}}, SDKType);
  readChoice("DefaultNet",
             {{"NeiWang", Netconnect::NeiWang},
              {"WaiWang_Vexhall", Netconnect::WaiWang_Vexhall},
              {"WaiWang_Test", Netconnect::WaiWang_Test},
              {"Korea_Test", Netconnect::Korea_Test},
              {"Korea_CBT", Netconnect::Korea_CBT},
              {"CDN", Netconnect::CDN}},
             DefaultNet);
  readChoice("mLanguageType", {{"中文", LanguageType::中文}, {"韩语", LanguageType::韩语}}, mLanguageType);
  UTLog::Log("GetAppVerson AppVerson = {}", AppVerson);
}

// Asks the player to confirm the download, then installs the update. Call this before resources are loaded, because the update
// can replace them.
Task<> AppMain::installUpdate() {
  auto& screen = CheckServerConfig::Instance();
  co_await endOf([&](auto then) {
    screen.ShowPopUp("리소스 다운로드는 WIFI환경에서 권장드립니다. 계속 다운로드 하시겠습니까?", "확정", then);
  });
  screen.HidePopUp();
  co_await endOf([](auto then) { MainManager::BdUpdator().StartUpdate(then); });
}

// Loads the list of bundles and the positions of sprites in atlases, and creates the UI root.
Task<> AppMain::loadBasics() {
  co_await endOf([](auto then) { MainManager::ABSystem().Init(then); });
  MainManager::UI().init();
  co_await endOf([](auto then) { MainManager::LoadSprite().LoadConfig(then); });
}

void AppMain::showLogin() {
  if (auto* camera = engine().find("Camera(show)")) camera->getOrAdd<LoginScene>();
  MainManager::UI().open("Page_LoginNew");
}

void AppMain::LoadLoginScene(std::function<void()> cb) {
  auto& scene = MainManager::Scene();
  if (!scene.IsCanLoad() && !scene.IsLogin())  // waits until a scene change that is already running has ended
    return engine().scheduler.after(scope(), 0.1, [this, cb] { LoadLoginScene(cb); });
  scene.LoadScene(GameSceneName::Login, GameSceneManager::SceneType::Login, std::move(cb));
}

void AppMain::LoadChararctorScene(std::function<void()> cb) {
  auto& preload = MainManager::ResLoad();
  preload.AddLoadFilesList(BundleType::ACTOR, {Chararctor::maleChaName, Chararctor::femaleChaName});
  preload.AddLoadFilesList(BundleType::EFFECT, {Chararctor::maleEff, Chararctor::femaleEff, Chararctor::femaleKnifeEff});
  preload.AddLoadFile(BundleType::AUDIO, MainManager::Music().GetPlayVoiceName(CreateRoleGuide::createRole_kaiChangDuBai));
  MainManager::Scene().LoadScene(GameSceneName::Charactor, GameSceneManager::SceneType::Cha, std::move(cb));
}
