#pragma once
// Generals who are used up for another one: as many places as it takes, to be filled from a list of those who may go.
#include "data/warrior_lists.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/WarriorData.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolAdvancedConditionItem : public UIBase {  // a place
public:
  void SetData(const CLS_WarriorInfo* general, std::function<void()> clicked);  // none: still empty

private:
  Image Img_Slot{this, "Img_Slot"};
  Tran Tran_noclick{this, "Tran_noclick"};
  Image Tran_click{this, "Tran_click"}, Img_AdvancedIcon{this, "Tran_click/Img_AdvancedIcon"}, Img_Bound{this, "Tran_click/Img_Bound"};
  std::function<void()> clicked_;

  void OnLoadedUIObj() override;
};

class SolAdvancedMateralSelection : public UIBase {  // who may go
public:
  void SetData(const CLS_WarriorInfo& general, bool marked, std::function<void()> clicked);

private:
  Image Img_Row{this, "Img_Row"};
  Image Img_generaliconQ{this, "Img_generaliconQ"}, Img_generalicon{this, "Img_generaliconQ/Img_generalicon"};
  Text Txt_generalname{this, "Txt_generalname"}, Txt_generallevel{this, "Txt_generallevel"};
  RowTemplate<SolTrivaldWarriorStars> Sol_star{this, "Tran_StarArea/Sol_star"};
  Image Img_mask{this, "Img_mask"}, Img_Bound{this, "Img_Bound"}, Img_InArmy{this, "Img_InArmy"}, Img_InDefend{this, "Img_InDefend"};

  Rows<SolTrivaldWarriorStars> stars_{Sol_star};
  std::function<void()> clicked_;

  void OnLoadedUIObj() override;
};

class MaterialChoice {
public:
  // `group`: where its controls lie. `chosen`: where the choice is kept until the server has taken them.
  MaterialChoice(UIBase& screen, const std::string& group, WarriorList WarriorData::*chosen);

  void load(std::function<void()> changed);
  void show(int needed, WarriorList candidates);  // who has been chosen and may still go stays chosen
  void clear() { chosen().clear(); }
  bool complete() const { return needed_ > 0 && int(chosen().size()) == needed_; }
  std::vector<std::int64_t> ids() const;
  bool anyBound() const;

private:
  WarriorList& chosen() const { return WarriorData::Instance().*chosen_; }
  void fill();
  void click(const Warrior& general);

  Tran Tran_ConditionArea;
  RowTemplate<SolAdvancedConditionItem> Sol_AdvancedConditionItem;
  Tran Tran_Choose, Tran_ChooseArea;
  Text Txt_Nobody;
  RowTemplate<SolAdvancedMateralSelection> Sol_AdvancedMateralSelection;
  Button Btn_Confirm;

  WarriorList WarriorData::*chosen_;
  Rows<SolAdvancedConditionItem> places_;
  ScrollList<SolAdvancedMateralSelection> list_;
  WarriorList candidates_;
  int needed_ = 0;
  std::function<void()> changed_;
  UIBase& screen_;
};
