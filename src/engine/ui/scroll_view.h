#pragma once
// Shows a part of its content and lets the player scroll. By default, the content is the first child of the node "Viewport", or
// of this object if it has no "Viewport".
#include <optional>

#include "engine/signal.h"
#include "engine/ui/child_link.h"
#include "engine/ui/pointer_event.h"

namespace ui {

class ScrollView : public Behaviour, public PointerHandler {
public:
  // called once in each frame in which position() has changed
  Signal<glm::vec2> moved;

  Node* content() const;
  void setContent(Node& content) { content_.set(&content); }
  Node& viewport() const;

  // 0 to 1. Horizontal: 0 is the left end; vertical: 1 is the top.
  glm::vec2 position() const;
  void setPosition(glm::vec2 position);
  void setHorizontalPosition(float position) { setPosition({position, this->position().y}); }
  void setVerticalPosition(float position) { setPosition({this->position().x, position}); }

  bool horizontal = false, vertical = true;  // directions in which the player can scroll
  bool inertia = true, elastic = true;
  void stop() { speed_ = {0, 0}; }  // ends the movement that `inertia` causes after a drag

  // Handle the player's drags. Another object can forward its own drags to these functions.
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
  glm::vec2 speed_{0};             // points per second
  glm::vec2 grabbed_{0};           // position of the finger in the viewport when the drag began
  glm::vec2 contentAtGrab_{0};     // position of the content when the drag began
  glm::vec2 lastPlace_{0};         // position of the content in the last frame
  std::optional<glm::vec2> last_;  // position() in the last frame
  bool dragging_ = false;
  Ref<Node> outerTarget_;  // the object that handles the current drag instead of this list

  struct Extent {
    glm::vec2 low, size;  // in points; `low`: the content's lower left corner, relative to that of the viewport
  };
  Extent extent(const Node& content) const;
  glm::vec2 beyond(const Extent& extent) const;  // how far the content must move back if it was scrolled beyond its end
  void moveBy(Node& content, glm::vec2 points);
  void glide(Node& content, float seconds);
};

}  // namespace ui
