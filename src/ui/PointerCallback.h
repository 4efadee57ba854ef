#pragma once
// Callback for taps on a widget. It receives the event and the widget's node.
#include <functional>

#include "engine/ui/pointer_event.h"
#include "ui/RowAction.h"

using PointerCallback = std::function<void(const ui::PointerEvent& event, Node& object)>;
using PointerAction = RowAction<const ui::PointerEvent&, Node&>;  // a widget stores its PointerCallback in a member of this type
