#pragma once
// A component adds an appearance or a behaviour to a node. Its constructor runs before node() is set: to use the node, override
// onCreate().
#include <memory>

#include "engine/object.h"
#include "engine/scope.h"

class Node;

class Component : public Object {
public:
  Node& node() const { return *node_; }
  Scope& scope() { return scope_; }

  bool enabled() const { return enabled_; }
  void setEnabled(bool enabled);
  void destroy();       // takes effect at the end of the frame
  bool active() const;  // true if the component is enabled, and its node and all parents are active

protected:
  // Callbacks. On an inactive node, onCreate() is called when the node becomes active for the first time.
  virtual void onCreate() {}
  virtual void onEnable() {}
  virtual void onDisable() {}
  virtual void onDestroy() {}  // afterwards, the subscriptions, delays, tweens and tasks in scope() end

  // Called on the new component when a node is copied. Override it to copy the settings of the original component, which has the
  // same class. Don't copy event handlers.
  virtual void copyFrom(const Component&) {}

private:
  friend class Node;
  Node* node_ = nullptr;
  Scope scope_;
  bool enabled_ = true, created_ = false, running_ = false;
  std::unique_ptr<Component> (*makeAnother_)() = nullptr;

  void refresh();  // calls onCreate(), onEnable() or onDisable() if the component's state has changed
  void finish();
};

// A component that is updated in every frame while it is active. Components that were created earlier are updated first.
class Behaviour : public Component {
protected:
  virtual void onStart() {}  // called once, before the first update
  virtual void onUpdate() {}
  virtual void onFixedUpdate() {}
  virtual void onLateUpdate() {}

private:
  friend class Engine;
  friend class Node;
  bool started_ = false;
};
