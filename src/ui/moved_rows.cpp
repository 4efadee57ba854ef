/*
 * Fades rows in from 40% opacity.
 */
#include "ui/moved_rows.h"

#include "engine/tween.h"
#include "engine/ui/alpha_group.h"

void fadeInMovedRows(Scope& scope, Node& rows) {
  constexpr double seconds = 0.8;
  auto& group = rows.getOrAdd<ui::AlphaGroup>();
  // Must come before setHit(false), because an old fade's onKill turns hits on.
  tween::kill(group);
  group.setHit(false);
  group.setAlpha(0.4f);
  tween::fade(scope, group, 1, seconds).onKill([&group] { group.setHit(true); });
}
