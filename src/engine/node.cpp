/*
 * Keeps a tree in which parents own their children, and derives from it whether a node is active
 * and where it is in the world. refreshActive() passes activity down at once, while moved() only
 * marks matrices as outdated and toWorld() recalculates them on demand. addChild() brings both up
 * to date for a node that joins. Destruction has two steps: destroy() queues the node in the
 * engine, and finish() ends everything below it, then the node.
 */
#include "engine/node.h"

#include <algorithm>
#include <glm/gtc/matrix_transform.hpp>
#include <glm/gtc/quaternion.hpp>
#include <utility>

#include "engine/engine.h"

Node::~Node() = default;

void Node::setLayer(int value) {
  visit([value](Node& node) { node.layer = value; });
  engine().redraw();
}

// --- the tree ---------------------------------------------------------------------------------------------------------

Node& Node::addChild(std::string name) { return addChild(std::make_unique<Node>(std::move(name))); }

Node& Node::addChild(std::unique_ptr<Node> child) {
  Node& added = *children_.emplace_back(std::move(child));
  added.parent_ = this;
  added.moved();
  added.refreshActive();
  return added;
}

// Hands ownership from the parent to the caller, so parent_ must not be null. active_ and the
// cached matrix keep their old values until addChild() refreshes them.
std::unique_ptr<Node> Node::detach() {
  auto& siblings = parent_->children_;
  const auto at = std::ranges::find(siblings, this, &std::unique_ptr<Node>::get);
  auto self = std::move(*at);
  siblings.erase(at);
  std::exchange(parent_, nullptr)->contentChanged();
  return self;
}

void Node::setParent(Node& parent, Keep keep) {
  if (&parent == parent_) return;
  // isBelow() is also true for the node itself, so a node can't become its own parent either.
  // Otherwise, nodes would own each other in a circle.
  if (parent.isBelow(*this)) throw std::logic_error("a node can't become a child of its own child: " + name);
  // Must be read while the old parent is still set, because both values are derived from it.
  const glm::vec3 position = worldPosition();
  const glm::quat rotation = worldRotation();
  parent.addChild(detach());
  if (keep != Keep::WorldPlace) return;
  setWorldPosition(position);
  setWorldRotation(rotation);
}

std::size_t Node::siblingIndex() const {
  return parent_
             ? std::size_t(std::ranges::find(parent_->children_, this, &std::unique_ptr<Node>::get) - parent_->children_.begin())
             : 0;
}

void Node::setSiblingIndex(std::size_t index) {
  auto& siblings = parent_->children_;
  const auto from = siblings.begin() + std::ptrdiff_t(siblingIndex());
  const auto to = siblings.begin() + std::ptrdiff_t(std::min(index, siblings.size() - 1));
  // Shifts the nodes in between by one place. In A B C D, moving index 1 to 3 gives A C D B, and
  // moving 3 to 1 gives A D B C.
  if (from < to) std::rotate(from, from + 1, to + 1);
  else std::rotate(to, from, from + 1);
  parent_->moved();
}

Node* Node::child(std::string_view name) const {
  const auto at = std::ranges::find_if(children_, [name](const auto& child) { return child->name == name; });
  return at == children_.end() ? nullptr : at->get();
}

// Follows only the first child with a matching name: for "A/B", a second child named A isn't tried
// if the first one has no B.
Node* Node::find(std::string_view path) const {
  const auto slash = path.find('/');
  Node* next = child(path.substr(0, slash));
  return next && slash != path.npos ? next->find(path.substr(slash + 1)) : next;
}

Node* Node::findDeep(std::string_view name) const {
  if (auto* found = find(name)) return found;
  for (const auto& child : children_)
    if (auto* found = child->findDeep(name)) return found;
  return nullptr;
}

bool Node::isBelow(const Node& other) const {
  for (const Node* node = this; node; node = node->parent_)
    if (node == &other) return true;
  return false;
}

void Node::removeChildren() {
  while (!children_.empty()) {
    Node& last = *children_.back();
    last.destroy();
    // The engine's detachedNodes_ becomes the owner, so the node outlives its removal and the Ref
    // queued by destroy() still leads to it.
    engine().detachedNodes_.addChild(last.detach());
  }
  moved();
}

std::unique_ptr<Node> Node::copyTree() const {
  auto copy = std::make_unique<Node>(name);
  copy->tag = tag;
  copy->layer = layer;
  copy->activeSelf_ = activeSelf_;
  copy->position_ = position_;
  copy->rotation_ = rotation_;
  copy->scale_ = scale_;
  copy->rect_ = rect_;
  // Copies the children first, because components are updated in the order in which they were created. If a model contains
  // another model and both animate the same part, the animation of the outer model must run last.
  for (const auto& child : children_) copy->addChild(child->copyTree());
  for (const auto& component : components_) {
    // The copy has no parent yet and is therefore inactive, so attach() doesn't call refresh().
    // Components thus get their settings before addChild() can activate them.
    auto& added = copy->attach(component->makeAnother_);
    added.enabled_ = component->enabled_;
    added.copyFrom(*component);
  }
  return copy;
}

