/*
 * Finds clips by the last part of their names and reports when a played clip has reached its end.
 * Play() stores the name and the `hander`; Updata() later asks the animator and passes the name
 * on. Without an animator, calls have no effect and lookups find nothing.
 */
#include "battle/view/PlayerAnimation.h"

#include <algorithm>
#include <utility>

namespace {

// A name without "_" is returned whole: rfind() gives npos, and npos + 1 wraps to 0.
std::string_view shortName(std::string_view clip) { return clip.substr(clip.rfind('_') + 1); }

}  // namespace

void PlayerAnimation::Init(world::Animator* controller) { anim_ = controller; }

const world::Animator::Clip* PlayerAnimation::find(std::string_view name) const {
  if (!anim_) return nullptr;
  const auto found = std::ranges::find_if(anim_->clips(), [&](const auto& clip) { return shortName(clip.name) == name; });
  return found == anim_->clips().end() ? nullptr : &*found;
}

void PlayerAnimation::Play(const std::string& name, AnimationFinished hander, bool cover) {
  const auto* clip = find(name);
  if (!clip) return;
  currentName_ = name;
  hander_ = std::move(hander);
  // Without `cover`, a clip of 2 seconds fades in over 0.4 seconds.
  anim_->play(clip->name, 0, cover ? 0 : 0.2f * clip->seconds);
}

float PlayerAnimation::length(std::string_view name) const {
  const auto* clip = find(name);
  return clip ? clip->seconds : 0;
}

void PlayerAnimation::Updata() {
  if (!hander_ || currentName_ == "idle" || !anim_ || !anim_->playedThrough()) return;
  // hander_ is emptied before the call, so that a `hander` can start the next clip with a `hander`
  // of its own, which then stays.
  std::exchange(hander_, {})(currentName_);
}

std::vector<std::string> PlayerAnimation::GetRangName(std::string_view part) const {
  std::vector<std::string> names;
  if (anim_)
    for (const auto& clip : anim_->clips())
      if (const auto name = shortName(clip.name); name.find(part) != name.npos) names.emplace_back(name);
  return names;
}

void PlayerAnimation::setSpeed(float speed) {
  if (anim_) anim_->speed = speed;
}
