#include "features/unopened/Page_ResourcesInfo.h"

#include <array>

#include "data/city_resources.h"
#include "data/lord.h"

static const Screen<Page_ResourcesInfo> screen;

void Page_ResourcesInfo::OnLoadedUIObj() { setOnClick(closer(), Img_Bgd); }

// Shows the amount of the resource, in red if the storage is full. Silver has no limit.
void Page_ResourcesInfo::refresh(const ResourcesInfo& info) {
  constexpr std::array<float, cityResources.size()> places{90, 185, 320, 450};
  if (info.posIndex < 0 || info.posIndex >= int(places.size())) return;
  const auto& resource = cityResources[std::size_t(info.posIndex)];
  const bool full = resource.capacity && resource.owned() >= lord().*resource.capacity;
  Txt_Des.say(info.key, fmt::format("<color=#{}>{}</color>", full ? "FF0000" : "FFFFFF", resource.owned()));
  Tran_ImgParent->changeRect([x = places[std::size_t(info.posIndex)]](Rect& rect) { rect.anchoredPosition = {x, 270}; });
}
