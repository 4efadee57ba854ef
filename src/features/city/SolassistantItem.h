#pragma once
// A row of the assistant: one job, or room for one.
#include "features/city/assistant_jobs.h"
#include "layouts/assistant_job.h"

class SolassistantItem : public layout::assistant_job<> {
public:
  void show(AssistantJob job);
  bool UpdateCutDownTime();  // true: the job has just ended, and only the server knows what comes now

protected:
  void OnLoadedUIObj() override;

private:
  AssistantJob job_;
  double ends_ = 0;  // realTime()
  bool working_ = false;

  void UpdateSlider();
};
