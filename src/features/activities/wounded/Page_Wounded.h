#pragma once
// Comfort for wounded soldiers: awards for so many in a day, and for so many in the week.
#include "protocol/activity/Acitvity.h"
#include "ui/AwardIcons.h"
#include "ui/Com_AwardBox.h"
#include "ui/Countdown.h"
#include "ui/ScrollList.h"

struct ConfigWoundedDaily;

class SolWoundedTaskItem : public UIBase {
public:
  void InitData(const ConfigWoundedDaily& task, std::int64_t wounded, EGetState state);

private:
  Text Txt_Des{this, "Txt_Des"};
  AwardIcons Tran_Award{this, "Tran_Award"};
  Button Btn_Get{this, "Btn_Get"};
  Text Txt_Get{this, "Btn_Get/Txt_Get"};

  std::int32_t id_ = 0;

  void OnLoadedUIObj() override;
};

class Page_Wounded : public UIBase {
public:
  static std::int64_t GetRestTime();  // seconds until the next Monday begins

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Title_Top{this, "Tran_Title_Top"};
  Countdown Txt_TimeDes{this, "Tran_Banner/Txt_TimeDes"};
  Tran Tran_DailyTaskItemList{this, "DailyTask/Tran_DailyTaskItemList"};
  RowTemplate<SolWoundedTaskItem> Sol_WoundedTaskItem{this, "DailyTask/Sol_WoundedTaskItem"};
  ScrollList<SolWoundedTaskItem> _dailyTaskScroll{*this, Tran_DailyTaskItemList, Sol_WoundedTaskItem};
  Slider Sld_Progress{this, "TotalTask/Sld_Progress"};
  Image Handle{this, "TotalTask/Sld_Progress/Handle"};
  Text Txt_TotalProgress{this, "TotalTask/Sld_Progress/Txt_TotalProgress"};
  Tran Tran_AddUpAwards{this, "TotalTask/Tran_AddUpAwards"};  // its children are the places of the boxes

  CLS_AcitvityWoundedInfo _woundedInfo;
  std::vector<Ref<Com_AwardBox>> _awardBoxs;

  template <class Answer>
  void showWhenTold(void (Page_Wounded::*show)());
  void LoadData();
  void LoadDailyTaskScroll();
  void LoadTotalTaskInfo();
};
