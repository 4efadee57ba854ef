#pragma once
// Shows the status of an activity: a text, or a countdown to its end.
#include "app/CommonTool.h"
#include "data/server_clock.h"
#include "net/ScreenRequests.h"
#include "ui/Countdown.h"

class ActivityStatus {
public:
  ActivityStatus(UIBase* owner, std::string_view text, std::string_view countdown)
      : screen_(*owner), text_(owner, text), countdown_(owner, countdown) {}

  void say(const std::string& key) {
    countdown_.say("");
    CommonTool::SetString(*text_, key);
  }
  void countTo(DateTime end, const std::string& over) {
    if (end <= UIDataManager::ServerDateTime()) return say(over);
    text_->setText("");
    countdown_.countTo(end, {}, [this, over] {
      say(over);
      ScreenRequests::Instance().refreshSoon(screen_);  // the activity may start again
    });
  }

private:
  const UIBase& screen_;
  Text text_;
  Countdown countdown_;
};
