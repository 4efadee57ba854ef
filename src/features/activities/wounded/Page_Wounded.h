#pragma once
// Screen with awards that compensate the player for wounded soldiers. He can claim an award if enough of his soldiers were
// wounded in a day or a week.
#include "layouts/Page_Wounded.h"
#include "protocol/activity/Acitvity.h"
#include "ui/Com_AwardBox.h"
#include "ui/ScrollList.h"

struct ConfigWoundedDaily;

class SolWoundedTaskItem : public layout::SolWoundedTaskItem<> {
public:
  void InitData(const ConfigWoundedDaily& task, std::int64_t wounded, EGetState state);

private:
  std::int32_t id_ = 0;

  void OnLoadedUIObj() override;
};

class Page_Wounded : public layout::Page_Wounded<> {
public:
  static std::int64_t GetRestTime();  // seconds until Monday, 0:00 by the server's clock

protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolWoundedTaskItem> _dailyTaskScroll{*this, Tran_DailyTaskItemList, Sol_WoundedTaskItem};
  Image Handle{this, "TotalTask/Sld_Progress/Handle"};

  CLS_AcitvityWoundedInfo _woundedInfo;
  std::vector<Ref<Com_AwardBox>> _awardBoxs;

  template <class Answer>
  void showOnAnswer(void (Page_Wounded::*show)());
  void LoadData();
  void LoadDailyTaskScroll();
  void LoadTotalTaskInfo();
};
