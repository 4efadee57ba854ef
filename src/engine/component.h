#pragma once
// What a node can do. A component's constructor has no side effects: it isn't on its node yet.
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
  void destroy();       // at the frame's end
  bool active() const;  // enabled, on a node that is active with all its parents

protected:
  // In this order. On an inactive node creation waits for the first activation.
  virtual void onCreate() {}
  virtual void onEnable() {}
  virtual void onDisable() {}
  virtual void onDestroy() {}  // everything still stands; the scope ends right after it

  // Takes over the authored values of another component of the same class, when its node is copied.
  virtual void copyFrom(const Component&) {}

private:
  friend class Node;
  Node* node_ = nullptr;
  Scope scope_;
  bool enabled_ = true, created_ = false, running_ = false;
  std::unique_ptr<Component> (*makeAnother_)() = nullptr;

  void refresh();  // creates, enables or disables it, as its node now stands
  void finish();
};

// A component with a part in every frame. Updates run in the order of creation.
class Behaviour : public Component {
protected:
  virtual void onStart() {}  // once, before its first update
  virtual void onUpdate() {}
  virtual void onFixedUpdate() {}
  virtual void onLateUpdate() {}

private:
  friend class Engine;
  friend class Node;
  bool started_ = false;
};
