#include "features/buildings/SolUpdateRes.h"

#include <fmt/format.h>

#include "app/CommonTool.h"
#include "data/number_texts.h"
#include "resources/LoadSpriteManager.h"

void SolUpdateRes::OnLoadedUIObj() {
  setOnClick([this] { BuildResViewMgr::AddRes(CurRes); }, Img_AddRes);
}

void SolUpdateRes::SetUpdateRes(const BuildUpdateResInfo& res) {
  CurRes = res;
  const bool met = res.met();
  MainManager::LoadSprite().setImageSprite(*Img_ResIcon, res.Icon);
  CommonTool::SetString(*Txt_ResName, res.Name);
  Txt_ResNum->setText(res.IsTime
                          ? UIDataManager::GetExpendableTime(int(res.NeedNumber), false, TimeState::HH_MM_SS, false)
                          : fmt::format("<color=#{}>{}</color>/{}", met ? "4AE798" : "FC4E31", res.NowNumber, res.NeedNumber));
  Img_True.setActive(met && !res.IsTime);
  Img_AddRes.setActive(!met && res.resource);
}
