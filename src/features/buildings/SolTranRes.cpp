#include "features/buildings/SolTranRes.h"

void SolTranRes::SetResData(const BuildResourcesInfo& res) {
  Txt_TextDes->setText(res.msName);
  Txt_Number->setText(res.msNumber);
  Txt_AddNumber->setText(res.msUpdateNumber);
  Img_Arr.setActive(!res.msUpdateNumber.empty());
}
