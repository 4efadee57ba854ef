#pragma once
// Row of the assistant: a job or a free slot.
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
  double ends_ = 0;  // realTime()
  bool working_ = false;

  void UpdateSlider();
};
