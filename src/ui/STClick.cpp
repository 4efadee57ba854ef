#include "ui/STClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/input.h"
#include "engine/ui/toggle.h"
#include "features/guide/GuideManager.h"

void STClick::OnPointerClick(const ui::PointerEvent& event) {
  tapped();
  PassEvent(event, ui::PointerEvent::Kind::Click);
  passed();
}

void STClick::PassEvent(const ui::PointerEvent& event, ui::PointerEvent::Kind kind) {
  for (Node* hit : input().touchableAt(event.position)) {
    if (hit == &node()) continue;
    if (hit->name == "Checkmark")
      if (auto* toggle = hit->getInParents<ui::Toggle>()) hit = &toggle->node();
    if (input().execute(*hit, kind, event)) break;
  }
}

void STClick::tapped() {
  GuideManager::Instance().mAutoNextGuide = false;
  MessageDispatcher::SendMessage(DispatcherName::Page_NewbieGuide_ImgClick);
}

void STClick::passed() { GuideManager::Instance().CheckGoNextGuide(); }
