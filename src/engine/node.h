#pragma once
// An object of a scene: a name, a place, children, and components that give it a look and a behaviour.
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
  int layer = 0;  // which cameras see it; set for a whole subtree with setLayer
  void setLayer(int value);

  // --- the tree. Child order is drawing order.
  Node* parent() const { return parent_; }
  const std::vector<std::unique_ptr<Node>>& children() const { return children_; }
  Node& addChild(std::string name);
  Node& addChild(std::unique_ptr<Node> child);
  void setParent(Node& parent, Keep keep = Keep::WorldPlace);
  std::size_t siblingIndex() const;
  void setSiblingIndex(std::size_t index);  // beyond the last: the last

  Node* child(std::string_view name) const;
  Node* find(std::string_view path) const;      // "Tran_list/Txt_name"; inactive ones too
  Node* findDeep(std::string_view name) const;  // a path, else the first of that name below, depth first
  bool isBelow(const Node& other) const;        // itself included

  // At the frame's end, whole, with all below. Twice is harmless; until then it stays as it is.
  void destroy();

  Node& copy(Node& parent) const;  // named "X(Clone)"; components come along with their authored values
  void removeChildren();           // detached at once, last to first; destroyed at the frame's end

  // --- activity
  bool activeSelf() const { return activeSelf_; }
  bool active() const { return active_; }  // with all its parents
  void setActive(bool active);

  // --- components
  template <class T>
  T& add();
  template <class T>
  T* get() const;  // the first one; T may be a base class
  template <class T>
  T& getOrAdd() {
    auto* component = get<T>();
    return component ? *component : add<T>();
  }
  template <class T>
  T* getInParents() const;  // its own included
  template <class T>
  T* getBelow() const;  // its own included, inactive ones too
  template <class Visit>
  void visit(Visit&& visit);  // itself and all below, depth first
  const std::vector<std::unique_ptr<Component>>& components() const { return components_; }

  // --- place. Interface nodes have a rectangle, and their local position follows from it.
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
  void changeRect(Change change) {  // node.changeRect([](Rect& rect) { rect.pivot.x = 0; })
    Rect rect = rect_.value_or(Rect{});
    change(rect);
    setRect(rect);
  }
  glm::vec2 size() const;  // as laid out; none for a node without a rectangle

  // Grows when its place or content changes, or those of a child: layouts look again then.
  std::uint32_t changes() const { return changes_; }
  void contentChanged();

private:
  friend class Component;
  friend class Engine;

  Node* parent_ = nullptr;
  std::vector<std::unique_ptr<Node>> children_;
  std::vector<std::unique_ptr<Component>> components_;
  bool activeSelf_ = true, active_ = false, dying_ = false;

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
  void moved();   // it or a parent has another place or size
  void finish();  // children, components and scopes end; then its handles read as none
};

template <class T>
T& Node::add() {
  // Not make_unique: that pointer's own type takes the compiler long, in each file and for each kind of component.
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