Node& Node::copy(Node& parent) const {
  auto copy = copyTree();
  copy->name = name + "(Clone)";
  return parent.addChild(std::move(copy));
}

// --- activity and components ------------------------------------------------------------------------------------------

void Node::setActive(bool active) {
  if (activeSelf_ == active) return;
  activeSelf_ = active;
  refreshActive();
  if (parent_) parent_->moved();  // updates the parent's layout, because layouts skip hidden children
}

// Updates active_ of this node and of all nodes below it. The loops use indexes instead of iterators, because callbacks may add
// or remove nodes and components.
void Node::refreshActive() {
  // A node without a parent becomes inactive here, even if activeSelf_ is true.
  const bool active = activeSelf_ && parent_ && parent_->active_;
  if (active == active_) return;
  active_ = active;
  // A callback may change the activity again. The nested call then handles the components and
  // children itself, so this loop stops once active_ differs.
  for (std::size_t i = 0; i < components_.size() && active_ == active; ++i) guarded(name, [&] { components_[i]->refresh(); });
  for (std::size_t i = 0; i < children_.size() && active_ == active; ++i) children_[i]->refreshActive();
}

Component& Node::attach(std::unique_ptr<Component> (*make)()) {
  auto& added = *components_.emplace_back(make());
  added.node_ = this;
  added.makeAnother_ = make;
  if (auto* behaviour = dynamic_cast<Behaviour*>(&added)) engine().addToFrame(*behaviour);
  if (active_) added.refresh();
  return added;
}

// Ends children before components, and the newest component first. die() comes last, so a Ref to
// this node still works while they finish.
void Node::finish() {
  isEnding_ = true;
  active_ = false;
  for (std::size_t i = 0; i < children_.size(); ++i) children_[i]->finish();
  for (std::size_t i = components_.size(); i-- > 0;) components_[i]->finish();
  die();
}

void Node::destroy() {
  // The exchange queues a node only once, however often destroy() is called.
  if (!std::exchange(isEnding_, true)) engine().endingNodes_.push_back(Ref(this));
}

void Node::remove(Component& component) {
  component.finish();
  std::erase_if(components_, [&](const auto& held) { return held.get() == &component; });
  engine().redraw();
}

// --- place ------------------------------------------------------------------------------------------------------------

glm::vec3 Node::position() const {
  if (!rect_ || !parent_ || !parent_->rect_) return position_;
  return {rect_->positionIn(parent_->size(), parent_->rect_->pivot), position_.z};
}

void Node::setPosition(glm::vec3 position) {
  if (position == this->position()) return;
  if (rect_ && parent_ && parent_->rect_) {
    const glm::vec3 by = position - this->position();
    // The position is calculated from the rectangle here, so the offset changes by the difference:
    // going from x = 10 to x = 15 adds 5. Only z is stored directly.
    rect_->anchoredPosition += glm::vec2(by);
    position_.z = position.z;
  } else {
    position_ = position;
  }
  moved();
}

void Node::setRotation(glm::quat rotation) {
  if (rotation == rotation_) return;
  rotation_ = rotation;
  moved();
}

void Node::setScale(glm::vec3 scale) {
  if (scale == scale_) return;
  scale_ = scale;
  moved();
}

void Node::setRect(const Rect& rect) {
  if (rect_ == rect) return;
  rect_ = rect;
  moved();
}

glm::vec2 Node::size() const {
  if (!rect_) return {0, 0};
  return rect_->sizeIn(parent_ ? parent_->size() : glm::vec2(0));
}

const glm::mat4& Node::toWorld() const {
  if (!placed_) {
    const glm::mat4 local = glm::scale(glm::translate(glm::mat4(1), position()) * glm::mat4_cast(rotation_), scale_);
    // This also places all nodes above. moved() relies on that when it stops at a node that isn't
    // placed.
    toWorld_ = parent_ ? parent_->toWorld() * local : local;
    placed_ = true;
  }
  return toWorld_;
}

void Node::setWorldPosition(glm::vec3 position) { setPosition(parent_ ? parent_->toLocal(position) : position); }

glm::quat Node::worldRotation() const { return parent_ ? parent_->worldRotation() * rotation_ : rotation_; }

void Node::setWorldRotation(glm::quat rotation) {
  setRotation(parent_ ? glm::inverse(parent_->worldRotation()) * rotation : rotation);
}

glm::vec3 Node::toLocal(glm::vec3 world) const { return glm::vec3(glm::inverse(toWorld()) * glm::vec4(world, 1)); }

void Node::contentChanged() {
  engine().redraw();
  ++changes_;
  if (parent_) ++parent_->changes_;
}

void Node::moved() {
  // Comes before the check, so that the change is counted even if the matrix is already outdated.
  contentChanged();
  if (!placed_) return;  // this node and all nodes below it are already marked as moved
  placed_ = false;
  for (const auto& child : children_) child->moved();
}
