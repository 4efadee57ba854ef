#pragma once
// Something that a building does: now, and at its next level.
#include "features/buildings/BuildResViewMgr.h"
#include "ui/UIBase.h"

class SolTranRes : public UIBase {
public:
  void SetResData(const BuildResourcesInfo& res);

private:
  Text Txt_TextDes{this, "Txt_TextDes"}, Txt_Number{this, "Txt_Number"}, Txt_AddNumber{this, "Txt_AddNumber"};
  Image Img_Arr{this, "Img_Arr"};
};
