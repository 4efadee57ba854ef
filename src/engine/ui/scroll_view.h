#pragma once
// A window on a larger content: the first child of its child "Viewport", or without one its own first child.
#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class ScrollView : public Behaviour, public PointerHandler {
public:
  // Once in a frame in which the content has moved, whoever moved it; never inside a setter.
  Signal<glm::vec2> moved;

  Node* content() const;
  void setContent(Node& content) { content_.set(&content); }
  Node& viewport() const;

  // 0 to 1. Horizontal: 0 is the left end; vertical: 1 is the top.
  glm::vec2 position() const;
  void setPosition(glm::vec2 position);
  void setHorizontalPosition(float position) { setPosition({position, this->position().y}); }
  void setVerticalPosition(float position) { setPosition({this->position().x, position}); }

  bool horizontal = false, vertical = true;  // where the player may move it
  bool inertia = true, elastic = true;
  void stop() { speed_ = {0, 0}; }  // where it is now

  // The player's drags; also for whoever passes on those of another object.
  void beginDrag(const PointerEvent& event);
  void drag(const PointerEvent& event);
  void endDrag(const PointerEvent& event);

  bool handles(PointerEvent::Kind kind) const override;
  void handle(PointerEvent::Kind kind, const PointerEvent& event) override;

protected:
  void onLateUpdate() override;
  void onDisable() override;
  void copyFrom(const Component& other) override;

private:
  ChildLink content_{*this, ""}, viewport_{*this, "Viewport"};
  glm::vec2 speed_{0};        // points a second
  glm::vec2 grabbed_{0};      // where in the viewport the finger took hold
  glm::vec2 contentThen_{0};  // and where the content stood
  glm::vec2 lastPlace_{0};    // of the content, a frame ago
  glm::vec2 last_{0};         // the position that was told last
  bool dragging_ = false, told_ = false;
  Ref<Node> around_;  // who gets the present drag instead

  struct Extent {
    glm::vec2 low, size;  // the content's lower left corner and size, in points from the viewport's lower left corner
  };
  Extent extent(const Node& content) const;
  glm::vec2 beyond(const Extent& extent) const;  // how far it must come back to cover the viewport
  void moveBy(Node& content, glm::vec2 points);
  void glide(Node& content, float seconds);
};

}  // namespace ui
