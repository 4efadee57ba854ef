#pragma once
// The line-up for one team type: the player arranges it, then goes to battle or saves it as his defence.
// Opened by OpenUIManager::OpenPreBattle.
#include "battle/lineup/SolPreBattleItem.h"
#include "battle/lineup/SolSoldiersArray.h"
#include "battle/lineup/SolSoldiersProgress.h"
#include "engine/ui/alpha_group.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class Page_PreBattle : public UIBase {
public:
  static std::string OmitMillion(int number);

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_title{this, "Tran_title"};
  RowTemplate<SolPreBattleWarriorItem> Sol_PreBattleWarriorItem{this, "Sol_PreBattleWarriorItem"};
  RowTemplate<SolPreBattleItem> Sol_PreBattleItem{this, "Sol_PreBattleItem"};
  RowTemplate<SolSoldiersArray> Sol_SoldiersArray{this, "middle/Sol_SoldiersArray"};
  Tran Tran_Pos{this, "middle/SoldierArray/Tran_Pos"};
  Text Txt_Striker{this, "middle/SoldierArray/Tran_Striker/Txt_Striker"};

  Image Img_forcesAttribute{this, "left/Img_forcesAttribute"};
  Text Txt_ForcesFightingNum{this, "left/Img_forcesAttribute/ForcesFightingIcon/Txt_ForcesFightingNum"};
  Text Txt_ForcesNum{this, "left/Img_forcesAttribute/ForcesNum/Txt_ForcesNum"};
  Tran Tran_TimeAndCapacity{this, "left/Img_forcesAttribute/Tran_TimeAndCapacity"};
  Text Txt_TimeNum{this, "left/Img_forcesAttribute/Tran_TimeAndCapacity/Img_Time/Txt_TimeNum"};
  Text Txt_CapacityNum{this, "left/Img_forcesAttribute/Tran_TimeAndCapacity/Img_Capacity/Txt_CapacityNum"};
  Tran Tran_BackupList{this, "left/Tran_BackupList"};
  Text Txt_ReinforcementsNum{this, "left/Tran_BackupList/Tran_Reinforcements/Txt_ReinforcementsNum"};
  Tran Tran_BackupWarriorPar{this, "left/Tran_BackupList/Tran_BackupWarriorPar"};

  Button Btn_OneKeyArray{this, "right/gobj/Btn_OneKeyArray"}, Btn_OneKeyDown{this, "right/gobj/Btn_OneKeyDown"};
  Tran Tran_HpObj{this, "right/Tran_HpObj"};
  RowTemplate<SolSoldiersProgress> Sol_SoldiersProgress{this, "right/Tran_HpObj/Image4/Tran_SoldierPro/Sol_SoldiersProgress"};
  Button Btn_OneKeyRecruit{this, "right/Tran_HpObj/Btn_OneKeyRecruit"};

  Button Btn_Fighting{this, "down/Btn_Fighting"}, Btn_Sure{this, "down/Btn_Sure"};
  Tran Tran_WarPar{this, "down/Tran_WarPar"}, Tran_SelcetWarriorPar{this, "Tran_SelcetWarriorPar"};
  Control<ui::AlphaGroup> Tran_FloatCombatPower{this, "Tran_FloatCombatPower"};
  Text Txt_FloatCombatPower{this, "Tran_FloatCombatPower/Txt_FloatCombatPower"};

  // --- the panel and the buttons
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
    Ref<Node> source, carried;  // nothing is carried while the finger only scrolls the bag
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
