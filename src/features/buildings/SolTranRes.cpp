/*
 * Shows a building effect, and hides the arrow if there is no new value.
 */
#include "features/buildings/SolTranRes.h"

void SolTranRes::SetResData(const BuildResourcesInfo& res) {
  Txt_TextDes.show(res.msName);
  Txt_Number.show(res.msNumber);
  Txt_AddNumber.show(res.msUpdateNumber);
  Img_Arr.setActive(!res.msUpdateNumber.empty());
}
