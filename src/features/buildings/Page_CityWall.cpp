/*
 * Lists the walls of a city's camps and lets players repair the selected one or build traps on it.
 * Wall data from the server goes through take, which stores it with the time of arrival; show then
 * ages the repair cooldowns by the time passed and redraws the page for the camp in mCurIndex. A
 * repair leads to a new request for the walls, while the answer to a trap order already contains
 * them. The trap dialog gets its type and free room from goToolBuild; limitCount and SliderChanged
 * keep its range and costs up to date.
 */
#include "features/buildings/Page_CityWall.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/city_resources.h"
#include "data/player_news.h"
#include "data/tables/buildings.h"
#include "engine/real_time.h"
#include "features/buildings/BuildResViewMgr.h"
#include "features/buildings/city_buildings.h"
#include "handlers/City.h"
#include "ui/TextColorManager.h"

static const Screen<Page_CityWall> screen;

namespace {

// Indexed by the value of EWallWorkType, so the order must match the enum.
constexpr const char* trapNames[]{"LangIns_0225_03", "LangIns_0225_04", "LangIns_0225_05"};

// The table's ids are one higher than the enum values: type 0 uses row 1, type 2 uses row 3.
const ConfigWallTrap* trapOf(EWallWorkType type) { return ConfigUtil::mConfigWallTrapData[int(type) + 1]; }

int stockOf(const CLS_CampWallInfo& camp, EWallWorkType type) {
  return type == EWallWorkType::滚木 ? camp.Bowls : type == EWallWorkType::拒马 ? camp.Frise : camp.Trap;
}

int capacityOf(const ConfigBuilding& wall, EWallWorkType type) {
  return type == EWallWorkType::滚木 ? wall.WallTrap1Max : type == EWallWorkType::拒马 ? wall.WallTrap2Max : wall.WallTrap3Max;
}

std::string nameOf(const CLS_CampWallInfo& camp) {
  const auto* guard = ConfigUtil::mConfigGuardData.find(camp.Uid);
  return guard ? LanguageManager::GetTextByKey(guard->WallName) : std::to_string(camp.Uid);
}

std::int64_t ownedOf(const CLS_AwardItem& cost) {
  // City resources have their own counters. Everything else is looked up by item id: items by
  // their ConfigId, other award types by the item id that belongs to them.
  if (const auto* resource = cityResource(cost.Type)) return resource->owned();
  return UserDataManagerClient::GetNumerById(cost.Type == EAwardType::道具 ? cost.ConfigId
                                                                           : UIDataManager::GetItemIdByAwardType(cost.Type));
}

}  // namespace

int buildableTraps(int room, std::string_view materials) {
  // With room for 40, 1000 wood at 50 per trap covers 20 traps and lowers the result to 20. 30
  // iron at 40 per trap covers none and is skipped. A count of 0 is skipped too, which avoids a
  // division by zero.
  std::int64_t most = room;
  for (const auto& material : parseAwards(materials))
    if (const auto covered = material.Count > 0 ? ownedOf(material) / material.Count : 0; covered > 0)
      most = std::min(most, covered);
  return int(most);
}

// --- rows ---------------------------------------------------------------------------------------------------------------

void SolwallInfo::SetData(const CLS_CampWallInfo& data, bool select) {
  Txt_defendername3.show(nameOf(data));
  WallState::showHp(*Sld_defender3, *Txt_defender3, data.WallHp);
  Img_fir.setActive(data.TsCooldownRepair > TimeSpan{});
  Img_select.setActive(select);
}

void SoltoolBuild::SetData(EWallWorkType type, int curNum, int maxNum) {
  if (const auto* trap = trapOf(type)) Img_toolIcon.show(trap->Icon);
  Txt_toolName.say(trapNames[int(type)]);
  Txt_toolNum.show(fmt::format("{}/{}", curNum, maxNum));
}

// --- page ---------------------------------------------------------------------------------------------------------------

