#pragma once
// A stopwatch. It runs on while the phone sleeps.
#include <optional>

#include "engine/real_time.h"
#include "layouts/Com_SequentialTimer.h"

class Com_SequentialTimer : public layout::Com_SequentialTimer<> {
public:
  // The one below this parent, made where there is none: counting from zero, or stopped.
  static void SetSequentialTimer(UIBase& screen, Node& parent, bool run);

  void Run() {
    if (!begun_) begun_ = realTime();
  }
  void End();  // the next run begins at zero; the text stays

protected:
  void onLateUpdate() override;

private:
  std::optional<double> begun_;  // none while it stands
  std::int64_t shown_ = -1;
};
