/*
 * Shows one band of bandits with its level, power and remaining time, and takes the player to its
 * camp. Init() stores the band in army_, which the button and locate() read later, so they act on
 * the band that was set last.
 */
#include "features/worldmap/SolBanditsInfo.h"

#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/tables/world.h"
#include "features/worldmap/WorldMapManager.h"
#include "features/worldmap/bandit_panels.h"
#include "stores/MapEventData.h"
#include "ui/OpenUIManager.h"
#include "ui/item_looks.h"

void SolBanditsInfo::OnLoadedUIObj() {
  // The button also looks grey during a fight, but this check is what stops the tap.
  setOnClick([this] { army_.IsFight ? void() : locate(); }, Btn_Open);
}

void SolBanditsInfo::Init(const CLS_BanditsArmyInfo& data) {
  army_ = data;
  const auto* row = ConfigUtil::mConfigMapEnemyDataData[data.ConfigId];
  if (!row) return;
  Img_BanditsIcon.show(row->Icon);
  Txt_Level.show(formatText("{0}  {1}", Util::StringFormat("BattleRobber_Level"), row->AffairsLevel));
  Txt_BanditsName.say(row->Name);
  Txt_Power.show(row->Battleforce);
  Txt_Time.say(data.IsFight ? "BattleRobber_LastTime" : "LangIns_0222_11");
  bandits::showFightTime(Txt_Info_Time, data);
  UIDataManager::SetButtonToGrey(*Btn_Open, ButtonType::yellow5, !data.IsFight);
  Txt_Open.say(data.IsFight ? "BattleRobber_button1" : "BattleRobber_button2");
}

void SolBanditsInfo::locate() const {
  auto& map = MainManager::WMap();
  MapEventData::Instance().mCurbanditsData = army_;
  MainManager::OpenUI().OpenCityUIAfterCloseAll();
  // Without a camp on the map, the view doesn't jump, but the selection is still refreshed.
  if (const auto camp = map.mBanditsList.get(army_.Uid)) map.JumpToCity(camp->worldPosition());
  map.RefreshSelect(true);
}
