#include "engine/ui/second_tap.h"

#include <algorithm>
#include <glm/geometric.hpp>
#include <utility>

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"

namespace ui {

namespace {

// Returns the texts that are shown below the node, without digits and punctuation.
std::string wordsBelow(const Node& node) {
  std::string words;
  if (!node.activeSelf()) return words;
  if (const auto* text = node.get<Text>())
    for (const char letter : text->text())
      if (static_cast<unsigned char>(letter) > 127 || std::isalpha(letter)) words += letter;
  for (const auto& child : node.children()) words += wordsBelow(*child);
  return words;
}

// Returns the control that a click on `hit` reaches, or null if `hit` only blocks taps.
Node* clickedBy(Node* hit) { return handlerOf(hit, PointerEvent::Kind::Click); }

}  // namespace

SecondTap& secondTap() { return engine().service<SecondTap>(); }

// Skips what only blocks taps. Otherwise, each control would count as new after the lock that covers it during a request.
SecondTap::Control SecondTap::controlAt(glm::vec2 pixels) {
  const auto hits = stage().touchableAt(pixels);
  const auto hit = std::ranges::find_if(hits, clickedBy);
  if (hit == hits.end()) return {};
  const Node& control = *clickedBy(*hit);
  const bool costly = control.getInParents<Costly>();
  if (!control.tag.empty()) return {control.tag, costly};
  const auto* const context = control.getInParents<TapContext>();
  return {std::to_string(control.instanceId()) + " " + std::to_string(context ? context->version : 0) + " " +
              wordsBelow(context ? context->node() : control),
          costly};
}

void SecondTap::watch() {
  constexpr double longestAnswer = 10;  // seconds; later changes have nothing to do with the last touch
  const double time = engine().unscaledTime();
  if (seenState_ == engine().changes() || time - pressedAt_ > longestAnswer) return;
  seenState_ = engine().changes();
  if (const auto before = std::exchange(now_, controlAt(pixels_)); now_.name != before.name) appearedAt_ = time;
}

bool SecondTap::isTooEarly(glm::vec2 pixels) const {
  constexpr float nearby = 40;  // UI points
  if (now_.name == touched_ || glm::distance(pixels, pixels_) >= nearby * display().scale()) return false;
  const double time = engine().unscaledTime(), shown = time - appearedAt_, pause = time - pressedAt_;  // seconds
  if (now_.costly || !touched_) return std::min(shown, pause) < 0.5;
  return shown < 0.25 || (shown < 1.2 && pause < 0.38);
}

void SecondTap::pressed() { pressedAt_ = engine().unscaledTime(); }

void SecondTap::touched(glm::vec2 pixels) {
  const auto hits = stage().touchableAt(pixels);
  if (!hits.empty() && !clickedBy(hits.front())) return;  // something has blocked the touch
  pixels_ = pixels;
  now_ = controlAt(pixels);
  touched_ = now_.name;
  seenState_ = engine().changes();
}

void SecondTap::worldMoves() {
  touched_.reset();
  appearedAt_ = engine().unscaledTime();
}

}  // namespace ui
