#pragma once
// What a widget calls when it is tapped or pressed: with the event, and the widget's object.
#include <functional>

#include "engine/ui/pointer_event.h"
#include "ui/RowAction.h"

using PointerCallback = std::function<void(const ui::PointerEvent& event, Node& object)>;
using PointerAction = RowAction<const ui::PointerEvent&, Node&>;  // how the widget keeps it
