#pragma once
// A page of the shop, as a tab.
#include "ui/RowAction.h"
#include "ui/UIBase.h"

struct CLS_ShopPageInfo;

class SolshopPageListItem : public UIBase {
public:
  void RefreshItem(const CLS_ShopPageInfo& page);
  void SetSelect(bool selected) { Img_pageSelect.setActive(selected); }

  RowAction<std::int32_t> onTap;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_touch{this, "Img_touch"};
  Text Txt_pageName{this, "Img_touch/Txt_pageName"};
  Image Img_pageSelect{this, "Img_pageSelect"};
  Text Txt_pageName2{this, "Img_pageSelect/Txt_pageName2"};

  std::int32_t pageId = 0;
};
