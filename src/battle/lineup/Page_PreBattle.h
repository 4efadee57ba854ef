#pragma once
// Line-up screen: the player arranges his generals for a battle, for a march, or as his defence. Each type of team (ETeamType)
// has its own line-up. OpenUIManager::OpenPreBattle opens this screen.
#include "battle/lineup/SolPreBattleItem.h"
#include "battle/lineup/SolSoldiersArray.h"
#include "battle/lineup/SolSoldiersProgress.h"
#include "engine/ui/alpha_group.h"
#include "layouts/Page_PreBattle.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class Page_PreBattle : public layout::Page_PreBattle<> {
public:
  static std::string OmitMillion(int number);

protected:
  void OnLoadedUIObj() override;

private:
  Control<ui::AlphaGroup> Tran_FloatCombatPower{this, "Tran_FloatCombatPower"};
  Text Txt_FloatCombatPower{this, "Tran_FloatCombatPower/Txt_FloatCombatPower"};

  // --- panel and buttons
  Rows<SolSoldiersProgress> mSoliderPro{Sol_SoldiersProgress};
  int lastCombatPower = 0;
  Scope floating_;

  void RefreshInfo(bool byThePlayer);
  void RefreshHPItem();
  void OnCombatPowerChanged(int change);
  void fight();
  void resupply();
  PreBattleData::LineUpMap SaveArmy();
  void SendGoBattle();
  void GoBattle();
  void close();
  void leave();

  // --- editing
  ScrollList<SolPreBattleWarriorItem> mScrollWarriorBag{
      *this,
      Tran_WarPar,
      Sol_PreBattleWarriorItem,
      {.scrolltype = Com_ScrollComponent::ScrollType::horizontal, .cellsize = glm::vec2(126, 148), .childOnTouch = true}};
  std::vector<Ref<SolSoldiersArray>> mSolWarriorActionList;
  std::vector<Ref<SolPreBattleItem>> _preBattleItemList;
  std::vector<Ref<DropTarget>> targets_;
  std::set<const Node*> draggable_;

  struct Drag {
    Ref<Node> source, carried;  // `carried` is null while the drag only scrolls the list of generals
    Warrior general;
  } drag_;

  void InitActionPos();
  void InitBackupItem();
  void RefreshAllList(bool byThePlayer);
  void RefreshWarriorActionList();
  void RefreshWarriorBackupList();
  void RefreshWarriorBagList(int scrollTo = -1);

  void makeDraggable(Node& source, EWarriorAction area, std::function<Warrior()> general);
  void pickUp(EWarriorAction area, const Warrior& general);
  void drop();
  void resetDrag();
};
