#include "battle/screens/ArmyBars.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/vector_relational.hpp>

#include "app/DispatcherName.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "engine/display.h"
#include "engine/engine.h"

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
  Txt_wallHP.show(fmt::format("{}/{}", camp->mCurrentHP, camp->mMaxHp));
}

// Below the clock, and not at all where the camp is out of sight.
void SolWallHpItem::onLateUpdate() {
  constexpr float header = 104;
  if (!anchor_) return;
  BattleData::UpdateHpItem(node(), anchor_->worldPosition());
  const auto half = node().parent()->size() / 2.f;
  auto at = node().position();
  Background.setActive(std::abs(at.x) < half.x && std::abs(at.y) < half.y);
  at.y = std::min(at.y, half.y - header);
  node().setPosition(at);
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
  return *bars_.emplace_back(Sol_SoldierHpItem.make(*screen.Tran_SoldierHpItems));
}

// Where armies meet, their bars would lie on each other: the nearest one keeps its place, and the others make room above it.
// Names only show beside a crowd, which they would hide.
void ArmyBars::place() {
  constexpr glm::vec2 bar{112, 18}, withName{116, 36};
  constexpr float pace = 8, clock = 76;
  const float edge = display().size().y / 2;
  std::vector<SolSoldierHpItem*> shown;
  for (const auto& each : bars_)
    if (each->node().activeSelf() && each->overArmy()) shown.push_back(each.get());
  const auto at = [](const SolSoldierHpItem* each) { return glm::vec2(each->node().position()); };
  std::ranges::sort(shown, {}, [&](const auto* each) { return at(each).y; });

  std::vector<glm::vec2> taken;
  for (auto* each : shown) {
    const auto own = at(each);
    const auto lies = [](glm::vec2 one, glm::vec2 other, glm::vec2 room) {
      return glm::all(glm::lessThan(glm::abs(one - other), room));
    };
    each->showName(std::ranges::count_if(shown, [&](const auto* other) { return lies(own, at(other), withName); }) == 1);
    auto free = own;
    if (own.y < edge) free.y = std::min(own.y, edge - clock);  // who has come into sight is named below the clock
    for (const auto& other : taken)                            // from below
      if (lies(free, other, bar)) free.y = other.y + bar.y;
    taken.insert(std::ranges::upper_bound(taken, free.y, {}, &glm::vec2::y), free);
    each->lift = std::lerp(each->lift, free.y - own.y, std::min(float(engine().deltaTime()) * pace, 1.f));
  }
  for (auto* each : shown) each->node().setPosition(each->node().position() + glm::vec3(0, each->lift, 0));
}

void ArmyBars::OnArmyCreated(Formation& army) {
  auto& bar = getSoldierHpItem();
  bar.setHpItem(army);
  bar.node().setActive(true);
  army.mSoldierHpItem = bar;
  auto& battle = *BattleManager::Instance;
  if (battle.IsBattleIng()) battle.gPvxCtr->GoIdle(army);
}
