#pragma once
// Slots for generals that are used up to improve another general, and the list from which the player selects these generals.
#include "layouts/MaterialChoice.h"
#include "layouts/SolAdvancedConditionItem.h"
#include "stores/WarriorData.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"
#include "ui/SolTrivaldWarriorStars.h"

class SolAdvancedConditionItem : public layout::SolAdvancedConditionItem<> {  // slot for a general that will be used up
public:
  void SetData(const CLS_WarriorInfo* general, std::function<void()> clicked);  // null: empty slot

private:
  RowAction<> clicked_{this};
};

// Row in the list of generals that can be used up.
class SolAdvancedMateralSelection : public layout::SolAdvancedMateralSelection<> {
public:
  void SetData(const CLS_WarriorInfo& general, bool marked, std::function<void()> clicked);

private:
  StarRow stars_{this, "Tran_StarArea"};
  RowAction<> clicked_{this};
};

class MaterialChoice {
public:
  struct Setup {
    std::string group;                  // path of the node that contains the controls
    const char *act, *confirm, *close;  // names of buttons; `confirm` and `close` belong to the list of generals
    const char* nobody;                 // text key; shown if the list of generals is empty
    WarriorList WarriorData::* marked;  // stores the generals that the player has marked
  };
  MaterialChoice(UIBase& screen, const Setup& setup);

  // Sets up the buttons. `act` uses up the generals in the slots; its button is grey while a slot is empty.
  void load(std::function<void()> act);
  // Shows `needed` slots. If their number has changed, clears the selection.
  void show(int needed, WarriorList candidates);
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
  WarriorList candidates_, placed_;  // placed_: the generals in the slots; null: empty slot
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
