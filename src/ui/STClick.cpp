#include "ui/STClick.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/input.h"
#include "engine/log.h"
#include "engine/ui/toggle.h"

void STClick::OnPointerClick(const ui::PointerEvent& event) {
  notBuilt("GuideManager.mAutoNextGuide");
  MessageDispatcher::SendMessage(DispatcherName::Page_NewbieGuide_ImgClick);
  PassEvent(event, ui::PointerEvent::Kind::Click);
}

void STClick::PassEvent(const ui::PointerEvent& event, ui::PointerEvent::Kind kind) {
  const auto hits = input().cast(event.position);
  if (hits.empty()) return;
  for (Node* hit : hits) {
    if (hit == &node()) continue;
    if (hit->name == "Checkmark")
      if (auto* toggle = hit->getInParents<ui::Toggle>()) hit = &toggle->node();
    if (input().execute(*hit, kind, event)) break;
  }
  notBuilt("GuideManager.CheckGoNextGuide");
}
