#pragma once
// The player's soldiers of one arm, against those whom the line-up needs.
#include "ui/UIBase.h"

class SolSoldiersProgress : public UIBase {
public:
  void RefreshData(int job);

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_JobIcon{this, "Img_JobIcon"}, Img_Progress{this, "Image7/Img_Progress"};
  Button Btn_Add{this, "Btn_Add"};
  Text Txt_Need{this, "Tran_SoldiersNum/Txt_Need"}, Txt_Cur{this, "Tran_SoldiersNum/Txt_Cur"};

  int mJob = 1;

  void RecruitClick() const;
};
