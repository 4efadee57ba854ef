/*
 * Moves a component through its callbacks: refresh() compares the stored state with what should
 * hold now, and finish() takes it down in reverse order.
 */
#include "engine/component.h"

#include "engine/engine.h"
#include "engine/node.h"

void Component::setEnabled(bool enabled) {
  enabled_ = enabled;
  refresh();
}

bool Component::active() const { return enabled_ && node_ && node_->active(); }

void Component::destroy() { engine().endingComponents_.push_back(Ref(this)); }

void Component::refresh() {
  if (!created_ && node_->active()) {
    // Set before the call, so that a refresh() from inside onCreate() can't create twice.
    created_ = true;
    onCreate();
  }
  if (const bool run = created_ && active(); run != running_) {
    running_ = run;
    run ? onEnable() : onDisable();
  }
  engine().redraw();
}

void Component::finish() {
  if (std::exchange(running_, false)) guarded("disabling a component", [this] { onDisable(); });
  if (std::exchange(created_, false)) guarded("destroying a component", [this] { onDestroy(); });
  scope_.end();
  die();
}
