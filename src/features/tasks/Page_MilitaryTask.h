#pragma once
// Screen of the military affairs (tasks on which the player sends generals for some time). Lists the ordinary affairs, and shows
// the weekly affair beside the list.
#include "features/tasks/Com_mapEvent_item.h"
#include "layouts/Page_MilitaryTask.h"
#include "ui/ScrollList.h"

struct ConfigAffairs;

class Page_MilitaryTask : public layout::Page_MilitaryTask<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  RowTemplate<Com_mapEvent_item> Sol_event{this, "Tran_ui_l/Com_mapEvent_item"};
  ScrollList<Com_mapEvent_item> rows_{*this, Tran_leftList, Sol_event};

  std::vector<CLS_Affairs> ordinary_;
  std::optional<CLS_Affairs> mWeekAff;

  void Init();
  void showWeekly(const ConfigAffairs& row);
};
