#include "ui/EventTriggerListener.h"

#include "engine/node.h"
#include "engine/ui/pointer.h"
#include "ui/OpenUIManager.h"

EventTriggerListener& EventTriggerListener::Get(Node& node) { return node.getOrAdd<EventTriggerListener>(); }

void EventTriggerListener::handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) {
  using Kind = ui::PointerEvent::Kind;
  if (kind == Kind::Click) {
    MainManager::OpenUI().ClosePopUI();     // a tap on a control closes the menu of an object on the map
    if (!event.dragged) IsDraging = false;  // corrects IsDraging, which stays true if the node is hidden during a drag
    if (IsDraging) return;
  }
  const Ref<EventTriggerListener> self = this;
  const bool dragging = kind == Kind::BeginDrag || kind == Kind::Drag || kind == Kind::EndDrag;
  // Passes the drag to a parent, so that a list also scrolls if the drag starts on one of its controls.
  if (dragging && beginDrag.empty() && drag.empty() && endDrag.empty()) {
    if (auto* above = ui::handlerOf(node().parent(), kind)) ui::execute(*above, kind, event);
  }
  PointerTarget::handle(kind, event);
  if (self && (kind == Kind::BeginDrag || kind == Kind::EndDrag)) IsDraging = kind == Kind::BeginDrag;
}
