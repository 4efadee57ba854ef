#pragma once
// A page of the shop, as a tab.
#include "ui/UIBase.h"

struct CLS_ShopPageInfo;

class SolshopPageListItem : public UIBase {
public:
  void RefreshItem(const CLS_ShopPageInfo& page);
  void SetSelect(bool selected) { Img_pageSelect.setActive(selected); }

  std::function<void(std::int32_t page)> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_touch{this, "Img_touch"};
  Text Txt_pageName{this, "Img_touch/Txt_pageName"};
  Image Img_pageSelect{this, "Img_pageSelect"};
  Text Txt_pageName2{this, "Img_pageSelect/Txt_pageName2"};

  std::int32_t pageId = 0;
};
