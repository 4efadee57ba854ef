#include "features/buildings/Page_CityWall.h"

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/tables/buildings.h"
#include "engine/script/hook.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/City.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_CityWall> screen;

namespace {

constexpr int innerCity = 1;  // its wall belongs to the government office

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

void showHp(ui::Slider& slider, ui::Text& text, const CLS_CountInfo& hp) {
  slider.setRange(0, float(hp.Limit));
  slider.setValue(float(hp.Value));
  text.setText(fmt::format("{}/{}", hp.Value, hp.Limit));
}

}  // namespace

// --- rows ---------------------------------------------------------------------------------------------------------------

void SolwallInfo::SetData(const CLS_CampWallInfo& data, bool select) {
  Txt_defendername3->setText(nameOf(data));
  showHp(*Sld_defender3, *Txt_defender3, data.WallHp);
  Img_fir.setActive(data.TsCooldownRepair > TimeSpan{});
  Img_select.setActive(select);
}

void SoltoolBuild::SetData(EWallWorkType type, int curNum, int maxNum) {
  const auto* trap = trapOf(type);
  MainManager::LoadSprite().setImageSprite(*Img_toolIcon, trap->Icon);
  Txt_toolName->setText(LanguageManager::GetTextByKey(trap->Name));
  Txt_toolDesc->setText(LanguageManager::GetTextByKey(trap->Desc));
  Txt_toolNum->setText(fmt::format("{}/{}", curNum, maxNum));
}

// --- the page -----------------------------------------------------------------------------------------------------------

void Page_CityWall::OnLoadedUIObj() {
  Tran_toolInfo.setActive(false);
  const auto city = [] { return WorldMapManager::Instance().CurClickid; };
  setOnClick([this, city] { GameMsgHandler::Send_C2G_WallRepair(city(), mCurIndex); }, Btn_repair);
  setOnClick(
      [this, city] {
        Tran_toolInfo.setActive(false);
        GameMsgHandler::Send_C2G_Wall_MakeWork(city(), mCurIndex, mType, count_->value());
      },
      Btn_buildTool);
  setOnClick([this] { Tran_toolInfo.setActive(false); }, Btn_closeToolBuild);
  count_->changed = [this](int) { showMaterials(); };
  listen(DispatcherName::UI_WallInfoRepair1, [this](const Payload& data) {
    if (const auto* answer = data.get<G2C_Wall_Info>()) take(answer->WallInfo);
  });
  listen(DispatcherName::UI_WallRepair, [this](const Payload& data) {
    if (const auto* answer = data.get<G2C_Wall_Repair>()) take(answer->WallInfo);
  });
  listen(DispatcherName::UI_WallMakeWork, [this](const Payload& data) {
    if (const auto* answer = data.get<G2C_Wall_MakeWork>()) take(answer->WallInfo);
  });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_CityWall::open(std::string_view tab) {
  Tran_topIcon.setActive(tab != "info");
  Tran_repairWall.setActive(tab == "repair");
  Tran_tool.setActive(tab == "tool");
  if (tab != "info") GameMsgHandler::Send_C2G_Wall_Info(WorldMapManager::Instance().CurClickid);
}

void Page_CityWall::take(const CLS_WallInfo& wall) {
  wall_ = wall;
  wall_.DictCampWall.erase(innerCity);
  show();
}

void Page_CityWall::show() {
  HOTFIX(this);
  const auto& camps = wall_.DictCampWall;
  const auto* wall = level();
  if (camps.empty() || !wall) return;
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
  const auto& camp = *camps.find(mCurIndex);
  for (const auto* name : {&Txt_teamname, &Txt_teamname3}) (*name)->setText(nameOf(camp));
  showRepair(camp);
  mToolBuildList.show(3, [&](SoltoolBuild& row, int i) {
    const auto type = EWallWorkType(i);
    row.SetData(type, stockOf(camp, type), capacityOf(*wall, type));
    setOnClick([this, type] { goToolBuild(type); }, row.Btn_goToolBuild);
  });
}

void Page_CityWall::showRepair(const CLS_CampWallInfo& camp) {
  showHp(*Sld_progress, *Txt_num, camp.WallHp);
  const auto needs = BuildResViewMgr::GetNeeds(level()->WallItemCost);
  mCostList.show(int(needs.size()), [&](SolUpdateRes& row, int i) { row.SetUpdateRes(needs[std::size_t(i)]); });

  const auto burns = [this](bool burning) {
    Img_fire.setActive(burning);
    Txt_repairTime.setActive(burning);
    UIDataManager::SetButtonToGrey(*Btn_repair, ButtonType::yellow5, !burning);
  };
  const auto left = std::floor(camp.TsCooldownRepair.TotalSeconds());
  burns(left > 0);
  if (!burning_) {
    burning_ = MainManager::UI().createUI<Com_Time>("Com_Time", *this, &Txt_repairTime.node());
    burning_->SetOuterText(*Txt_repairTime);
    burning_->SetPrefixString("CityWall_Burning");
  }
  burning_->SetTime(std::max(left, 0.0), {.rFunc = [burns] { burns(false); }});
}

// --- works --------------------------------------------------------------------------------------------------------------

void Page_CityWall::goToolBuild(EWallWorkType type) {
  HOTFIX(this, type);
  const auto* camp = wall_.DictCampWall.find(mCurIndex);
  const auto* trap = trapOf(type);
  int most = capacityOf(*level(), type) - stockOf(*camp, type);
  if (most <= 0) return MainManager::UI().setHurryPrompt("Ins_20190829_013");
  mType = type;
  for (const auto& material : BuildResViewMgr::GetNeeds(trap->Material))
    most = int(std::min<std::int64_t>(most, material.NowNumber / material.NeedNumber));
  MainManager::LoadSprite().setImageSprite(*Img_toolInfoIcon, trap->Icon);
  Txt_toolInfoName->setText(LanguageManager::GetTextByKey(trap->Name));
  Tran_toolInfo.setActive(true);
  count_->SetRange(1, most);
  count_->SetValue(1);
  UIDataManager::SetButtonToGrey(*Btn_buildTool, ButtonType::yellow5, most > 0);
  showMaterials();
}

void Page_CityWall::showMaterials() {
  auto materials = BuildResViewMgr::GetNeeds(trapOf(mType)->Material);
  for (auto& each : materials) each.NeedNumber *= count_->value();
  mToolBuildCostList.show(int(materials.size()), [&](SolUpdateRes& row, int i) { row.SetUpdateRes(materials[std::size_t(i)]); });
}
