#pragma once
// A task of the first week: the way to it, or its award.
#include "ui/AwardIcons.h"
#include "protocol/activity/Task.h"

class SolsevenPtitleitemthree : public UIBase {
public:
  void SetData(const CLS_TaskInfo& task);

private:
  Text Txt_namethree{this, "Txt_namethree"}, Txt_numthree{this, "Txt_numthree"};
  AwardIcons Tran_ItemAreathree{this, "Tran_ItemAreathree"};
  Button Btn_Btnthree{this, "Btn_Btnthree"};
  Text Txt_btnnamethree{this, "Btn_Btnthree/Txt_btnnamethree"};

  CLS_TaskInfo CurData;

  void OnLoadedUIObj() override;
  void LingquOrQianWangClick();
};
