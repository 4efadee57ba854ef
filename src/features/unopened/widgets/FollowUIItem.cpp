/*
 * Each update turns the target's world position into a canvas position for the node, once the
 * target, the canvas and a main camera exist.
 */
#include "features/unopened/widgets/FollowUIItem.h"

#include "engine/display.h"
#include "engine/engine.h"
#include "engine/world/camera.h"

void FollowUIItem::onStart() {
  if (!target) target = engine().find("Enemy1");
  if (!canvas) canvas = node().parent();
}

void FollowUIItem::onUpdate() {
  if (target && canvas && world::Camera::main())
    node().changeRect([this](Rect& rect) { rect.anchoredPosition = GetWorldToCanvas(target->worldPosition()); });
}

glm::vec2 FollowUIItem::GetWorldToCanvas(glm::vec3 world) const {
  const glm::vec2 seen(world::Camera::main()->worldToScreen(world)), screen(display().pixels());
  // A target at 0.25 of the screen width lands -0.25 canvas widths from the centre.
  return canvas->size() * (seen / screen - 0.5f);
}
