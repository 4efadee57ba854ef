/*
 * Draws one thin image under each line of a text and passes taps on to ClickEvent. onLateUpdate()
 * compares text, color and size with the state last drawn and rebuilds the underlines only after a
 * change. press() dims the underlines while the text is held down; it uses drawn_.color, so drawn_
 * must be updated before CreateUnderLines() runs.
 */
#include "ui/LinkLine.h"

#include <algorithm>

#include "engine/ui/image.h"
#include "engine/ui/text.h"
#include "ui/EventTriggerListener.h"

namespace {
constexpr float pressedAlpha = 0.7f;
}

void LinkLine::onCreate() {
  auto& listener = EventTriggerListener::Get(node());
  listener.down.add(scope(), [this](const auto&) { press(true); });
  listener.up.add(scope(), [this](const auto&) { press(false); });
  listener.click.add(scope(), [this](const auto&) {
    // Calls a copy, because the handler may replace ClickEvent or remove this link while it runs.
    if (const auto follow = ClickEvent) follow();
  });
  node().get<ui::Text>()->setHit(true);
}

void LinkLine::RemoveSelf() {
  removed_ = true;  // onLateUpdate() can still run in this frame, but must not underline the text again
  removeLines();
  node().get<ui::Text>()->setHit(false);
  destroy();
}

void LinkLine::onLateUpdate() {
  if (removed_) return;
  const auto* text = node().get<ui::Text>();
  if (Drawn now{text->text(), text->color(), node().size()}; now != drawn_) {
    drawn_ = std::move(now);
    CreateUnderLines();
  }
}

void LinkLine::CreateUnderLines() {
  removeLines();
  const auto& text = *node().get<ui::Text>();
  const auto cursors = text.cursors();
  // At least 1, so that a font size below 10 still gets a visible line.
  const float thickness = std::max(1.0f, float(text.fontSize() / 10));
  for (const auto& [first, width, height] : text.lines()) {
    const glm::vec2 start = cursors[std::size_t(first)];
    Node& line = node().addChild("underline" + std::to_string(lines_.size()));
    const glm::vec2 pivot = node().rect()->pivot;
    line.setRect({.anchorMin = pivot,
                  .anchorMax = pivot,
                  .pivot = {0, 0},
                  .anchoredPosition = start - glm::vec2(0, height),
                  .sizeDelta = {width, thickness}});
    line.add<ui::Image>().setHit(false);
    lines_.push_back(line);
  }
  // Gives the new images their color, and keeps them dim if the text changes during a press.
  press(pressed_);
}

void LinkLine::removeLines() {
  for (const auto& line : lines_)
    if (line) line->destroy();
  lines_.clear();
}

void LinkLine::press(bool down) {
  pressed_ = down;
  for (const auto& line : lines_)
    line->get<ui::Image>()->setColor(drawn_.color.withAlpha(float(drawn_.color.a) / 255 * (down ? pressedAlpha : 1)));
}
