#include "features/buildings/Page_GovernmentHouse.h"

#include <cmath>

#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UIDataManager.h"
#include "data/tables/buildings.h"
#include "data/tables/items.h"
#include "data/tables/countries.h"
#include "engine/format.h"
#include "engine/script/hook.h"
#include "features/worldmap/WorldMapManager.h"
#include "handlers/City.h"
#include "resources/LoadSpriteManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

static const Screen<Page_GovernmentHouse> screen;

namespace {

constexpr int innerCity = 1;

int city() { return WorldMapManager::Instance().CurClickid; }

}  // namespace

void SolTechnologyLevelDes::SetDate(const ConfigCityBuff& buff, bool present) {
  const auto* color = present ? "FBD69B" : "FFFFFF";
  Txt_SolLv->setText(fmt::format("<color=#{}>Lv.{}</color>", color, buff.Level));
  Txt_SolDes->setText(fmt::format("<color=#{}>{}</color>", color, LanguageManager::GetTextByKey(buff.Desc)));
}

void Page_GovernmentHouse::OnLoadedUIObj() {
  setOnClick([] { GameMsgHandler::Send_C2G_WallRepair(city(), innerCity); }, Btn_xiubu);
  listen(DispatcherName::UI_Page_GovernmentHouse_WallInfo, [this](const Payload& data) {
    if (const auto* answer = data.get<G2C_Wall_Info>()) SetGovernmentHouseData(answer->WallInfo);
  });
  listen(DispatcherName::UI_WallRepair, [this](const Payload& data) {
    if (const auto* answer = data.get<G2C_Wall_Repair>()) SetGovernmentHouseData(answer->WallInfo);
  });
  CityBuildingPage::OnLoadedUIObj();
}

void Page_GovernmentHouse::open(std::string_view tab) {
  Tran_innercity.setActive(tab == "innercity");
  if (tab != "innercity") return;
  showBuffs();
  GameMsgHandler::Send_C2G_Wall_Info(city());
}

void Page_GovernmentHouse::SetGovernmentHouseData(const CLS_WallInfo& wall) {
  HOTFIX(this, wall);
  const auto* inner = wall.DictCampWall.find(innerCity);
  if (!inner) return;
  const auto& hp = inner->WallHp;
  Sld_innercitysld->setRange(0, float(hp.Limit));
  Sld_innercitysld->setValue(float(hp.Value));
  Txt_innercitysldtxt->setText(fmt::format("{}/{}", hp.Value, hp.Limit));

  std::vector<BuildUpdateResInfo> needs;
  for (const auto& [key, need] : inner->DictNeedInfo)
    if (const auto* item = ConfigUtil::mConfigItemData[need.Id]) needs.push_back({item->Icon, item->Name, need.CountNeed, need.Count});
  _usepropslist.show(int(needs.size()), [&](SolUpdateRes& row, int i) { row.SetUpdateRes(needs[std::size_t(i)]); });

  const auto burns = [this](bool burning) {
    Img_burning.setActive(burning);
    Txt_ranstime.setActive(burning);
    UIDataManager::SetButtonToGrey(*Btn_xiubu, ButtonType::yellow5, !burning);
  };
  const auto left = std::max(std::floor(inner->TsCooldownRepair.TotalSeconds()), 0.0);
  burns(left > 0);
  if (!_burningtime) {
    _burningtime = MainManager::UI().createUI<Com_Time>("Com_Time", *this, &Txt_ranstime.node());
    _burningtime->SetOuterText(*Txt_ranstime);
    _burningtime->SetPrefixString("CityWall_Burning");
  }
  _burningtime->SetTime(left, {.rFunc = [burns] { burns(false); }});
}

// Ten levels for each kind of city.
void Page_GovernmentHouse::showBuffs() {
  HOTFIX(this);
  const auto* config = ConfigUtil::mConfigCityData[city()];
  const auto* office = building();
  const int first = config ? parseInt(config->CityBuffId).value_or(0) : 0, present = office ? office->Level : 0;
  std::vector<const ConfigCityBuff*> buffs;
  for (int i = 0; i < 10; ++i)
    if (const auto* buff = ConfigUtil::mConfigCityBuffData.find(first + i)) buffs.push_back(buff);
  TechLvDesItem.show(int(buffs.size()), [&](SolTechnologyLevelDes& row, int i) { row.SetDate(*buffs[std::size_t(i)], buffs[std::size_t(i)]->Level == present); });
  const auto now = std::ranges::find(buffs, present, &ConfigCityBuff::Level);
  const auto* shown = now != buffs.end() ? *now : buffs.empty() ? nullptr : buffs.back();  // the last holds for higher levels, too
  if (!shown) return;
  MainManager::LoadSprite().setImageSprite(*Img_Science, shown->Icon);
  Txt_TechnologyName->setText(fmt::format("{} ({}/{})", LanguageManager::GetTextByKey(shown->Name), present, config->BuildLimit));
  Txt_TechnologyDes->setText(LanguageManager::GetTextByKey(shown->Desc));
}
