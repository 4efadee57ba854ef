/*
 * Runs the siege screen of the city in WorldMapManager::CurClickid. The state lives in siege(),
 * which the search for an opponent also uses. Opening the screen registers the listeners and then
 * requests the state. The answer goes to SetBigMapPvpData(), which draws the camps and the city
 * and makes the panel visible. Pushed wall values change that state in place and redraw only the
 * camps, while the end of a battle leads to a new request.
 */
#include "features/worldmap/Page_BigMapPvp.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/level_row.h"
#include "data/tables/buildings.h"
#include "data/tables/countries.h"
#include "features/city/Page_CityUI.h"
#include "features/worldmap/Page_WorldMap.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/Strategy.h"
#include "net/ScreenRequests.h"
#include "net/current_request.h"
#include "net/other_choice.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "stores/BigMapPvpDataPro.h"
#include "stores/MapCities.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"
#include "ui/UIManager.h"

static const Screen<Page_BigMapPvp> screen;

using LanguageManager::GetTextByKey;

namespace {

WorldMapManager& map() { return MainManager::WMap(); }
void showScenery(bool inside) { map().siegeView.show(inside ? SiegeView::Scenery::Inside : SiegeView::Scenery::Outside); }
void requestSiegeState() { GameMsgHandler::SendStrategyFightInfo(map().CurClickid); }

// A limit of 0 gives an empty bar instead of a division by zero, and a negative value counts as 0.
float shareOf(const CLS_CountInfo& wall) {
  return wall.Limit > 0 ? float(std::max<std::int64_t>(wall.Value, 0)) / float(wall.Limit) : 0;
}

std::int64_t percentOf(const CLS_CountInfo& wall) {  // rounds up, so 0 means that the wall is destroyed
  // With 1 of 1000 left, (100 + 999) / 1000 gives 1, not 0. A full wall gives (100000 + 999) /
  // 1000 = 100.
  return wall.Limit > 0 && wall.Value > 0 ? (wall.Value * 100 + wall.Limit - 1) / wall.Limit : 0;
}

// Shows the lines in the children of `holder`, one line per child. Hides the remaining children.
void showLines(const Node& holder, const std::vector<std::string>& lines) {
  // The index grows only when a line is used, so it stops at lines.size() and the remaining
  // children are hidden. Lines beyond the last child are dropped.
  for (std::size_t i = 0; const auto& child : holder.children()) {
    child->setActive(i < lines.size());
    if (i < lines.size()) child->getBelow<ui::Text>()->setPlain(lines[i++]);
  }
}

}  // namespace

void Page_BigMapPvp::OnLoadedUIObj() {
  const auto close = [this] { OnClose(); };
  ShowTitle(*Tran_titleArea, "LangIns_263", close, {}, close);
  // The panel stays hidden until SetBigMapPvpData() has filled it. That method also reads this
  // state to detect the first load.
  Tran_BigMapPvp.setActive(false);
  siege().EnterBigMapPvp = siege().IsLeft = true;
  // No search for an opponent is running when this screen opens, because closing the screen cancels the search.
  siege().IsAtkMatching = siege().IsDefMatching = false;
  // Unlike IsLeft, IsRight isn't reset here, so the city panel starts where the stored flag puts
  // it.
  city_.place(siege().IsRight);

  // Camp ids start at 1 and follow the order of cells_, so that order must match the ids. Each
  // handler keeps its own copy of the id. A tap also requests the state, so that the selected camp
  // is soon up to date.
  for (std::int32_t id = 1; const auto& cell : cells_)
    setOnClick([this, camp = id++] { requestSiegeState(), SetShowTheTeamAndWall(camp); }, cell);
  setOnClick([this] { camps_.slide(scope(), siege().IsLeft = !siege().IsLeft); }, Img_turnright);
  setOnClick([this] { city_.slide(scope(), siege().IsRight = !siege().IsRight); }, Img_State_CityDes);
  setOnClick([] { MainManager::UI().open("Page_Chat"); }, Btn_chat);
  setOnClick([] { MainManager::UI().open("Page_PvpTheBigCity"); }, Btn_Scores);
  setOnClick([] { Page_help::Open("901019"); }, Btn_HelpRes);

  listen<G2C_Strategy_FightInfo>([this] {
    if (!isForOtherChoice(&C2G_Strategy_FightInfo::Uid, map().CurClickid)) SetBigMapPvpData();
  });
  listen([this](const G2C_Strategy_NotifyRefreshWallHp& push) {
    wallChanged(push.CityUid, push.CampUid, [&push](CLS_CountInfo& wall) { wall = push.WallHp; });
  });
  listen([this](const G2C_Info_PushGameNotify& push) {  // a battle has ended, so there may be fewer guards
    // The first argument of the notice is compared with the city's id as text. Notices about other
    // cities, or without arguments, are ignored.
    const auto& args = push.GameNotify.Args;
    if (!args.empty() && args[0] == std::to_string(map().CurClickid)) ScreenRequests::Instance().refreshSoon(*this);
  });
  listen(DispatcherName::UI_G2C_Strategy_NotifyRefreshCityInfo, [this] {
    // The siege is over if the city has a new owner. Despite its name, CityallianceIdIsChange() then returns false.
    if (!map().CityallianceIdIsChange()) OnClose(), sayWhoConquered();
  });
  loadMatching();
  // Comes after all listeners are registered, because the answer fills the panel and makes it
  // visible.
  requestSiegeState();
  MainManager::Music().PlayBacksound(BGM::battle_gongcheng_bgm);
}

