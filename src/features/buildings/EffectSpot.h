#pragma once
// Control that shows a visual effect between play(true) and play(false). The effect is loaded at the first play(true).
#include "ui/controls.h"
#include "ui/play_effect.h"

class EffectSpot : public Tran {
public:
  EffectSpot(UIBase* owner, std::string_view path, const char* effect) : Tran(owner, path), effect_(effect) {}

  void play(bool on) {
    setActive(on);
    if (on && !std::exchange(loaded_, true)) showEffect(effect_, node());
  }

private:
  const char* effect_;
  bool loaded_ = false;
};
