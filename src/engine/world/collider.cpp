/*
 * Keeps the space's list of colliders in step with which are enabled.
 */
#include "engine/world/collider.h"

#include "engine/world/space.h"

namespace world {

void Collider::onEnable() { space().colliders.join(*this); }
void Collider::onDisable() { space().colliders.leave(*this); }

}  // namespace world
