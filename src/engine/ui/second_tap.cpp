#include "engine/ui/second_tap.h"

#include <glm/geometric.hpp>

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

// Returns a description of the control at this position. It is empty if there is none.
std::string controlAt(glm::vec2 pixels) {
  const auto hits = stage().touchableAt(pixels);
  const Node* const control = handlerOf(hits.empty() ? nullptr : hits.front(), PointerEvent::Kind::Click);
  if (!control || !control->tag.empty()) return control ? control->tag : "";
  const auto* const context = control->getInParents<TapContext>();
  return std::to_string(control->instanceId()) + " " + std::to_string(context ? context->version : 0) + " " +
         wordsBelow(context ? context->node() : *control);
}

}  // namespace

SecondTap& secondTap() { return engine().service<SecondTap>(); }

void SecondTap::touched(glm::vec2 pixels) {
  pixels_ = pixels;
  touchedAt_ = engine().unscaledTime();
  touched_ = now_ = controlAt(pixels);
  seenState_ = engine().changes();
  untilPause_ = false;
}

void SecondTap::watch() {
  constexpr double longestAnswer = 10;  // seconds; later changes have nothing to do with the last touch
  const double time = engine().unscaledTime();
  if (untilPause_ && !input().touches().empty()) appeared_ = time;
  if (seenState_ == engine().changes() || time - touchedAt_ > longestAnswer) return;
  seenState_ = engine().changes();
  if (const auto before = std::exchange(now_, controlAt(pixels_)); now_ != before) appeared_ = time;
}

bool SecondTap::isTooEarly(glm::vec2 pixels) {
  constexpr float nearby = 40;                                        // UI points
  constexpr double afterTouch = 0.4, afterChange = 0.3, pause = 0.6;  // seconds
  const double time = engine().unscaledTime();
  return now_ != touched_ && glm::distance(pixels, pixels_) < nearby * display().scale() &&
         (time - touchedAt_ < afterTouch || time - appeared_ < (untilPause_ ? pause : afterChange));
}

}  // namespace ui
