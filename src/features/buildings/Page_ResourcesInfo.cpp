/*
 * Shows a small window with the owned amount of one resource, and a tap on the background closes
 * it. The caller's posIndex selects the resource, the text and the colour follow from the player's
 * data, and the window moves to match.
 */
#include "features/buildings/Page_ResourcesInfo.h"

#include "app/Util.h"
#include "data/UserDataManagerClient.h"
#include "ui/UIManager.h"

static const Screen<Page_ResourcesInfo> screen;

void Page_ResourcesInfo::OnLoadedUIObj() {
  setOnClick([this] { MainManager::UI().CloseUI(*this); }, Img_Bgd);
}

// What is full is red. Silver never is.
void Page_ResourcesInfo::refresh(const ResourcesInfo& info) {
  using Field = std::int64_t CLS_Info_Base::*;
  // The order is fixed by posIndex: 0 is silver, 3 is iron. A null capacity means no limit.
  constexpr struct {
    Field owned, capacity;
    float x;
  } resources[]{{&CLS_Info_Base::Silver, nullptr, 90},
                {&CLS_Info_Base::Wood, &CLS_Info_Base::CapacityWood, 185},
                {&CLS_Info_Base::Food, &CLS_Info_Base::CapacityFood, 320},
                {&CLS_Info_Base::Iron, &CLS_Info_Base::CapacityIron, 450}};
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  // An index outside the table leaves the window unchanged.
  if (!lord || info.posIndex < 0 || info.posIndex >= int(std::size(resources))) return;
  const auto& [owned, capacity, x] = resources[info.posIndex];
  // The capacity must be tested first, because a null member pointer can't be read through.
  const bool full = capacity && lord->*owned >= lord->*capacity;
  Txt_Des->setText(Util::StringFormat(info.key, fmt::format("<color=#{}>{}</color>", full ? "FF0000" : "FFFFFF", lord->*owned)));
  Tran_ImgParent->changeRect([x](Rect& rect) { rect.anchoredPosition = {x, 270}; });
}
