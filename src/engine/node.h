#pragma once
// An object of a scene. It has a name, a position, children, and components for its appearance and behaviour.
#include <glm/ext/matrix_float4x4.hpp>
#include <glm/ext/quaternion_float.hpp>
#include <glm/vec3.hpp>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/component.h"
#include "engine/rect.h"

enum class Keep { WorldPlace, LocalPlace };

class Node final : public Object {
public:
  explicit Node(std::string name = "") : name(std::move(name)) {}
  ~Node() override;

  std::string name, tag;
  int layer = 0;  // decides which cameras show the node; setLayer() also changes all nodes below this one
  void setLayer(int value);

  // --- the tree. The UI draws children in their order, so the last child is in front.
  Node* parent() const { return parent_; }
  const std::vector<std::unique_ptr<Node>>& children() const { return children_; }
  Node& addChild(std::string name);
  Node& addChild(std::unique_ptr<Node> child);
  void setParent(Node& parent, Keep keep = Keep::WorldPlace);
  std::size_t siblingIndex() const;
  void setSiblingIndex(std::size_t index);  // an index that is too large moves the node to the end

  Node* child(std::string_view name) const;
  Node* find(std::string_view path) const;      // such as "Tran_list/Txt_name"; also finds inactive nodes
  Node* findDeep(std::string_view name) const;  // like find(), but the path's first node can be anywhere below this node
  bool isBelow(const Node& other) const;        // also true if `other` is this node

  // Destroys the node and all nodes below it at the end of the frame. Until then, the node stays in the scene.
  void destroy();

  Node& copy(Node& parent) const;  // the copy of "X" is named "X(Clone)"; its components have the same settings, but no callbacks
  void removeChildren();           // detaches all children now, and destroys them at the end of the frame

  // --- activity
  bool activeSelf() const { return activeSelf_; }
  bool active() const { return active_; }  // true if the node and all its parents are active
  void setActive(bool active);

  // --- components
  template <class T>
  T& add();
  template <class T>
  T* get() const;  // the first component of this type or of a derived class; null if there is none
  template <class T>
  T& getOrAdd() {
    auto* component = get<T>();
    return component ? *component : add<T>();
  }
  template <class T>
  T* getInParents() const;  // also searches the node itself
  template <class T>
  T* getBelow() const;  // also searches the node itself, and inactive nodes
  template <class Visit>
  void visit(Visit&& visit);  // visits the node and all nodes below it, depth first
  const std::vector<std::unique_ptr<Component>>& components() const { return components_; }

  // --- position. UI nodes have a rectangle, which determines their local position.
  glm::vec3 position() const;
  void setPosition(glm::vec3 position);
  const glm::quat& rotation() const { return rotation_; }
  void setRotation(glm::quat rotation);
  glm::vec3 scale() const { return scale_; }
  void setScale(glm::vec3 scale);

  const glm::mat4& toWorld() const;
  glm::vec3 worldPosition() const { return toWorld()[3]; }
  void setWorldPosition(glm::vec3 position);
  glm::quat worldRotation() const;
  void setWorldRotation(glm::quat rotation);
  glm::vec3 toLocal(glm::vec3 world) const;

  const std::optional<Rect>& rect() const { return rect_; }
  void setRect(const Rect& rect);
  template <class Change>
  void changeRect(Change change) {  // example: node.changeRect([](Rect& rect) { rect.pivot.x = 0; })
    Rect rect = rect_.value_or(Rect{});
    change(rect);
    setRect(rect);
  }
  glm::vec2 size() const;  // current size; 0 for a node without a rectangle

  // Counts changes of the position or content of this node and its direct children. A layout is recalculated after such a change.
  std::uint32_t changes() const { return changes_; }
  void contentChanged();

private:
  friend class Component;
  friend class Engine;

  Node* parent_ = nullptr;
  std::vector<std::unique_ptr<Node>> children_;
  std::vector<std::unique_ptr<Component>> components_;
  bool activeSelf_ = true, active_ = false, isEnding_ = false;

  glm::vec3 position_{0}, scale_{1};
  glm::quat rotation_{1, 0, 0, 0};
  std::optional<Rect> rect_;
  mutable glm::mat4 toWorld_{1};
  mutable bool placed_ = false;
  std::uint32_t changes_ = 0;

  Component& attach(std::unique_ptr<Component> (*make)());
  std::unique_ptr<Node> detach();
  std::unique_ptr<Node> copyTree() const;
  void remove(Component& component);
  void refreshActive();
  void moved();   // marks the cached world matrix (toWorld_) of this node and of all nodes below it as outdated
  void finish();  // calls finish() of all children and components; afterwards every Ref to the node is null
};

template <class T>
T& Node::add() {
  // Avoids std::make_unique<T>(), because compiling a std::unique_ptr<T> for each component class takes time.
  return static_cast<T&>(attach([] { return std::unique_ptr<Component>(new T()); }));
}

template <class T>
T* Node::get() const {
  for (const auto& component : components_)
    if (auto* found = dynamic_cast<T*>(component.get())) return found;
  return nullptr;
}

template <class T>
T* Node::getInParents() const {
  for (const Node* node = this; node; node = node->parent_)
    if (auto* found = node->get<T>()) return found;
  return nullptr;
}

template <class T>
T* Node::getBelow() const {
  if (auto* found = get<T>()) return found;
  for (const auto& child : children_)
    if (auto* found = child->getBelow<T>()) return found;
  return nullptr;
}

template <class Visit>
void Node::visit(Visit&& visit) {
  visit(*this);
  for (std::size_t i = 0; i < children_.size(); ++i) children_[i]->visit(visit);
}
