#pragma once
// Row in the assistant's list of jobs (Assistant.cpp): a running job, or a free slot for one.
#include "features/city/assistant_jobs.h"
#include "layouts/assistant_job.h"

class SolassistantItem : public layout::assistant_job<> {
public:
  void show(AssistantJob job);
  bool UpdateCutDownTime();  // returns true if the job has just ended and the server must be asked for its result

protected:
  void OnLoadedUIObj() override;

private:
  AssistantJob job_;
  double ends_ = 0;  // realTime() when the job ends
  bool working_ = false;

  void UpdateSlider();
};
