#pragma once
// A stopwatch.
#include "ui/UIBase.h"

class Com_SequentialTimer : public UIBase {
public:
  // The one below this parent, made where there is none: counting from zero, or stopped.
  static void SetSequentialTimer(UIBase& screen, Node& parent, bool run);

  void Run() { _startCounting = true; }
  void End();  // the next run begins at zero; the text stays

protected:
  void onLateUpdate() override;

private:
  Text Txt_time{this, "Txt_time"};

  bool _startCounting = false;
  double passed_ = 0;
  std::int64_t shown_ = -1;
};
