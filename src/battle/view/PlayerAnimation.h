#pragma once
// The clips of a figure, by the last part of their names: "run" for "cha_bubing_run".
#include <functional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/world/animator.h"

using AnimationFinished = std::function<void(const std::string& name)>;

class PlayerAnimation {
public:
  void Init(world::Animator* controller);  // none: a figure that can't move, which is no error

  void Play(const std::string& name, AnimationFinished hander = {});
  void Updata();  // tells once when the clip is over
  bool has(std::string_view name) const { return find(name) != nullptr; }
  float length(std::string_view name) const;  // 0 for a clip that it hasn't
  bool animates() const { return bool(anim_); }
  std::vector<std::string> GetRangName(std::string_view part) const;  // the names with this part
  void setSpeed(float speed);                                         // 0: it stands still

private:
  Ref<world::Animator> anim_;
  AnimationFinished hander_;
  std::string currentName_;

  const world::Animator::Clip* find(std::string_view name) const;
};
