#pragma once
// Minutes and seconds until the next point of stamina, or the next attempt, comes back.
#include <fmt/format.h>

#include "engine/tween.h"
#include "ui/UIBase.h"

class RecoveryClock : public Text {
public:
  RecoveryClock(UIBase* owner, std::string_view path) : Text(owner, path), owner_(*owner) {}

  void full() {  // nothing is missing
    count_.kill();
    (*this)->setText("--:--");
  }

  // A little slower than the clock: when it is over and asks the server, that has counted the point.
  void count(std::int64_t seconds, std::function<void()> ask) {
    constexpr int late = 3;
    seconds = std::max<std::int64_t>(seconds, 0);
    const auto show = [this](std::int64_t left) { (*this)->setText(fmt::format("{:02}:{:02}", left / 60 % 60, left % 60)); };
    count_.kill();
    show(seconds);
    count_ = tween::counter(owner_.scope(), owner_, seconds, 0, double(seconds + late), show).ease(Ease::Linear);
    count_.onDone(std::move(ask));
  }

private:
  UIBase& owner_;
  Tween count_;
};
