#pragma once
// Plays the animation clips of a model. Callers only use the last part of a clip's name: "run" for "cha_bubing_run".
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/world/animator.h"

using AnimationFinished = std::function<void(const std::string& name)>;

class PlayerAnimation {
public:
  void Init(world::Animator* controller);  // null for a model without animations

  // Cross-fades into the new clip, unless `cover` is true.
  void Play(const std::string& name, AnimationFinished hander = {}, bool cover = false);
  void Updata();  // call regularly; when the clip first reaches its end, calls `hander`, but never for "idle"
  bool has(std::string_view name) const { return find(name) != nullptr; }
  float length(std::string_view name) const;  // seconds; 0 for an unknown clip
  bool animates() const { return bool(anim_); }
  std::vector<std::string> GetRangName(std::string_view part) const;  // clips whose names contain `part`
  void setSpeed(float speed);                                         // 0 freezes the model

private:
  Ref<world::Animator> anim_;
  AnimationFinished hander_;
  std::string currentName_;

  const world::Animator::Clip* find(std::string_view name) const;
};
