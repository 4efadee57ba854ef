#pragma once
// A task of the first week: the way to it, or its award.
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
