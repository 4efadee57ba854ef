#include "features/buildings/SolScienceUpdate.h"

#include "data/LanguageManager.h"

void SolScienceUpdate::OnLoadedUIObj() {
  SolUpdateRes::OnLoadedUIObj();
  // Calls a copy of the callback, because the original may be destroyed during the call.
  setOnClick([this] { Jump{mBreakCall}(); }, Btn_tiaozhuan);
}

void SolScienceUpdate::SetUpdateRes(const BuildUpdateResInfo& res, Jump jump) {
  SolUpdateRes::SetUpdateRes(res);
  mBreakCall = std::move(jump);
  Img_False.setActive(!res.met());
  Btn_tiaozhuan.setActive(!res.met());
  Img_tiaozhuan.show(res.resource ? "ui_jcf_icon_jia" : "ui_jcf_icon_jiantou1");
  if (!res.resource) Txt_ResNum.show(LanguageManager::GetTextByKey("LangIns_0225_64") + std::to_string(res.NeedNumber));
}
