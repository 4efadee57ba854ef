// Lets the player drag generals between the front row, the reserve and the bag, which is the list of his other generals.
#include "app/prompt.h"
#include "battle/lineup/Page_PreBattle.h"
#include "data/tables/teams.h"
#include "engine/display.h"
#include "ui/EventTriggerListener.h"

namespace {

// Returns true if the player drags a general upwards, out of the list of generals. Dragging sideways scrolls the list instead.
bool pullsOutOfBag(const ui::PointerEvent& event) {
  // Both distances are measured from the point where the finger went down. A move of 40 sideways
  // and 6 up pulls the general out; 120 sideways and 6 up, or 40 sideways and 3 up, still scrolls.
  constexpr float MAX_DIS_S = 5, MAX_DIS_H = 100;
  const glm::vec2 way = event.position - event.pressPosition;
  return std::abs(way.x) <= MAX_DIS_H && way.y >= MAX_DIS_S;
}

}  // namespace

// Call this once, as a second call would append the slots again. The order of creation matters:
// RefreshWarriorActionList pairs slot i with entry i of mWarriorActionList.
void Page_PreBattle::InitActionPos() {
  for (int i = 0; i < PreBattleData::MAX_WARRIOR_NUM; ++i) {
    auto& slot = Sol_SoldiersArray.make(*Tran_Pos->child("StrikerPos" + std::to_string(i)));
    mSolWarriorActionList.push_back(slot);
    targets_.push_back(slot.Init(i));
    // The general is asked for at pick-up, not stored here, because each refresh can put another
    // one in the slot.
    makeDraggable(slot.occupant.node(), EWarriorAction::Action, [&slot] { return slot.occupant->general(); });
  }
  targets_.push_back(Tran_WarPar->getOrAdd<BoxCollider_WarriorBag>());
}

// Creates the slots for reserve generals, unless this type of team has none.
void Page_PreBattle::InitBackupItem() {
  const auto* kind = ConfigUtil::mConfigTeamData[int(PreBattleData::Instance().mTeamType)];
  // The smallest of the three limits wins, and a team type without a row gets no slots. Counting
  // the unlock rows keeps the lookup by index in RefreshWarriorBackupList within the table. With 4
  // rows and a Backup of 2, at most 2 slots are made.
  const auto positions = std::min({ConfigUtil::mConfigTeamNnlockedData.size(), std::size_t(PreBattleData::MAX_BACKUP_NUM),
                                   std::size_t(kind ? kind->Backup : 0)});
  Tran_BackupList.setActive(positions > 0);
  if (positions == 0) return;
  while (_preBattleItemList.size() < positions) {
    auto& row = Sol_PreBattleItem.make(*Tran_BackupWarriorPar);
    _preBattleItemList.push_back(row);
    makeDraggable(*row.Tran_Warrior, EWarriorAction::Backup, [&row] { return row.WarriorItem->mWarriorInfoData; });
  }
  targets_.push_back(Tran_BackupWarriorPar->getOrAdd<BoxCollider_Backup>());
}

// The drag ends first, so that a carried card is back in its slot before the slots are filled
// again.
void Page_PreBattle::RefreshAllList(bool byThePlayer) {
  resetDrag();
  RefreshWarriorActionList();
  RefreshWarriorBackupList();
  RefreshWarriorBagList();
  RefreshInfo(byThePlayer);
}

void Page_PreBattle::RefreshWarriorActionList() {
  for (std::size_t i = 0; i < mSolWarriorActionList.size(); ++i)
    mSolWarriorActionList[i]->show(PreBattleData::Instance().mWarriorActionList[i]);
}

void Page_PreBattle::RefreshWarriorBackupList() {
  const auto& backups = PreBattleData::Instance().mWarriorBackupList;
  // Slots beyond the end of the reserve list get null and appear free or locked.
  for (std::size_t i = 0; i < _preBattleItemList.size(); ++i)
    _preBattleItemList[i]->InitData(ConfigUtil::mConfigTeamNnlockedData.begin()[i], i < backups.size() ? backups[i] : nullptr);
}

