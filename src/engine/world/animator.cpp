/*
 * Computes the poses of a model's parts from the time passed in the current clip. onUpdate()
 * advances the time, and show() sets the moved parts anew: from their original poses in parts_
 * plus the swings, or from the keys of the tracks. part() stores the original pose when a part is
 * first needed, so it must run before the clip moves that part. play() stores the present poses,
 * from which show() blends to the new clip while a fade lasts.
 */
#include "engine/world/animator.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <numbers>

#include "engine/engine.h"
#include "engine/log.h"
#include "engine/rotation.h"

namespace world {

namespace {

glm::quat rotationOf(glm::vec4 value) { return {value.w, value.x, value.y, value.z}; }

glm::vec4 valueAt(const Animator::Track& track, float time) {
  // Index of the first key after `time`, so that a key counts from its own time on. With keys at
  // 0, 0.5 and 1, the time 0.5 gives 2, and the time 0.6 blends values 1 and 2 with a share of
  // 0.2.
  const auto next = std::size_t(std::ranges::upper_bound(track.times, time) - track.times.begin());
  if (next == 0) return track.values.front();
  if (next == track.times.size() || track.jumps) return track.values[next - 1];
  const glm::vec4 from = track.values[next - 1], to = track.values[next];
  const float share = (time - track.times[next - 1]) / (track.times[next] - track.times[next - 1]);
  if (track.change != Animator::Track::Change::Rotation) return glm::mix(from, to, share);
  const glm::quat turned = glm::slerp(rotationOf(from), rotationOf(to), share);
  return {turned.x, turned.y, turned.z, turned.w};
}

}  // namespace

void Animator::add(Clip clip) {
  if (clips_.empty()) playing_ = clip.name;
  clips_.push_back(std::move(clip));
}

void Animator::copyFrom(const Component& other) {
  for (const auto& clip : static_cast<const Animator&>(other).clips_) add(clip);
}

const Animator::Clip* Animator::find(std::string_view name) const {
  const auto clip = std::ranges::find(clips_, name, &Clip::name);
  return clip == clips_.end() ? nullptr : &*clip;
}

float Animator::length(std::string_view clip) const {
  const auto* known = find(clip);
  return known ? known->seconds : 0;
}

bool Animator::ended() const {
  const auto* clip = find(playing_);
  return !clip || (!clip->repeat && playedThrough());
}

bool Animator::playedThrough() const { return passed_ >= length(playing_); }

void Animator::play(std::string_view clip, float from, float fade) {
  if (!find(clip)) return logs::once(logs::Kind::Warning, fmt::format("{} has no clip {}", node().name, clip));
  if (fade > 0 && parts_.empty()) show();  // the first clip of a new model hasn't been shown yet
  for (auto& [path, part] : parts_)
    if (part.node) part.atStart = {part.node->position(), part.node->scale(), part.node->rotation()};
  reset();  // also resets parts that the new clip doesn't move
  // Belongs to the tracks of the old clip; follow() fills it again.
  tracked_.clear();
  playing_ = clip;
  passed_ = from;
  fade_ = fade;
  show();
}

void Animator::reset() {
  for (auto& [path, part] : parts_) {
    if (!part.node) continue;
    part.node->setPosition(part.position);
    part.node->setRotation(part.rotation);
    part.node->setScale(part.scale);
  }
}

void Animator::onUpdate() {
  if (ended() || speed == 0) return;
  passed_ += float(engine().deltaTime()) * speed;
  show();
}

Animator::Part& Animator::part(const std::string& path) {
  const auto known = parts_.find(path);
  if (known != parts_.end()) return known->second;
  Node* const found = path.empty() ? &node() : node().find(path);
  if (!found) logs::once(logs::Kind::Warning, fmt::format("{} has no part {} to move", node().name, path));
  const Pose pose = found ? Pose{found->position(), found->scale(), found->rotation()} : Pose{};
  // A missing part is stored too, without a node, so that it is searched for only once.
  return parts_.emplace(path, Part{pose, found, pose}).first->second;
}

void Animator::show() {
  const auto* clip = find(playing_);
  if (!clip) return;
  // Otherwise, parts that this clip doesn't move would keep the last blended pose as if it were
  // their goal.
  if (fade_ > 0) reset();
  // Isn't wrapped for repeating clips, because a swing can take longer than one pass: with times
  // 0.5, the sine is 1 at a share of 0.5 and -1 at 1.5.
  const float share = clip->repeat ? passed_ / clip->seconds : std::min(passed_ / clip->seconds, 1.0f);
  for (const auto& swing : clip->swings) {
    Part& part = this->part(swing.of);
    if (!part.node) continue;
    const float out = std::sin((share * swing.times + swing.start) * 2 * std::numbers::pi_v<float>);
    part.node->setPosition(part.position + swing.move * out);
    part.node->setRotation(part.rotation * rotation::fromDegrees(swing.turn * out));
  }
  // Tracks start again with each repetition: with 2 seconds and a share of 2.5, the time is 1.
  if (clip->tracks) follow(*clip->tracks, clip->seconds * (share - (clip->repeat ? std::floor(share) : 0)));
  if (passed_ >= fade_) fade_ = 0;
  if (fade_ == 0) return;
  for (auto& [path, part] : parts_) {
    if (!part.node) continue;
    const float blend = passed_ / fade_;
    part.node->setPosition(glm::mix(part.atStart.position, part.node->position(), blend));
    part.node->setRotation(glm::slerp(part.atStart.rotation, part.node->rotation(), blend));
    part.node->setScale(glm::mix(part.atStart.scale, part.node->scale(), blend));
  }
}

void Animator::follow(const std::vector<Track>& tracks, float time) {
  // The pointers stay valid while parts_ grows, because a map doesn't move its elements.
  if (tracked_.empty())
    for (const auto& track : tracks) tracked_.push_back(&part(track.of));
  for (std::size_t i = 0; i < tracks.size(); ++i) {
    Node* const node = tracked_[i]->node.get();
    if (!node) continue;
    const glm::vec4 value = valueAt(tracks[i], time);
    switch (tracks[i].change) {
      using enum Track::Change;
      case Position: node->setPosition(value); break;
      case Rotation: node->setRotation(rotationOf(value)); break;
      case Scale: node->setScale(value); break;
    }
  }
}

}  // namespace world
