/*
 * Fills the rows of the player's fighting generals and reserves, and brings reserves onto the
 * field. load() builds the reserve rows and listens to battle events that redraw them; update()
 * handles taps on the field and automatic placing. By hand, a tap on a reserve leads through
 * BackupWarriorClick() to pick(), which shows the landing area, and a tap inside that area leads
 * through tapField() to deploy(). CheckAuto() calls deploy() without pick(). mClickWarriorId and
 * mBirthRangeBox hold the current choice, and called_ remembers who was sent.
 */
#include "battle/screens/BattleGenerals.h"

#include <algorithm>
#include <glm/gtc/constants.hpp>

#include "app/DispatcherName.h"
#include "app/UTLog.h"
#include "app/prompt.h"
#include "app/random.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/SkillManager.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/world/space.h"

namespace {

constexpr std::size_t MAX_FIGHT_WARRIOR_NUM = 6;
constexpr int MAX_SHOW_BACKUP_WARRIOR_NUM = 2;
constexpr double checkTime = 2;  // automatic fighting: seconds between two attempts to place a reserve general on the field

bool touched() {
  return std::ranges::any_of(input().touches(), [](const Touch& touch) { return touch.phase == TouchPhase::Began; });
}

}  // namespace

void BattleGenerals::load() {
  screen.Tran_clickPos.setActive(false);
  // Tran_clickPos asks the player to tap the field. If he is the defender, moves this text to the lower edge of the screen, so
  // that it doesn't cover the area for his reserves.
  if (battle().GetSlefArmyData()->Camp == Battle::BattleCamp::CampYellow)
    screen.Tran_clickPos->changeRect([](Rect& rect) {
      rect.anchorMin = rect.anchorMax = rect.pivot = {0.5f, 0};
      rect.anchoredPosition = {0, 170};
    });
  for (int i = 0; i < MAX_SHOW_BACKUP_WARRIOR_NUM; ++i) {
    auto& item = Sol_WarriorItem_Left.make();
    item.SetBeginTime(i);
    screen.setOnClick([this, &item] { BackupWarriorClick(item); }, item.Img_WarriorHead_left);
    mLeftSol_WarriorList.emplace_back(item);
  }
  refreshFightList();
  refreshBackupList();

  for (const auto* event : {DispatcherName::UI_Battle_WarriorDead, DispatcherName::UI_Battle_ArmyMp_Event,
                            DispatcherName::UI_Battle_ArmyChange_Event})
    screen.listen(event, [this] { refreshFightList(); });
  screen.listen(DispatcherName::UI_Battle_Army_OnCreate, [this](const Ref<Formation>& army) {
    if (!army || !army->IsSelf()) return;
    refreshFightList();
    // The choice ends when the picked general has arrived, or when this arrival leaves no room for
    // him. endPick() redraws the reserves itself, hence the else.
    if (mClickWarriorId == army->ID || fieldIsFull(mClickWarriorId)) endPick();
    else refreshBackupList();
  });
  const auto notifyItem = [this](const char* event, void (*notify)(SolWarriorItemRight&)) {
    screen.listen(event, [this, notify](const Payload& id) {
      mRightSol_WarriorList.each([&](SolWarriorItemRight& item) {
        if (item.mWarriorId == id.get(std::int64_t(0))) notify(item);
      });
    });
  };
  notifyItem(DispatcherName::UI_Battle_WarriorDead_front, [](auto& item) { item.SetDeadEffect(true); });
  notifyItem(DispatcherName::Page_BattleUI_RunSkill, [](auto& item) { item.RunSkill(); });
}

void BattleGenerals::update() {
  // Tran_clickPos is active only while a reserve is picked, so other taps on the field do nothing.
  // In the tutorial, BackupSelectPosition() calls deploy() instead.
  if (touched() && !mIsGuide && screen.Tran_clickPos->active() && !input().overInterface()) tapField();
  if (!battle().gPvxCtr->Auto.IsAutoBattle()) return;
  checkDtime += engine().deltaTime();
  if (checkDtime < checkTime) return;
  // Drops the excess: a long frame that brings the sum to 5 seconds still causes one attempt, not
  // two.
  checkDtime = 0;
  CheckAuto();
}

void BattleGenerals::refreshFightList() {
  if (!BattleManager::Instance) return;
  const auto& fighting = battle().GetOwnFightingList();
  if (fighting.size() > MAX_FIGHT_WARRIOR_NUM) return UTLog::Log("上阵武将超过6个");
  mRightSol_WarriorList.show(fighting, [&](SolWarriorItemRight& item, const auto& entry) { item.RefreshData(*entry); });
}

void BattleGenerals::refreshBackupList() {
  const auto& reserves = battle().GetOwnVicegList();
  for (std::size_t i = 0; i < mLeftSol_WarriorList.size(); ++i) {
    auto& item = *mLeftSol_WarriorList[i];
    // Rows without a reserve are hidden, but the number below counts the whole list: with 5
    // reserves, two rows are visible and the text says 5.
    item.node().setActive(i < reserves.size());
    if (i >= reserves.size()) continue;
    item.RefreshData(*reserves[i]);
    item.SetSelect(reserves[i]->ID == mClickWarriorId);
  }
  screen.Txt_leftWarriorNumer.show(reserves.size());
}

