#pragma once
// Row for a task of the first week, with a button that opens the task's screen or claims its award.
#include "layouts/Page_seventrytopractice.h"
#include "protocol/activity/Task.h"

class SolsevenPtitleitemthree : public layout::SolsevenPtitleitemthree<> {
public:
  void SetData(const CLS_TaskInfo& task);

private:
  CLS_TaskInfo CurData;

  void OnLoadedUIObj() override;
  void LingquOrQianWangClick();
};
