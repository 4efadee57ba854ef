#pragma once
// What lies below its object shows, and catches pointers, only inside the object's rectangle.
#include "engine/component.h"

namespace ui {

class Mask : public Component {};

}  // namespace ui
