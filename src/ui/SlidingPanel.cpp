/*
 * Moves the panel between two marker nodes: slide() blocks the handle and animates, then place()
 * sets the final state and unblocks it.
 */
#include "ui/SlidingPanel.h"

#include "engine/tween.h"

void SlidingPanel::place(bool out) const {
  panel.node().setPosition((out ? shown : hidden).node().position());
  arrow.node().setScale({out ? 1 : -1, 1, 1});
  handle->setHit(true);
}

void SlidingPanel::slide(Scope& scope, bool out) const {
  handle->setHit(false);
  tween::localMove(scope, panel.node(), (out ? shown : hidden).node().position(), 0.5).onDone([this, out] { place(out); });
}
