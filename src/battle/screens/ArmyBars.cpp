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

static constexpr float header = 104;  // height of the names and the clock at the top of the screen

// --- bar of a camp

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

// Moves the HP bar over its camp, but not over the clock at the top of the screen. Hides the bar while the camp is out of sight.
bool SolWallHpItem::place() {
  if (!anchor_ || !node().activeSelf()) return false;
  BattleData::UpdateHpItem(node(), anchor_->worldPosition());
  const auto half = node().parent()->size() / 2.f;
  auto at = node().position();
  const bool seen = std::abs(at.x) < half.x && std::abs(at.y) < half.y;
  Background.setActive(seen);
  at.y = std::min(at.y, half.y - header);
  node().setPosition(at);
  return seen;
}

// --- all bars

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
  for (const auto& tower : BattleManager::Instance->gCitadels.towers)
    if (tower) towers_.emplace_back(Sol_TowerHpItem.make())->show(*tower);
}

SolSoldierHpItem& ArmyBars::getSoldierHpItem() {
  const auto free = std::ranges::find_if(bars_, [](const auto& bar) { return bar->mCanUse; });
  if (free != bars_.end()) return **free;
  return *bars_.emplace_back(Sol_SoldierHpItem.make(*screen.Tran_SoldierHpItems));
}

// Moves the HP bars of camps and towers over their buildings, and returns the areas of these bars. A tower's bar is moved down if
// it would cover a camp's bar, and hidden while the top of the tower is above the screen or behind its header.
std::vector<ArmyBars::Taken> ArmyBars::placeBuildings() {
  constexpr glm::vec2 besideCamp{168, 24}, besideTower{124, 20};  // minimum distances from a building's bar to an army's bar
  constexpr glm::vec2 ofTower{180, 20};                           // minimum distance between the bars of a tower and a camp
  std::vector<Taken> taken;
  for (const auto& camp : wallItems)
    if (camp->place()) taken.push_back({camp->node().position(), besideCamp});
  const auto camps = taken;
  for (const auto& tower : towers_) {
    const bool isStanding = tower->place();
    glm::vec2 at = tower->node().position();
    const bool isShown = isStanding && at.y <= display().size().y / 2 - header;
    tower->node().setActive(isShown);
    if (!isShown) continue;
    for (const auto& camp : camps)
      if (std::abs(at.x - camp.at.x) < ofTower.x && std::abs(at.y - camp.at.y) < ofTower.y) at.y = camp.at.y - ofTower.y;
    tower->node().setPosition({at, 0});
    taken.push_back({at, besideTower});
  }
  std::ranges::sort(taken, {}, [](const Taken& each) { return each.at.y; });
  return taken;
}

// Moves HP bars up if they would overlap bars below them, and down if a building's bar would cover the army's name. Hides the
// name of an army while other armies are near.
void ArmyBars::place() {
  constexpr glm::vec2 bar{112, 18}, withName{116, 36};
  constexpr float pace = 8, clock = 76, name = 15;
  const float edge = display().size().y / 2;
  std::vector<SolSoldierHpItem*> shown;
  for (const auto& each : bars_)
    if (each->node().activeSelf() && each->place()) shown.push_back(each.get());
  const auto at = [](const SolSoldierHpItem* each) { return glm::vec2(each->node().position()); };
  std::ranges::sort(shown, {}, [&](const auto* each) { return at(each).y; });

  const auto buildings = placeBuildings();
  auto taken = buildings;
  for (auto* each : shown) {
    const auto own = at(each);
    const auto lies = [](glm::vec2 one, glm::vec2 other, glm::vec2 room) {
      return glm::all(glm::lessThan(glm::abs(one - other), room));
    };
    each->showName(std::ranges::count_if(shown, [&](const auto* other) { return lies(own, at(other), withName); }) == 1);
    auto free = own;
    if (own.y < edge) free.y = std::min(own.y, edge - clock);  // keeps bars at the upper edge below the clock
    for (const auto& other : buildings)
      if (lies(free + glm::vec2(0, name), other.at, other.room) && !lies(free, other.at, other.room))
        free.y = other.at.y - other.room.y - name;
    for (const auto& other : taken)  // from bottom to top
      if (lies(free, other.at, other.room)) free.y = other.at.y + other.room.y;
    taken.insert(std::ranges::upper_bound(taken, free.y, {}, [](const Taken& other) { return other.at.y; }), {free, bar});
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
