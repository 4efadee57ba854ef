#pragma once
// What has become of a general: the attributes that have grown. A tap closes it.
#include "protocol/core/WarriorRecords.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Rows.h"

class SolIncreaseAttItem : public UIBase {
public:
  void SetIncreaAttItem(std::string_view incName, float incteaNum);

private:
  Text Txt_IncreaseAttName{this, "Txt_IncreaseAttName"}, Txt_IncreaseAttNum{this, "Txt_IncreaseAttNum"};
};

class Com_SynWarSucceed : public UIBase {
public:
  void SetSynWarSucceedShow(const CLS_WarriorInfo& before, const CLS_WarriorInfo& after, std::string_view title, std::function<void()> closed = {});

private:
  Image Img_SynWarSucceedMask{this, "Img_SynWarSucceedMask"};
  Text Txt_Title{this, "Txt_Title"};
  Control<Com_HeroHeadIcon> synMainWarSucceed{this, "Tran_HeroIcon"};
  RowTemplate<SolIncreaseAttItem> Sol_IncreaseAttItem{this, "Tran_IncreaseGrid/Sol_IncreaseAttItem"};

  Rows<SolIncreaseAttItem> solIncAttItemList{Sol_IncreaseAttItem};
  std::function<void()> closed_;

  void OnLoadedUIObj() override;
};

// The same as a screen of its own.
struct WarClearing {
  CLS_WarriorInfo before, after;
  std::string title;  // a text key
};
