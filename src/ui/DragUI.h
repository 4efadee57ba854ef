#pragma once
// Lets the player drag a row's picture and drop it on another node.
#include <functional>

#include "engine/ui/image.h"
#include "engine/ui/pointer_event.h"

class DragUI : public Component, public ui::PointerHandler {
public:
  using Picture = std::function<const ui::Image*()>;  // returns the picture to drag; null if the row can't be dragged
  using OnEndDragCallback = std::function<void(Node& row, Node& droppedOn)>;

  // `callback` runs only once, for the first drop on a node.
  void Init(Node& canvas, Picture picture, OnEndDragCallback callback);

  bool handles(ui::PointerEvent::Kind kind) const override;
  void handle(ui::PointerEvent::Kind kind, const ui::PointerEvent& event) override;

protected:
  void onDisable() override;

private:
  Ref<Node> canv, dragObj;
  Picture picture_;
  OnEndDragCallback mOnEndDragCallback;

  void OnBeginDrag();
  void ObjFollowMouse(const ui::PointerEvent& event);
  void OnEndDrag(const ui::PointerEvent& event);
};
