#include "ui/EventTriggerListener.h"

#include "engine/node.h"
#include "engine/ui/pointer.h"
#include "ui/OpenUIManager.h"

EventTriggerListener& EventTriggerListener::Get(Node& node) { return node.getOrAdd<EventTriggerListener>(); }

void EventTriggerListener::handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) {
  using Kind = ui::PointerEvent::Kind;
  if (kind == Kind::Click) {
    MainManager::OpenUI().ClosePopUI();     // any tap closes the city information that floats over the world map
    if (!event.dragged) IsDraging = false;  // what was dragged before has been hidden under the finger
    if (IsDraging) return;
  }
  const Ref<EventTriggerListener> self = this;
  const bool dragging = kind == Kind::BeginDrag || kind == Kind::Drag || kind == Kind::EndDrag;
  if (dragging && beginDrag.empty() && drag.empty() && endDrag.empty()) {  // a list follows wherever the finger began
    if (auto* above = ui::handlerOf(node().parent(), kind)) ui::execute(*above, kind, event);
  }
  PointerTarget::handle(kind, event);
  if (self && (kind == Kind::BeginDrag || kind == Kind::EndDrag)) IsDraging = kind == Kind::BeginDrag;
}