void Page_CityWall::OnLoadedUIObj() {
  Tran_toolInfo.setActive(false);
  setOnClick([this] { GameMsgHandler::Send_C2G_WallRepair(city(), mCurIndex); }, state_->Btn_repair);
  setOnClick([this] { GameMsgHandler::Send_C2G_Wall_MakeWork(city(), mCurIndex, mType, count_->value()); }, Btn_buildTool);
  // Closes the dialog when the traps have been built. If the server refuses the request, the dialog stays open.
  onCarriedOut<G2C_Wall_MakeWork>([this] { Tran_toolInfo.setActive(false); });
  setOnClick([this] { Tran_toolInfo.setActive(false); }, Btn_closeToolBuild);
  count_->changed = [this](int) { SliderChanged(); };
  listen<BelongingsChanged>([this] {
    show();
    if (Tran_toolInfo->activeSelf()) limitCount();
  });
  listen([this](const G2C_Wall_Info& answer) { take(answer.WallInfo); });
  listen<G2C_Wall_Repair>([] { GameMsgHandler::Send_C2G_Wall_Info(city()); });
  listen([this](const G2C_Wall_MakeWork& answer) { take(answer.WallInfo); });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_CityWall::open(std::string_view tab) {
  Tran_topIcon.setActive(tab != "info");
  Tran_repairWall.setActive(tab == "repair");
  Tran_tool.setActive(tab == "tool");
  if (tab != "info") GameMsgHandler::Send_C2G_Wall_Info(city());
}

void Page_CityWall::take(const CLS_WallInfo& wall) {
  wall_ = wall;
  // Must be set before show, which subtracts the time since shownAt_; an old value would shorten
  // the new cooldowns.
  shownAt_ = realTime();
  wall_.DictCampWall.erase(innerCity);
  show();
}

void Page_CityWall::show() {
  // Moves shownAt_ forward in the same step, so that no interval is subtracted twice: a cooldown
  // of 60 seconds is 50 after 10 seconds and 45 after 5 more.
  const auto passed = TimeSpan::FromSeconds(realTime() - std::exchange(shownAt_, realTime()));
  for (auto& [id, camp] : wall_.DictCampWall) camp.TsCooldownRepair.Ticks -= passed.Ticks;
  const auto& camps = wall_.DictCampWall;
  const auto* wall = level();
  if (camps.empty() || !wall) return;
  // The selected id may be missing, at first or after an update. From here on mCurIndex is a key
  // of the map, which the lookup further down relies on.
  if (!camps.contains(mCurIndex)) mCurIndex = camps.begin()->first;
  mWallList.show(int(camps.size()), [&](SolwallInfo& row, int i) {
    const auto& camp = std::next(camps.begin(), i)->second;
    row.SetData(camp, camp.Uid == mCurIndex);
    setOnClick(
        [this, i] {
          mCurIndex = std::next(wall_.DictCampWall.begin(), i)->first;
          show();
        },
        row.node());
  });
  // Ends the timers of the previous redraw, which would otherwise pile up with each call.
  fires_.end();
  for (const auto& [id, camp] : camps)
    if (camp.TsCooldownRepair > TimeSpan{}) realTimeDelay(fires_, camp.TsCooldownRepair.TotalSeconds(), [this] { show(); });
  const auto& camp = *camps.find(mCurIndex);
  for (const auto* name : {&Txt_teamname, &Txt_teamname3}) (*name)->setText(nameOf(camp));
  refreshRepair(camp);
  mToolBuildList.show(3, [&](SoltoolBuild& row, int i) {
    const auto type = EWallWorkType(i);
    row.SetData(type, stockOf(camp, type), capacityOf(*wall, type));
    setOnClick([this, type] { goToolBuild(type); }, row.Btn_goToolBuild);
  });
}

// Needs an existing level(), which show has checked before the call.
void Page_CityWall::refreshRepair(const CLS_CampWallInfo& camp) {
  std::vector<WallState::Cost> costs;
  for (const auto& cost : parseAwards(level()->WallItemCost)) {
    const auto owned = ownedOf(cost);
    const auto amount = fmt::format("{}/{}", owned, cost.Count);
    costs.push_back(
        {cost.Type, cost.ConfigId,
         TextColorManager::GetHtmlColorStringByIndex(owned < cost.Count ? textColor::red : textColor::green, amount)});
  }
  state_->show(camp, costs);
}

// --- traps --------------------------------------------------------------------------------------------------------------

void Page_CityWall::goToolBuild(EWallWorkType type) {
  const auto* camp = wall_.DictCampWall.find(mCurIndex);
  const auto* trap = trapOf(type);
  if (!camp || !trap || !level()) return;
  const int stock = stockOf(*camp, type), capacity = capacityOf(*level(), type);
  if (stock >= capacity) return prompt("Ins_20190829_013");
  // The type and the room must be set before limitCount, which calculates the range and the costs
  // from them.
  mType = type;
  mRoom = capacity - stock;
  Tran_toolInfo.setActive(true);
  ShowErjiTitle(*Tran_Notice, trapNames[int(type)]);
  Img_toolInfoIcon.show(trap->Icon);
  Txt_toolInfoName.say(trap->Name);
  Txt_toolDesc.say(trap->Desc);
  Txt_toolInfoNum.show(fmt::format("{}/{}", stock, capacity));
  limitCount();
  count_->SetValue(1);
}

void Page_CityWall::limitCount() {
  mMaxNum = buildableTraps(mRoom, trapOf(mType)->Material);
  // The upper limit is at least 1: goToolBuild refuses a full wall, and buildableTraps ignores
  // materials that don't cover a single trap.
  count_->SetRange(1, mMaxNum);
  // Called directly, because the limit or the owned materials can change while the chosen number
  // stays the same.
  SliderChanged();
}

void Page_CityWall::SliderChanged() {
  const int count = count_->value();
  Txt_toolCanBuildNum.show(fmt::format("{}/{}", count, mMaxNum));
  const auto materials = parseAwards(trapOf(mType)->Material);
  // A material with a count of 50 per trap is shown with a need of 150 for 3 traps.
  mToolBuildCostList.show(materials, [&](SolCostItem& row, const auto& material) {
    row.SetData(material.Type, material.ConfigId,
                LanguageManager::GetProgressString(2, ownedOf(material), material.Count * count));
  });
}
