#pragma once
// What a synthesis has made of a general's aptitudes, or a star of his attributes. A tap closes it.
#include "features/generals/SolSynWarSuceedGrowAttItem.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Rows.h"

class SolIncreaseAttItem : public UIBase {
public:
  void SetIncreaAttItem(std::string_view incName, float incteaNum);

private:
  Text Txt_IncreaseAttName{this, "Txt_IncreaseAttName"}, Txt_IncreaseAttNum{this, "Txt_IncreaseAttNum"};
};

struct WarClearing {  // also what Page_WarClearing is refreshed with
  CLS_WarriorInfo before, after;
  std::string title;  // a text key
  bool synthesis = false;
};

class Com_SynWarSucceed : public UIBase {
public:
  void SetSynWarSucceedShow(const WarClearing& result, std::function<void()> closed = {});

private:
  Image Img_SynWarSucceedMask{this, "Img_SynWarSucceedMask"};
  Text Txt_Title{this, "Txt_Title"};
  Control<Com_HeroHeadIcon> synMainWarSucceed{this, "Tran_HeroIcon"};
  Tran Tran_SynWarSuceedAttAdd{this, "Tran_SynWarSuceedAttAdd"}, Tran_IncreaseMask{this, "Tran_IncreaseMask"};
  RowTemplate<SolSynWarSuceedGrowAttItem> Sol_SynWarSuceedGrowAttItem{this,
                                                                      "Tran_SynWarSuceedAttAdd/Sol_SynWarSuceedGrowAttItem"};
  RowTemplate<SolIncreaseAttItem> Sol_IncreaseAttItem{this, "Tran_IncreaseMask/Sol_IncreaseAttItem"};

  Rows<SolSynWarSuceedGrowAttItem> aptitudes_{Sol_SynWarSuceedGrowAttItem};
  Rows<SolIncreaseAttItem> solIncAttItemList{Sol_IncreaseAttItem};
  std::function<void()> closed_;

  void OnLoadedUIObj() override;
  void showAptitudes(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);
  void showIncreases(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);
};
