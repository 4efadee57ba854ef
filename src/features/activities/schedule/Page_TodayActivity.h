#pragma once
// Shows the activities of today or tomorrow. The server's clock decides which day it is.
#include "engine/date_time.h"
#include "layouts/Page_TodayActivity.h"
#include "ui/Rows.h"

struct ConfigTodayActivity;

class SolTodayActivityItem : public layout::SolTodayActivityItem<> {
public:
  void InitData(const ConfigTodayActivity& activity, DateTime date);

private:
  const ConfigTodayActivity* _mCfg = nullptr;

  void OnLoadedUIObj() override;
};

class Page_TodayActivity : public layout::Page_TodayActivity<> {
protected:
  void OnLoadedUIObj() override;

private:
  Rows<SolTodayActivityItem> _mItemList{Sol_TodayActivityItem};

  void RefreshList(int daysAhead);
};
