#pragma once
// Generals who are used up for another one: as many places as it takes. An empty place opens the list of those who may go;
// who is marked there takes a place once the player confirms.
#include "layouts/MaterialChoice.h"
#include "layouts/SolAdvancedConditionItem.h"
#include "stores/WarriorData.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolAdvancedConditionItem : public layout::SolAdvancedConditionItem<> {  // a place
public:
  void SetData(const CLS_WarriorInfo* general, std::function<void()> clicked);  // none: still empty

private:
  RowAction<> clicked_;

  void OnLoadedUIObj() override;
};

class SolAdvancedMateralSelection : public layout::SolAdvancedMateralSelection<> {  // who may go
public:
  void SetData(const CLS_WarriorInfo& general, bool marked, std::function<void()> clicked);

private:
  StarRow stars_{this, "Tran_StarArea"};
  RowAction<> clicked_;

  void OnLoadedUIObj() override;
};

class MaterialChoice {
public:
  struct Setup {
    std::string group;                  // where its controls lie
    const char *act, *confirm, *close;  // buttons: the one that uses them up, and those of the list
    const char* nobody;                 // what to look for, where the list is empty
    WarriorList WarriorData::* marked;  // where the marks are kept until the server has taken the generals
  };
  MaterialChoice(UIBase& screen, const Setup& setup);

  void load(std::function<void()> act);           // which is offered once every place is taken
  void show(int needed, WarriorList candidates);  // who has been chosen and may still go stays chosen
  void clear();
  std::vector<std::int64_t> ids() const;
  bool anyBound() const;

private:
  UIBase& screen_;
  RowTemplate<SolAdvancedConditionItem> Sol_AdvancedConditionItem;
  Tran Tran_Choose, Tran_ChooseArea;
  Text Txt_Nobody;
  RowTemplate<SolAdvancedMateralSelection> Sol_AdvancedMateralSelection;
  Button act_, confirm_, close_;

  const char* nobody_;
  WarriorList WarriorData::* marked_;
  WarriorList candidates_, placed_;  // an empty place holds none
  Rows<SolAdvancedConditionItem> places_{Sol_AdvancedConditionItem};
  ScrollList<SolAdvancedMateralSelection> list_{screen_, Tran_ChooseArea, Sol_AdvancedMateralSelection};

  WarriorList& marked() const { return WarriorData::Instance().*marked_; }
  bool unmark(std::int64_t id);
  void fill();
  void fillList();
  void clickPlace(std::size_t index);
  void clickCandidate(const Warrior& general);
  void confirm();
};
