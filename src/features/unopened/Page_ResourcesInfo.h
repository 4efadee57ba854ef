#pragma once
// Tip that explains a resource. Its position is below the resource's amount on the city screen. Nothing opens this tip yet.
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