void Page_BigMapPvp::OnRelease() { map().siegeView.showMapControls(); }

void Page_BigMapPvp::OnClose() { map().siegeView.leave(); }

// Waits for the next frame, because a background refresh can't open the message.
void Page_BigMapPvp::sayWhoConquered() {
  const auto city = map().CurClickid;
  const auto& holder = mapCities().DictCity.get(city).CityInfoBase;
  if (holder.GuildUid == 0) return;
  // The notice is built now and moved into the callback as a value, so it still names this city if
  // the selection changes before the next frame.
  delay(0, [conquest = CLS_GameNotify{EGameNotifyType::势力占领城池,
                                      {std::to_string(city), holder.GuildName, std::to_string(holder.CountryId)}}] {
    prompt(Page_WorldMap::GetShowString(conquest));
  });
}

// Sets the scenery from the stored data at once. The camps and texts follow when the answer
// arrives.
void Page_BigMapPvp::onRefresh(const Payload&) {
  showScenery(mapCities().WhetherIsOurCity(map().CurClickid) || siege().isBreached());
  requestSiegeState();
}

// --- state of the siege -------------------------------------------------------------------------------------------------

void Page_BigMapPvp::SetBigMapPvpData() {
  auto& state = siege();
  // A background refresh of a visible panel keeps the player's camp. In other cases, such as the
  // first answer, chooseCamp() selects one. This must happen first, because the lines below read
  // the selection and the side.
  if (!isBackgroundRefresh() || !Tran_BigMapPvp->activeSelf()) state.chooseCamp();
  Img_AtkOrDef.show(state.IsAttack ? "ui_pvp_button_01zi" : "ui_pvp_button_02zi");
  Txt_AtkOrDef.say(state.IsAttack ? "进攻" : "防守");
  map().HideMapOpenUI();
  // ShowTheTeamAndWall() sets the scenery again from the selected camp. This choice lasts only if
  // that method returns early for lack of data.
  showScenery(state.isBreached() && state.CurClickDefId == BigMapPvpDataPro::innerCity);
  if (auto* city = MainManager::UI().GetTargetUI<Page_CityUI>()) city->SwitchPVP(false);
  ShowTheTeamAndWall();
  LoadCityInfo();

  std::vector<std::string> news;
  // Requests as many notices as there are lines in the layout.
  for (const auto& notice : state.latestNotices(Tran_atkcity->children().size())) news.push_back(BigMapPvpDataPro::Init(notice));
  showLines(*Tran_atkcity, news);
  Tran_BigMapPvp.setActive(true);
}

// Updates the wall of a camp, if the camp belongs to the city on the screen.
void Page_BigMapPvp::wallChanged(std::int32_t city, std::int32_t camp, const std::function<void(CLS_CountInfo&)>& change) {
  // The push may concern another city, whose camps can have the same ids, so the city is compared
  // before the camp is looked up.
  auto* changed = city == siege().CityInfo.Uid ? siege().CityInfo.DictCamp.find(camp) : nullptr;
  if (!changed) return;
  change(changed->WallHp);
  ShowTheTeamAndWall();
}