// A negative `scrollTo` skips the scrolling.
void Page_PreBattle::RefreshWarriorBagList(int scrollTo) {
  const auto bag = PreBattleData::Instance().mWarriorBagList;
  mScrollWarriorBag.show(bag, [this](SolPreBattleWarriorItem& head, const auto& entry) {
    head.Init(entry, true);
    makeDraggable(head.node(), EWarriorAction::Bag, [&head] { return head.mWarriorInfoData; });
  });
  if (scrollTo >= 0 && !bag.empty()) mScrollWarriorBag->MoveIconToIndex(scrollTo, {}, 0, true);
}

// --- dragging -----------------------------------------------------------------------------------------------------------

void Page_PreBattle::makeDraggable(Node& source, EWarriorAction area, std::function<Warrior()> general) {
  // The bag passes its heads here whenever it fills them, so a known node must not get a second
  // set of listeners.
  if (!draggable_.insert(&source).second) return;
  auto& finger = EventTriggerListener::Get(source);
  finger.beginDrag.add(scope(), [this, &source](const ui::PointerEvent&) {
    resetDrag();  // ends the drag of another finger
    drag_.source = source;
  });
  finger.drag.add(scope(), [this, &source, area, general](const ui::PointerEvent& event) {
    // Ignores a finger whose drag was ended by another finger's.
    if (drag_.source.get() != &source) return;
    // In the bag nothing is carried until the finger has moved far enough upwards. Once a general
    // is carried, the direction no longer matters.
    if (!drag_.carried && (area != EWarriorAction::Bag || pullsOutOfBag(event))) pickUp(area, general());
    if (!drag_.carried) return;
    drag_.carried->setWorldPosition(display().toWorld(event.position));
    DropTarget::aim(targets_, event.position);
  });
  finger.endDrag.add(scope(), [this, &source](const ui::PointerEvent&) {
    if (drag_.source.get() == &source) drop();
  });
}

void Page_PreBattle::pickUp(EWarriorAction area, const Warrior& general) {
  PreBattleData::Instance().mCurAction = area;
  drag_.general = general;
  // Otherwise the list could scroll under the finger that carries the general.
  if (mScrollWarriorBag) mScrollWarriorBag->SetCanDrag(false);
  // A front-row card is moved itself, after its place has been saved. For the reserve and the bag
  // a temporary portrait is made, and the source stays where it is. resetDrag relies on the same
  // distinction.
  if (auto* card = drag_.source->get<SolSoldiersItem>()) {
    card->SaveParentAndPos();
    card->node().setParent(*Tran_SelcetWarriorPar);
    drag_.carried = drag_.source;
    return;
  }
  auto& head = Sol_PreBattleWarriorItem.make(*Tran_SelcetWarriorPar);
  head.Init(general, false);
  head.node().setScale(glm::vec3(area == EWarriorAction::Bag ? 1.2f : 1.1f));
  drag_.carried = head.node();
}

void Page_PreBattle::drop() {
  auto& data = PreBattleData::Instance();
  // These values are read before resetDrag, which sets mCurAction to None and empties `drag_`.
  const auto target = data.mCurBoxObj;
  const auto from = data.mCurAction;
  const auto general = drag_.general;
  resetDrag();
  if (!target || !general) return;

  // Taken before the move, while the bag still has its old order, so that the list can scroll back
  // to this place.
  const int beforeHim = data.GetIndex(general, true);
  // A text from move() means that the move was refused; the lists then stay as they are.
  if (const auto refusal = data.move(general, target->area, target->slot); !refusal.empty()) return prompt(refusal);
  RefreshWarriorActionList();
  RefreshWarriorBackupList();
  // The bag is rebuilt only if the general came from it or went into it. A move between front row
  // and reserve leaves its scroll position alone.
  if (from == EWarriorAction::Bag) RefreshWarriorBagList(beforeHim);
  else if (target->area == EWarriorAction::Bag) RefreshWarriorBagList(data.GetIndex(general, false));
  RefreshInfo(true);
}

// Works without a drag in progress too, so callers needn't check first.
void Page_PreBattle::resetDrag() {
  PreBattleData::Instance().mCurAction = EWarriorAction::None;
  DropTarget::leave();
  if (mScrollWarriorBag) mScrollWarriorBag->SetCanDrag(true);
  // The front-row card returns to its slot, while a temporary portrait is destroyed.
  if (auto* card = drag_.carried ? drag_.carried->get<SolSoldiersItem>() : nullptr) card->ResetParentAndPos();
  else if (drag_.carried) drag_.carried->destroy();
  drag_ = {};
}
