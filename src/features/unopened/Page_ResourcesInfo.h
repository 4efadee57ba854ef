#pragma once
// Tip that explains a resource. It opens below the amount of this resource on the city screen.
#include "layouts/Page_ResourcesInfo.h"

struct ResourcesInfo {
  std::string key;   // text key; {0} in the text is the amount
  int posIndex = 0;  // 0 silver, 1 wood, 2 grain, 3 iron
};

class Page_ResourcesInfo : public layout::Page_ResourcesInfo<UIRefreshed<ResourcesInfo>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const ResourcesInfo& info) override;
};
