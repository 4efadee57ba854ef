/*
 * Creates a copy of the picture on the canvas when the drag begins, moves it with each drag event
 * and destroys it at the end or when the node is disabled.
 */
#include "ui/DragUI.h"

#include <utility>

#include "engine/display.h"

using Kind = ui::PointerEvent::Kind;

void DragUI::Init(Node& canvas, Picture picture, OnEndDragCallback callback) {
  canv = canvas;
  picture_ = std::move(picture);
  mOnEndDragCallback = std::move(callback);
}

bool DragUI::handles(Kind kind) const { return kind == Kind::BeginDrag || kind == Kind::Drag || kind == Kind::EndDrag; }

void DragUI::handle(Kind kind, const ui::PointerEvent& event) {
  if (kind == Kind::BeginDrag) OnBeginDrag();
  if (dragObj) ObjFollowMouse(event);
  if (kind == Kind::EndDrag) OnEndDrag(event);
}

void DragUI::OnBeginDrag() {
  const auto* shown = canv && picture_ ? picture_() : nullptr;
  if (!shown) return;
  Node& dragged = canv->addChild("dragObj");
  dragged.setRect({.sizeDelta = node().size()});
  auto& image = dragged.add<ui::Image>();
  image.setSprite(shown->sprite());
  // Keeps the picture under the pointer from becoming the drop target itself.
  image.setHit(false);
  dragObj = dragged;
}

void DragUI::ObjFollowMouse(const ui::PointerEvent& event) { dragObj->setWorldPosition(display().toWorld(event.position)); }

void DragUI::OnEndDrag(const ui::PointerEvent& event) {
  if (!dragObj) return;
  if (const auto dropped = event.over ? std::exchange(mOnEndDragCallback, {}) : nullptr) dropped(node(), *event.over);
  // Checked again, because the callback may disable this node, and onDisable() has then already
  // destroyed the picture.
  if (dragObj) dragObj->destroy();
  dragObj = {};
}

void DragUI::onDisable() {
  if (dragObj) dragObj->destroy();
}
