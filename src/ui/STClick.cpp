/*
 * Forwards a tap on the guide's frame to a control behind it, and informs the guide before and
 * after.
 */
#include "ui/STClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "engine/ui/toggle.h"
#include "features/guide/GuideManager.h"

void STClick::OnPointerClick(const ui::PointerEvent& event) {
  auto tap = event;  // hits the middle of the control, wherever the player taps in the frame around it
  if (const auto frame = ui::stage().visibleArea(node())) tap.position = (frame->min + frame->max) / 2.f;
  tapped();
  PassEvent(tap, ui::PointerEvent::Kind::Click);
  passed();
}

void STClick::PassEvent(const ui::PointerEvent& event, ui::PointerEvent::Kind kind) {
  for (Node* hit : input().touchableAt(event.position)) {
    // Skips the frame itself, which would otherwise handle its own forwarded tap again without
    // end.
    if (hit == &node()) continue;
    if (hit->name == "Checkmark")
      if (auto* toggle = hit->getInParents<ui::Toggle>()) hit = &toggle->node();
    // Tries the next node behind until one accepts the event, so a node that doesn't react can't
    // block the tap.
    if (input().execute(*hit, kind, event)) break;
  }
}

void STClick::tapped() {
  GuideManager::Instance().mAutoNextGuide = false;
  MessageDispatcher::SendMessage(DispatcherName::Page_NewbieGuide_ImgClick);
}

void STClick::passed() { GuideManager::Instance().CheckGoNextGuide(); }
