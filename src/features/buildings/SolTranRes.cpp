#include "features/buildings/SolTranRes.h"

#include "engine/script/hook.h"

void SolTranRes::SetResData(const BuildResourcesInfo& res) {
  HOTFIX(this, res);
  Txt_TextDes->setText(res.msName);
  Txt_Number->setText(res.msNumber);
  Txt_AddNumber->setText(res.msUpdateNumber);
  Img_Arr.setActive(!res.msUpdateNumber.empty());
}
