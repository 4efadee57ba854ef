#pragma once
// Row in the assistant's list of jobs (Assistant.cpp): a running or finished job, or a free or locked slot for a job.
#include "features/city/assistant_jobs.h"
#include "layouts/assistant_job.h"

class SolassistantItem : public layout::assistant_job<> {
public:
  void show(AssistantJob job);
  // Updates the countdown. Returns true if the job has just ended and its result must be requested from the server.
  bool UpdateCutDownTime();

protected:
  void OnLoadedUIObj() override;

private:
  AssistantJob job_;
  double ends_ = 0;   // realTime() when the job ends
  double pause_ = 0;  // seconds until the next request, if the server still lists a job that has ended
  bool working_ = false;

  void UpdateSlider();
};
