#include "ui/STClick.h"

#include <glm/common.hpp>

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/display.h"
#include "engine/input.h"
#include "engine/ui/stage.h"
#include "engine/ui/toggle.h"
#include "features/guide/GuideManager.h"

void STClick::OnPointerClick(const ui::PointerEvent& event) {
  auto tap = event;
  if (const auto frame = ui::stage().visibleArea(node())) {  // a tap beside the control counts as a tap near its edge
    const float beside = (margin + 1) * display().scale();
    tap.position = glm::clamp(tap.position, frame->min + beside, frame->max - beside);
  }
  tapped();
  PassEvent(tap, ui::PointerEvent::Kind::Click);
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
