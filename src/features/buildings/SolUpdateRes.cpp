/*
 * Shows a requirement and keeps it in CurRes, so that a tap on Img_AddRes uses the one shown last.
 */
#include "features/buildings/SolUpdateRes.h"

#include <fmt/format.h>

#include "data/number_texts.h"

void SolUpdateRes::OnLoadedUIObj() {
  setOnClick([this] { BuildResViewMgr::AddRes(CurRes); }, Img_AddRes);
}

void SolUpdateRes::SetUpdateRes(const BuildUpdateResInfo& res) {
  CurRes = res;
  const bool met = res.met();
  Img_ResIcon.show(res.Icon);
  Txt_ResName.say(res.Name);
  // A time is shown as a duration. Other amounts look like 120/200, with the first number red
  // until the requirement is met.
  Txt_ResNum.show(res.IsTime ? UIDataManager::GetExpendableTime(int(res.NeedNumber), false, TimeState::HH_MM_SS, false)
                             : fmt::format("<color=#{}>{}</color>/{}", met ? "4AE798" : "FC4E31", res.NowNumber, res.NeedNumber));
  Img_True.setActive(met && !res.IsTime);
  Img_AddRes.setActive(!met && res.resource);
}
