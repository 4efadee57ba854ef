/*
 * Moves a single reused portrait between a list and this slot. SetUpWarrior registers the general
 * with AddNoShowWarData and brings the portrait in; takeOut empties the slot and sends it back.
 * The registration ends only when the portrait has landed, when the slot is filled anew or when it
 * is released, and returning_ carries the id until then.
 */
#include "features/unopened/generals/SolUpWarriorItem.h"

#include <utility>

#include "app/MessageDispatcher.h"
#include "data/warrior_lists.h"
#include "engine/tween.h"
#include "ui/UIManager.h"

void SolUpWarriorItem::OnLoadedUIObj() {
  setOnClick([this] { takeOut(); }, Btn_Symbol);
}

void SolUpWarriorItem::SetUpWarrior(const Warrior& heroData, glm::vec3 initialPos, UIBase& screen, bool bMove, int dataIndex,
                                    Ref<Node> tranPos, int index) {
  returnToPack();  // if the previous general's portrait is still moving back to the list, puts him back now
  _heroData = heroData;
  TempTranPos = tranPos;
  if (index != -1) Index = index;
  if (HeroItem) {
    // Stops a flight still under way, whose end could otherwise hide the portrait that now serves
    // the new general.
    tween::kill(HeroItem->node());
    HeroItem->node().setActive(bool(heroData));
  }
  if (!heroData) return;

  UIDataManager::AddNoShowWarData(heroData);
  if (!HeroItem) HeroItem = MainManager::UI().createUI<Com_BustHeadIcon>(screen, node());
  DataIndex = dataIndex;
  HeroItem->SetBustHeadIcon(*heroData);
  // A flight cut short leaves the portrait under MovePar, so it is taken back first. The position
  // follows the parent change so that the change can't shift it.
  HeroItem->node().setParent(node());
  HeroItem->node().setWorldPosition(initialPos);
  if (bMove) fly(node().worldPosition(), [this] { Tran_Symbol.setActive(false); });
}

void SolUpWarriorItem::takeOut() {
  if (!HeroItem || !_heroData) return;
  // Empties the slot at once, so HavePrepare turns false and a second tap stops at the check
  // above, while the id survives for the landing.
  returning_ = std::exchange(_heroData, nullptr)->Id;
  DataIndex = -1;
  Tran_Symbol.setActive(true);
  fly((TempTranPos ? *TempTranPos : node()).worldPosition(), [this] {
    HeroItem->node().setActive(false);
    returnToPack();
  });
  MessageDispatcher::SendMessage("UI_StartWar_Down", HeroItem);
}

void SolUpWarriorItem::fly(glm::vec3 to, std::function<void()> arrived) {
  Node& portrait = HeroItem->node();
  tween::kill(portrait);
  if (MovePar) portrait.setParent(*MovePar);
  tween::move(scope(), portrait, to, 0.3).onDone([this, arrived = std::move(arrived)] {
    HeroItem->node().setParent(node());
    arrived();
  });
}

void SolUpWarriorItem::returnToPack() {
  // The id is zeroed as it is read, so the calls on landing and on release can't remove it twice.
  if (returning_) UIDataManager::DeleteNoShowWarData(std::exchange(returning_, 0));
}
