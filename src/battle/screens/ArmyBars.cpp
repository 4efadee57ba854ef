#include "battle/screens/ArmyBars.h"

#include <algorithm>

#include "app/DispatcherName.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"

using Battle::BattleCamp;

// --- a camp's

const CitadelData* SolWallHpItem::mCitadel() const {
  return BattleManager::Instance ? BattleManager::Instance->GetCitadelDataByCamp(camp_) : nullptr;
}

void SolWallHpItem::SetHpItem(BattleCamp camp) {
  camp_ = camp;
  const auto& layout = *BattleSceneConfig::Instance;
  anchor_ = layout.node().findDeep(camp == BattleCamp::CampYellow ? "enemyHpPoint" : "heroHpPoint");
  if (!anchor_) anchor_ = layout.camp(camp);
  node().setActive(mCitadel() && anchor_);
  UpdateInfo();
}

void SolWallHpItem::UpdateInfo() const {
  const auto* camp = mCitadel();
  if (!camp) return;
  Img_Fill_hp->setFill(camp->mHpPercent());
  Txt_wallHP->setText(fmt::format("{}/{}", camp->mCurrentHP, camp->mMaxHp));
}

void SolWallHpItem::onLateUpdate() {
  if (anchor_) BattleData::UpdateHpItem(node(), anchor_->worldPosition());
}

// --- all of them

void ArmyBars::load() {
  for (auto& item : wallItems) {
    item = Sol_WallHpItem.make();
    item->node().setActive(false);
  }
  screen.listen(DispatcherName::UI_Battle_Army_OnCreate, [this](const Ref<Formation>& army) {
    if (army) OnArmyCreated(*army);
  });
  screen.listen(DispatcherName::UI_Battle_ArmyHp_Event,
                [this](const CampHpChange& change) { wallItems[change.camp != BattleCamp::CampBlue]->UpdateInfo(); });
  screen.listen(DispatcherName::UI_Battle_UpDataWarriorBuff_Event, [](const Ref<Formation>& army) {
    if (army && army->mSoldierHpItem) army->mSoldierHpItem->UpdataBuff(*army);
  });
}

void ArmyBars::SetWallInfo() {
  for (const auto camp : {BattleCamp::CampBlue, BattleCamp::CampYellow}) wallItems[std::size_t(camp)]->SetHpItem(camp);
}

SolSoldierHpItem& ArmyBars::getSoldierHpItem() {
  const auto free = std::ranges::find_if(bars_, [](const auto& bar) { return bar->mCanUse; });
  if (free != bars_.end()) return **free;
  return *bars_.emplace_back(Sol_SoldierHpItem.make(*Tran_SoldierHpItems));
}

void ArmyBars::OnArmyCreated(Formation& army) {
  auto& bar = getSoldierHpItem();
  bar.setHpItem(army);
  bar.node().setActive(true);
  army.mSoldierHpItem = bar;
  auto& battle = *BattleManager::Instance;
  if (battle.IsBattleIng()) battle.gPvxCtr->GoIdle(army);
}
