/*
 * Passes each pointer event on to the signal of the same kind, so that other code can subscribe
 * without a handler class of its own. On creation it also makes its object's graphic touchable.
 */
#include "engine/ui/pointer_target.h"

#include "engine/node.h"
#include "engine/ui/button.h"

namespace ui {

void PointerTarget::onCreate() {
  // Needed for texts, because touches go through them by default. A disabled button may ignore touches on purpose.
  const auto* button = node().get<Button>();
  if (auto* graphic = node().get<Graphic>(); graphic && (!button || button->interactable())) graphic->setHit(true);
}

void PointerTarget::handle(PointerEvent::Kind kind, const PointerEvent& event) {
  // The lambda names its return type so that it returns the member itself. A deduced type would
  // return the signal by value.
  const auto& signal = [&]() -> const Event& {
    switch (kind) {
      case PointerEvent::Kind::Enter: return enter;
      case PointerEvent::Kind::Exit: return exit;
      case PointerEvent::Kind::Down: return down;
      case PointerEvent::Kind::Up: return up;
      case PointerEvent::Kind::Click: return click;
      case PointerEvent::Kind::BeginDrag: return beginDrag;
      case PointerEvent::Kind::Drag: return drag;
      case PointerEvent::Kind::EndDrag: return endDrag;
      case PointerEvent::Kind::Drop: return drop;
      case PointerEvent::Kind::Select: return select;
      case PointerEvent::Kind::UpdateSelected: return updateSelected;
      case PointerEvent::Kind::Deselect: return deselect;
    }
    // Reached only if `kind` holds a number outside the enumeration, because each enumerator
    // returns above.
    std::abort();
  }();
  signal(event);
}

}  // namespace ui