void Page_BigMapPvp::SetShowTheTeamAndWall(std::int32_t id) {
  // The inner city can be selected only after a breach. Until then, the player gets a message for
  // his side and the selection doesn't change.
  if (id == BigMapPvpDataPro::innerCity && !siege().isBreached()) return prompt(siege().IsAttack ? "Pvp_tips_2" : "Pvp_tips_3");
  // CurdefId is the camp that is drawn here and sent with the search request. SetBigMapPvpData()
  // compares CurClickDefId with the inner city, so both must change together.
  siege().CurdefId = siege().CurClickDefId = id;
  ShowTheTeamAndWall();
}

void Page_BigMapPvp::ShowTheTeamAndWall() {
  const auto& camps = siege().CityInfo.DictCamp;
  for (std::int32_t id = 0; const auto& cell : cells_) {
    // The id is increased before its first use, so the five cells get the ids 1 to 5.
    const auto* row = ConfigUtil::mConfigGuardData[++id];
    cell->Txt_name.show(row ? GetTextByKey(row->WallName) : "");
    cell->Img_hp->setFill(shareOf(camps.get(id).WallHp));
    cell->Img_choose.setActive(id == siege().CurdefId);
  }

  const auto* camp = camps.find(siege().CurdefId);
  const auto* row = ConfigUtil::mConfigGuardData.find(siege().CurdefId);
  const auto* city = ConfigUtil::mConfigCityData[map().CurClickid];
  // The cells above are already up to date. Without the camp or one of the rows, the details below
  // keep their earlier content.
  if (!camp || !row || !city) return;
  showScenery(camp->Uid == BigMapPvpDataPro::innerCity);
  Txt_ProPanTitle.show(formatText("{0}-{1}", GetTextByKey(city->Name), GetTextByKey(row->WallName)));
  Txt_Tran_wallName.say(row->ShortWallName);
  Img_wallpvp1->setFill(shareOf(camp->WallHp));
  Txt_HpPercentage.show(formatText("{0}%", percentOf(camp->WallHp)));
  Txt_DefenceArmyNum.say("gongcheng_tips4", camp->CountNpcAlive);
  showLines(*Tran_names, camp->ListLastAttacker);

  // If only attackers or only defenders are in this camp, they fill the whole bar. Otherwise, each group fills half of it.
  const bool attacked = camp->CountPlayerAtt > 0, defended = camp->CountPlayerDef > 0;
  // Three attackers and no defenders give 1 and 0. Three attackers and two defenders give 0.5
  // each, because the numbers themselves don't count. An empty camp also gives 0.5 each.
  const float attackers = attacked == defended ? 0.5f : attacked ? 1 : 0;
  Img_attack->setFill(attackers);
  Img_defanse->setFill(1 - attackers);
}

void Page_BigMapPvp::LoadCityInfo() {
  // Ids in ConfigBuilding for level 0. The id for a higher level is this id plus the level.
  constexpr std::int32_t garrison = 22220500, office = 22210100;
  const auto* city = ConfigUtil::mConfigCityData[map().CurClickid];
  if (!city) return;
  const auto& fight = siege().CityInfo;
  const auto& base = fight.CityInfoBase;
  Txt_CityName_Des.say(city->Name);
  Txt_CityType.show(cityTypeName(city->CityType));
  if (const auto* country = ConfigUtil::mConfigCountryData.find(base.CountryId)) Img_CountryIcon.show(country->Icon);
  else logs::info("加载城池国家信息错误,服务器发送countryId:{}在国家表未查询到配置", base.CountryId);
  Txt_DefenceLevel.show(base.CampLevel);

  // At camp level 3, the id is 22220500 + 3 = 22220503. A city without a guild, or a level without
  // a row, uses the revive time of the city itself.
  const auto* guards = base.GuildUid != 0 ? ConfigUtil::mConfigBuildingData[garrison + base.CampLevel] : nullptr;
  Txt_ReviveTime.show(std::to_string(guards ? guards->GuardReviveTime : city->ReviveTime) + GetTextByKey("LangIns20190521_91"));

  const auto* seat = ConfigUtil::mConfigBuildingData[office + fight.Level];
  // Only the first id in the list is used. With "1001|2001" and an office of level 3, the bonus id
  // is 1001 + 3 - 1 = 1003. If the office or the bonus has no row, the revenue fields aren't
  // changed.
  const auto firstBuff = parseInt(city->CityBuffId.substr(0, city->CityBuffId.find('|'))).value_or(0);
  if (const auto* buff = seat ? levelRow(ConfigUtil::mConfigCityBuffData, firstBuff + seat->Level - 1, 100) : nullptr) {
    Img_Revenue.show(buff->Icon);
    Txt_Revenue.say(buff->Desc);
  }
}
