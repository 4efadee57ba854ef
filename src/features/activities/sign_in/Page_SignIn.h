#pragma once
// Screen for the daily sign-in. Each sign-in gives the next award in the list. The player can make up for missed days by paying
// ingots.
#include "layouts/Page_SignIn.h"
#include "protocol/activity/Sign.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

struct ConfigSign;

class SolSignInItem : public layout::SolSignInItem<> {
public:
  void setData(const ConfigSign& day, const CLS_SignInfo& signs);

  RowAction<> tapped{this};

private:
  Ref<class Com_PropIcon> solIconItem;
};

class Page_SignIn : public layout::Page_SignIn<> {
public:
  static double getSugre(double timesBefore);  // ingots to pay for a missed day; `timesBefore`: missed days already paid for

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolSignInItem> mScroll{
      *this, Tran_List, Sol_SignInItem, {.cellsize = glm::vec2(140, 170), .ConstraintCount = 6, .childOnTouch = true}};

  CLS_SignInfo mdata;

  template <class Answer>
  void showOnAnswer();
  void CreateData();
  void ItemOnClick(int day);
  void Btn_RetroactiveClick();
};
