/*
 * Keeps the chosen index within the options, shows that option in the label, and builds the list
 * of options anew each time it opens. The list is a canvas below the control's own node, and list_
 * tells whether it is open. Choosing a row closes the list and then goes through setValue(), so a
 * tap and a call from code report a change in the same way.
 */
#include "engine/ui/dropdown.h"

#include <algorithm>

#include "engine/display.h"
#include "engine/ui/button.h"
#include "engine/ui/image.h"
#include "engine/ui/layouts.h"
#include "engine/ui/pointer_target.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/stage.h"
#include "engine/ui/text.h"

namespace ui {

void Dropdown::setValue(int index) {
  // Without options, the upper limit is max(0, -1) = 0, so the index becomes 0.
  index = std::clamp(index, 0, std::max(0, int(options_.size()) - 1));
  if (index == value_) return;
  value_ = index;
  show();
  changed(value_);
}

void Dropdown::setOptions(std::vector<std::string> options) {
  options_ = std::move(options);
  // The value may move to the new last option here, but changed isn't called, unlike in
  // setValue().
  value_ = std::clamp(value_, 0, std::max(0, int(options_.size()) - 1));
  show();
}

void Dropdown::show() {
  auto* const label = label_.get();
  if (auto* text = label ? label->get<Text>() : nullptr; text && !options_.empty()) text->setText(options_[std::size_t(value_)]);
}

// Shows the list of options in front of the current screen. A tap beside the list closes it.
void Dropdown::open() {
  if (list_ || options_.empty()) return;
  Node& list = layouts().add("canvas", "List", node(), "dropdown-list");
  list_ = list;
  auto& around = layouts().add("image", "Close", list, "dropdown-around").add<PointerTarget>();
  for (auto* tapped : {&around.down, &around.click}) tapped->add(scope(), [this](const PointerEvent&) { close(); });

  Node& window = layouts().add("scroll", "Options", list, "dropdown-options");
  Node& rows = layouts().add("column", "Rows", window, "dropdown-rows");
  for (int i = 0; i < int(options_.size()); ++i) {
    Node& row = layouts().add("button", "Option", rows, i == value_ ? "dropdown-option dropdown-chosen" : "dropdown-option");
    layouts().add("text", "Text", row, "dropdown-text").get<Text>()->setText(options_[std::size_t(i)]);
    // Each row captures its own i by value, since the loop variable is gone when the row is
    // tapped.
    row.get<Button>()->clicked.add(scope(), [this, i] {
      close();
      setValue(i);
    });
  }
  place(window, rows);
}

// Places the list below the control. If it doesn't fit there and there is more space above, places it above.
void Dropdown::place(Node& window, const Node& rows) {
  constexpr float margin = 8;
  // The rows have just been created, so their size is known only after a layout.
  stage().arrange();
  const PixelArea own = areaOf(node()), screen = display().area();
  // The areas are in pixels; dividing by the scale gives the units that Rect uses.
  const float below = (own.min.y - screen.min.y) / display().scale(), above = (screen.max.y - own.max.y) / display().scale();
  const float wanted = rows.size().y;
  // With 300 wanted, 200 below and 500 above, the list opens upwards. With 150 above, it stays
  // below and is cut to 200 - 8 = 192, and the player scrolls.
  const bool upwards = wanted > below - margin && above > below;
  window.changeRect([&](Rect& rect) {
    if (upwards) {
      rect.anchorMin.y = rect.anchorMax.y = 1;
      rect.pivot.y = 0;
      rect.anchoredPosition.y *= -1;
    }
    rect.sizeDelta.y = std::min(wanted, (upwards ? above : below) - margin);
  });
  // The scroll position depends on the new height of the window, so the layout must come first.
  stage().arrange();
  // Scrolls towards the chosen option: 1 for the first, 0 for the last, 0.75 for the second of
  // five. The inner max avoids a division by zero if there is one option.
  window.get<ScrollView>()->setVerticalPosition(1 - float(value_) / float(std::max<std::size_t>(options_.size() - 1, 1)));
}

void Dropdown::close() {
  if (list_) list_->destroy();
  list_ = nullptr;
}

void Dropdown::handle(PointerEvent::Kind, const PointerEvent&) { list_ ? close() : open(); }

void Dropdown::copyFrom(const Component& other) {
  const auto& from = static_cast<const Dropdown&>(other);
  value_ = from.value_;
  options_ = from.options_;
  label_.copyFrom(from.label_);
}

}  // namespace ui
