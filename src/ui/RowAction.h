#pragma once
// Callback for taps on a row of a list. The row declares the control that runs the callback, and the screen sets the callback
// when it fills the row:
//
//   RowAction<> tapped{this};        // in the row: a tap on any part of it
//   RowAction<> buy{this, Btn_Buy};  // a tap on this button
//
//   row.buy = [this, id = offer.Id] { buyOffer(id); };  // in the screen
//
// A tap runs a copy of the callback, because the callback often updates the row, and the update replaces the stored callback.
// Callbacks with parameters, such as RowAction<int>, have no control: the row calls them itself.
#include <functional>

#include "ui/UIBase.h"

template <class... Args>
class RowAction {
public:
  RowAction() = default;
  explicit RowAction(UIBase* row) {
    row->whenAttached([this, row] { row->setOnClick([this] { (*this)(); }, row->node()); });
  }
  RowAction(UIBase* row, const ControlBase& control) {
    row->whenAttached([this, row, &control] { row->setOnClick([this] { (*this)(); }, control); });
  }
  RowAction(const RowAction&) = delete;

  template <class Action>
    requires std::is_assignable_v<std::function<void(Args...)>&, Action>
  RowAction& operator=(Action action) {
    action_ = std::move(action);
    return *this;
  }

  void operator()(Args... arguments) const {
    if (const auto kept = action_) kept(arguments...);
  }

private:
  std::function<void(Args...)> action_;
};
