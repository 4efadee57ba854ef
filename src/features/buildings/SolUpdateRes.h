#pragma once
// Something that a building's next level or an order of soldiers needs, and how much of it is there.
#include "features/buildings/BuildResViewMgr.h"
#include "ui/UIBase.h"

class SolUpdateRes : public UIBase {
public:
  void SetUpdateRes(const BuildUpdateResInfo& res);

protected:
  void OnLoadedUIObj() override;

  Text Txt_ResNum{this, "Txt_ResNum"};
  BuildUpdateResInfo CurRes;

private:
  Image Img_ResIcon{this, "Img_ResIcon"};
  Text Txt_ResName{this, "Txt_ResName"};
  Image Img_True{this, "Img_True"};
  Image Img_AddRes{this, "Img_AddRes"};  // items bring more of it
};
