#include "engine/ui/dropdown.h"

#include <algorithm>

#include "engine/ui/button.h"
#include "engine/ui/image.h"
#include "engine/ui/layouts.h"
#include "engine/ui/pointer_target.h"
#include "engine/ui/text.h"

namespace ui {

void Dropdown::setValue(int index) {
  index = std::clamp(index, 0, std::max(0, int(options_.size()) - 1));
  if (index == value_) return;
  value_ = index;
  show();
  changed(value_);
}

void Dropdown::setOptions(std::vector<std::string> options) {
  options_ = std::move(options);
  value_ = std::clamp(value_, 0, std::max(0, int(options_.size()) - 1));
  show();
}

void Dropdown::show() {
  auto* const label = label_.get();
  if (auto* text = label ? label->get<Text>() : nullptr; text && !options_.empty()) text->setText(options_[std::size_t(value_)]);
}

// The list lies over everything else; a tap beside it closes it.
void Dropdown::open() {
  if (list_ || options_.empty()) return;
  Node& list = layouts().add("canvas", "List", node(), "dropdown-list");
  list_ = list;
  Node& around = layouts().add("image", "Around", list, "dropdown-around");
  around.add<PointerTarget>().down.add(scope(), [this](const PointerEvent&) { close(); });

  Node& rows = layouts().add("column", "Options", list, "dropdown-options");
  for (int i = 0; i < int(options_.size()); ++i) {
    Node& row = layouts().add("button", "Option", rows, i == value_ ? "dropdown-option dropdown-chosen" : "dropdown-option");
    layouts().add("text", "Text", row, "dropdown-text").get<Text>()->setText(options_[std::size_t(i)]);
    row.get<Button>()->clicked.add(scope(), [this, i] {
      close();
      setValue(i);
    });
  }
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
