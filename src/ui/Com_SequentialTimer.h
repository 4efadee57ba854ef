#pragma once
// A stopwatch that also counts the time while the phone sleeps.
#include <optional>

#include "engine/real_time.h"
#include "layouts/Com_SequentialTimer.h"

class Com_SequentialTimer : public layout::Com_SequentialTimer<> {
public:
  // Starts or stops the stopwatch on the node `parent`. Creates the stopwatch if there is none.
  static void SetSequentialTimer(UIBase& screen, Node& parent, bool run);

  void Run() {
    if (!begun_) begun_ = realTime();
  }
  void End();  // the time stays visible; the next Run() starts at zero

protected:
  void onLateUpdate() override;

private:
  std::optional<double> begun_;  // empty while stopped
  std::int64_t shown_ = -1;
};
