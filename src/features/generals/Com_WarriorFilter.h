#pragma once
// Filters a list of generals by troop type, country and stars. Each of the three filters has a button that opens a list of
// choices.
#include <vector>

#include "engine/tween.h"
#include "layouts/Com_WarriorFilter.h"
#include "stores/WarriorData.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"

class SolSortOptionr : public layout::SolSortOptionr<> {  // a choice in a filter's list
public:
  void SetScreening(std::string_view name, std::function<void()> chosen);

private:
  RowAction<> chosen_{this, Btn_SortOptionr};
};

class Com_WarriorFilter : public layout::Com_WarriorFilter<> {
public:
  // Resets the choices in `filter`. The filter must outlive this object.
  void load(WarriorFilter& filter, std::function<void()> changed);

private:
  struct Screening {
    Screening(UIBase* owner, const std::string& name, int WarriorFilter::* choice, const char* title,
              std::vector<const char*> names);

    Button button;
    Text caption;
    Image triangle;
    int WarriorFilter::* choice;
    const char* title;               // text key of the button's caption while this filter isn't used
    std::vector<const char*> names;  // text keys of the choices 1, 2, 3 and so on; choice 0 turns the filter off
  };
  Screening troopType_{this,
                       "Professional",
                       &WarriorFilter::professionalKeyChoose,
                       "LangWarrior_04",
                       {"LangWarrior_07", "LangWarrior_08", "LangWarrior_09", "LangWarrior_10"}};
  Screening country_{this,
                     "Camp",
                     &WarriorFilter::forcesKeyChoose,
                     "LangWarrior_05",
                     {"LangWarrior_11", "LangWarrior_12", "LangWarrior_13", "LangWarrior_14"}};
  Screening stars_{this,
                   "StarNum",
                   &WarriorFilter::starKeyChoose,
                   "LangWarrior_06",
                   {"LangWarrior_15", "LangWarrior_16", "LangWarrior_17", "LangWarrior_18", "LangWarrior_19", "LangWarrior_20"}};
  Tran SortOptionMask{this, "SortOptionMask"};

  Rows<SolSortOptionr> sortOptionrList{Sol_SortOptionr};
  WarriorFilter* filter_ = nullptr;
  std::function<void()> changed_;
  Tween slide_;
  const Screening* open_ = nullptr;  // filter whose list is open, or null

  void CreatScreeningType(const Screening& screening);
  void tapBeside(const ui::PointerEvent& tap);
  void show(const Screening* open);  // opens the list of one filter; null closes all lists
};