// --- reserves

// Returns true if the field has no room for the general `reserve`. Also counts other reserves who were sent to the field, but
// haven't appeared there yet.
bool BattleGenerals::fieldIsFull(std::int64_t reserve) const {
  // Leaves out `reserve` himself, because the question is whether he still fits. With 5 generals
  // on the field and one other reserve in called_, 5 + 1 reaches 6 and the field is full. Ids stay
  // in called_ after the arrival, but count here only while the general is still in the reserve
  // list.
  const auto comes = [&](const auto* other) { return other->ID != reserve && called_.contains(other->ID); };
  const auto coming = std::ranges::count_if(battle().GetOwnVicegList(), comes);
  return battle().GetOwnFightingList().size() + std::size_t(coming) >= MAX_FIGHT_WARRIOR_NUM;
}

void BattleGenerals::BackupWarriorClick(SolWarriorItemLeft& item) {
  if (!BattleManager::Instance) return;
  if (fieldIsFull(item.mCurInfo->ID)) return prompt("LangIns_20190628_051");
  if (!item.mCanFight) return prompt("LangIns_20190701_006");
  // Allows one choice at a time: while general 7 is picked, a tap on general 8 only gives a
  // message, and a second tap on 7 cancels the choice.
  if (mClickWarriorId && mClickWarriorId != item.mCurInfo->ID) return prompt("Ins_20190829_010");
  if (mClickWarriorId) return endPick();
  pick(item);
}

void BattleGenerals::pick(SolWarriorItemLeft& item) {
  mBirthRangeBox = battle().TryShowFormationBirthRange();
  // Without a landing area there is nothing to tap, so the general isn't marked as picked.
  if (!mBirthRangeBox) return;
  screen.Tran_clickPos.setActive(true);
  item.SetSelect(true);
  mClickWarriorId = item.mCurInfo->ID;
}

void BattleGenerals::endPick() {
  mClickWarriorId = 0;
  screen.Tran_clickPos.setActive(false);
  battle().HideFormationBirthRange();
  refreshBackupList();
}

// Places a reserve general on the field. In battles between players, he appears there with a delay, but fieldIsFull() already
// counts him.
void BattleGenerals::deploy(std::int64_t id, glm::vec3 at) {
  // `id` must be passed by value: callers pass mClickWarriorId, which endPick() sets to 0 before
  // the general is created.
  endPick();
  called_.insert(id);
  battle().gPvxCtr->CreateGeneral(id, at);
}

void BattleGenerals::tapField() {
  const auto hit = world::space().touched(input().pointer());
  if (!hit) return;
  if (mBirthRangeBox && hit->node->isBelow(*mBirthRangeBox)) deploy(mClickWarriorId, hit->point);
  else prompt("Ins_20190829_011");
}

void BattleGenerals::CheckAuto() {
  const auto* area = BattleSceneConfig::Instance->commandAreaOf(battle().GetSlefArmyData()->Camp);
  if (!area) return;
  for (const auto& item : mLeftSol_WarriorList) {
    // The order of the tests matters: a hidden row has no current reserve, so its mCurInfo must
    // not be read.
    if (!item->node().activeSelf() || !item->mCanFight || fieldIsFull(item->mCurInfo->ID)) continue;
    constexpr float radius = 5;
    const float angle = Util::Random(0.f, glm::two_pi<float>());
    // Returns after one general, so the next one has to wait for another checkTime. The place lies
    // on a circle of radius 5 around the area's position, at the same height: angle 0 gives the
    // offset (5, 0, 0).
    return deploy(item->mCurInfo->ID, area->worldPosition() + radius * glm::vec3(std::cos(angle), 0, std::sin(angle)));
  }
}

// --- tutorial

void BattleGenerals::enrage() const {
  const auto& fighting = battle().GetOwnFightingList();
  if (!fighting.empty() && fighting.front()->formation) fighting.front()->formation->AddAgner(BattleData::gMaxAnger);
}

void BattleGenerals::UseSkill() const {
  const auto& fighting = battle().GetOwnFightingList();
  auto* skills = fighting.empty() ? nullptr : fighting.front()->soldierFormation.skillCtr.get();
  if (const auto* anger = skills ? skills->GetAngerSkillInfo() : nullptr) skills->UseSkill(anger->ID);
}

Node* BattleGenerals::firstFighter() const {
  Node* first = nullptr;
  mRightSol_WarriorList.each([&](SolWarriorItemRight& item) { first = first ? first : &item.node(); });
  return first;
}

Node* BattleGenerals::firstReserve() const {
  const auto& reserves = battle().GetOwnVicegList();
  return reserves.empty() || fieldIsFull(reserves.front()->ID) ? nullptr : &mLeftSol_WarriorList.front()->node();
}
