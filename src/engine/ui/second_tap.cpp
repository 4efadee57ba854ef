/*
 * Decides whether a tap may count, by comparing what lies under it with what lay there when the
 * last counted tap began. Each entry of `moments_` lists the named areas around that tap. watch()
 * adds an entry when the engine reports a change, and isTooEarly() searches the entries for the
 * time at which the present control appeared. press() asks isTooEarly() first and starts a new
 * history only if the tap counts.
 */
#include "engine/ui/second_tap.h"

#include <algorithm>
#include <cctype>
#include <glm/geometric.hpp>
#include <ranges>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/ui/pointer.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"
#include "engine/utf8.h"

namespace ui {

namespace {

constexpr float nearby = 40;    // UI points
constexpr double steady = 1.2;  // seconds after which a control takes every tap

// Returns the texts that are shown below the node, without colours, numbers and punctuation.
std::u32string wordsBelow(const Node& node) {
  std::u32string words;
  if (!node.activeSelf()) return words;
  // Characters above 127 are kept, except the two that mean ten thousand and a hundred million,
  // since they belong to numbers. "Buy 20万" and "Buy 300" both give "Buy".
  if (const auto* text = node.get<Text>())
    for (const auto& [letter, color] : readLetters(text->text()))
      if (letter > 127 ? letter != U'万' && letter != U'亿' : std::isalpha(int(letter))) words += letter;
  for (const auto& child : node.children()) words += wordsBelow(*child);
  return words;
}

bool isLock(const Node& hit) { return hit.tag == "lock"; }

// The result is never empty, because an empty name stands for the world. Example: control 7 in a
// context with version 3 and the text "Buy 20" is called "7 3 Buy", and keeps this name when the
// price becomes 30.
std::string nameOf(const Node& hit, const Node* control) {
  if (!control) return std::to_string(hit.instanceId());
  if (!control->tag.empty()) return control->tag;
  const auto* const context = control->getInParents<TapContext>();
  return std::to_string(control->instanceId()) + " " + std::to_string(context ? context->version : 0) + " " +
         utf8::encode(wordsBelow(context ? context->node() : *control));
}

}  // namespace

SecondTap& secondTap() { return engine().service<SecondTap>(); }

const SecondTap::Control& SecondTap::Moment::at(glm::vec2 pixels) const {
  // Static, because the function returns a reference to it.
  static const Control world;
  const auto control = std::ranges::find_if(controls, [&](const Control& each) { return each.area.contains(pixels); });
  return control == controls.end() ? world : *control;
}

void SecondTap::record() {
  const glm::vec2 reach(nearby * display().scale());
  const PixelArea around = PixelArea{pixels_ - reach, pixels_ + reach}.within(display().area());
  // `controls` refers into the new entry, so nothing may be added to `moments_` until the loop has
  // ended.
  auto& [time, controls] = moments_.emplace_back(engine().unscaledTime());
  for (const auto& element : stage().elements() | std::views::reverse) {
    Node& hit = element.graphic->node();
    if (!element.hit || !element.graphic->hit() || isLock(hit)) continue;
    const PixelArea area = areaOf(hit).within(element.clip).within(around);
    if (area.empty()) continue;
    const Node* const control = handlerOf(&hit, PointerEvent::Kind::Click);
    controls.push_back({area, nameOf(hit, control), control && control->getInParents<Costly>()});
    if (area.min == around.min && area.max == around.max) break;  // hides everything behind it
  }
  seenState_ = engine().changes();
}

void SecondTap::watch() {
  constexpr double longestAnswer = 10;  // seconds; later changes have nothing to do with the last touch
  const double time = engine().unscaledTime();
  if (moments_.empty() || seenState_ == engine().changes() || time - pressedAt_ > longestAnswer) return;
  record();
  // The first entry must stay for comparison. The second ended when the third began, more than 1.2
  // seconds ago, so it can't make a tap too early any more.
  if (moments_.size() > 2 && time - moments_[2].time > steady) moments_.erase(moments_.begin() + 1);
}

bool SecondTap::isTooEarly(glm::vec2 pixels) const {
  if (moments_.empty() || glm::distance(pixels, pixels_) >= nearby * display().scale()) return false;
  const Control& control = moments_.back().at(pixels);
  const auto isOther = [&](const Moment& moment) { return moment.at(pixels).name != control.name; };
  if (!worldMoved_ && !isOther(moments_.front())) return false;
  // Searches backwards for the last entry with something else at this place; base() then points to
  // the entry after it, where the control appeared. With the names A, B, B, this is the first B.
  // It can't be the end, because the last entry contains the control itself.
  const auto appeared = std::ranges::find_if(moments_ | std::views::reverse, isOther).base();
  const double time = engine().unscaledTime(), shown = time - appeared->time, pause = time - pressedAt_;  // seconds
  if (control.costly || worldMoved_) return std::min(shown, pause) < 0.5;
  // Example: 0.3 seconds after the control appeared, a pause of 0.3 is too short and one of 0.4 is
  // enough. After 1.3 seconds, the pause doesn't matter.
  return shown < 0.25 || (shown < steady && pause < 0.38);
}

bool SecondTap::press(glm::vec2 pixels) {
  // isUnread needs the old history and the old time of the press, which the lines below overwrite.
  const SecondTap before = *this;
  const bool counts = !isTooEarly(pixels);
  // Must follow isTooEarly(), which measures the pause since the previous press.
  pressedAt_ = engine().unscaledTime();
  const auto hits = stage().touchableAt(pixels);
  if (!counts || (!hits.empty() && isLock(*hits.front()))) return counts;
  remember(pixels);
  // If another costly control is new, it stays new, because the player hasn't paused to read it.
  const auto isUnread = [&](const Control& each) {
    const glm::vec2 nearestToLastTap = glm::clamp(before.pixels_, each.area.min, each.area.max - 1.0f);
    return each.costly && !each.area.contains(pixels) && before.isTooEarly(nearestToLastTap);
  };
  // Without its area in the first entry, the control differs from what was there and counts as
  // new. record() then adds an entry that contains it, so its waiting time starts again with this
  // tap.
  if (std::erase_if(moments_.front().controls, isUnread) > 0) record();
  return true;
}

void SecondTap::remember(glm::vec2 pixels) {
  pixels_ = pixels;
  worldMoved_ = false;
  moments_.clear();
  record();
}

void SecondTap::worldMoves() {
  remember(pixels_);
  // Must come after remember(), which resets the flag.
  worldMoved_ = true;
}

}  // namespace ui
