#pragma once
// Shows the contents of a chest, or another list of awards in the format "type_id_count|...".
#include "layouts/Page_BoxShow.h"
#include "ui/ScrollList.h"
#include "ui/SolShowAwakeItem.h"

class Page_BoxShow : public layout::Page_BoxShow<UIRefreshed<std::string>> {
private:
  ScrollList<SolShowAwakeItem> awards_{*this, Tran_ShowAwakePar, Sol_ShowAwakeItem, {.cellsize = glm::vec2(372, 122)}};

  void OnLoadedUIObj() override;
  void refresh(const std::string& awards) override;
};
