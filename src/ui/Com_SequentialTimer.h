#pragma once
// A stopwatch. It continues while the phone sleeps.
#include <optional>

#include "engine/real_time.h"
#include "layouts/Com_SequentialTimer.h"

class Com_SequentialTimer : public layout::Com_SequentialTimer<> {
public:
  // Starts the stopwatch below `parent` at zero, or stops it. Creates the stopwatch if there is none.
  static void SetSequentialTimer(UIBase& screen, Node& parent, bool run);

  void Run() {
    if (!begun_) begun_ = realTime();
  }
  void End();  // the text stays; the next Run() starts at zero

protected:
  void onLateUpdate() override;

private:
  std::optional<double> begun_;  // empty while stopped
  std::int64_t shown_ = -1;
};
