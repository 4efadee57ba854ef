#pragma once
// Explains one of the lord's resources, below where the city shows how much of it he has.
#include "layouts/Page_ResourcesInfo.h"

struct ResourcesInfo {
  std::string key;   // of the text; its {0} is the amount
  int posIndex = 0;  // silver, wood, grain, iron
};

class Page_ResourcesInfo : public layout::Page_ResourcesInfo<UIRefreshed<ResourcesInfo>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const ResourcesInfo& info) override;
};
