#pragma once
// What a chest holds, or any other list of awards: "21_1001_5|2_0_100".
#include "ui/ScrollList.h"
#include "ui/SolShowAwakeItem.h"

class Page_BoxShow : public UIRefreshed<std::string> {
private:
  Image Img_bgd{this, "Img_bgd"};
  Tran Tran_ShowAwakePar{this, "bg/Tran_ShowAwakePar"};
  RowTemplate<SolShowAwakeItem> Sol_ShowAwakeItem{this, "bg/Sol_ShowAwakeItem"};
  ScrollList<SolShowAwakeItem> awards_{*this, Tran_ShowAwakePar, Sol_ShowAwakeItem, {.cellsize = glm::vec2(372, 122)}};

  void OnLoadedUIObj() override;
  void refresh(const std::string& awards) override;
};
