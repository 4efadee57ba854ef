/*
 * Places nodes in the scene tree, converts points between widgets and the world, and offers such
 * operations to scripts in a table named "Util". The C++ functions need an existing node. The
 * script functions accept null nodes and then return null, an empty value or zero, or do nothing.
 */
#include "ui/scene_objects.h"

#include "engine/engine.h"
#include "engine/input.h"
#include "engine/script/table.h"
#include "engine/ui/canvas.h"
#include "engine/ui/stage.h"
#include "engine/world/layers.h"
#include "resources/MusicManager.h"

void Util::SetParent(Node& child, Node* parent, bool reset) {
  // The local place is kept, so without `reset` the node has the same offset from its new parent
  // as it had from the old one.
  child.setParent(parent ? *parent : engine().activeScene(), Keep::LocalPlace);
  if (!reset) return;
  child.setScale(glm::vec3(1));
  child.setPosition(glm::vec3(0));
  child.setRotation({1, 0, 0, 0});
}

glm::vec3 Util::GetWidgetWorldPoint(const Node& target) {
  // A node without a rectangle counts as centred, which makes the offset below zero.
  const glm::vec2 pivot = target.rect() ? target.rect()->pivot : glm::vec2(0.5f);
  // The position is that of the pivot. With pivot (0, 0) and size 200 by 100, the middle lies
  // (100, 50) further on.
  const auto middle = target.position() + glm::vec3((glm::vec2(0.5f) - pivot) * target.size(), 0);
  // The position is relative to the parent, so the parent's matrix converts it and the target must
  // have a parent.
  return target.parent()->toWorld() * glm::vec4(middle, 1);
}

bool Util::CheckTouchUI() {
  const auto& touches = input().touches();
  // The check for an empty list must come first, because front() needs an element.
  return !touches.empty() && input().overInterface(touches.front().finger);
}

void Util::PlayUIAudio(const std::string& audioKey, bool cached) { MainManager::Music().LoadAndPlay(audioKey, cached); }

// --- functions for scripts ----------------------------------------------------------------------------------------------

namespace {

// Returns all descendants of `top`, level by level.
std::vector<Node*> below(const Node& top) {
  std::vector<Node*> all;
  for (const auto& child : top.children()) all.push_back(child.get());
  // The list is also the queue of the search: it grows while the loop runs. An index stays valid
  // when push_back moves the elements, but an iterator would not.
  for (std::size_t i = 0; i < all.size(); ++i)
    for (const auto& child : all[i]->children()) all.push_back(child.get());
  return all;
}

// Returns the path from `parent` to a node with this name; "" if there is none. Prefers a direct child.
std::string pathTo(const Node& parent, const std::string& name, const std::string& prefix = "") {
  if (parent.find(name)) return prefix + name;
  std::string path;
  // The loop goes on after a match, so the last one wins: if the children a and b both contain x,
  // the result is "b/x".
  for (const auto& child : parent.children())
    if (const auto deeper = pathTo(*child, name, prefix + child->name + "/"); !deeper.empty()) path = deeper;
  return path;
}

struct SceneObjects {};

const script::Table<SceneObjects> exposed{
    "Util",
    {{"Child", +[](Node* node, std::string subnode) { return node ? node->find(subnode) : nullptr; }},
     {"Peer", +[](Node* node, std::string subnode) { return node && node->parent() ? node->parent()->find(subnode) : nullptr; }},
     {"FindGameObjectAllChild", +[](Node* obj) { return obj ? below(*obj) : std::vector<Node*>(); }},
     {"FindChildPath", +[](Node* parent, std::string name) { return parent ? pathTo(*parent, name) : ""; }},
     {"FindCanvas",
      +[](Node* currentObject) -> Node* {
        const auto* canvas = currentObject ? currentObject->getInParents<ui::Canvas>() : nullptr;
        return canvas ? &canvas->node() : nullptr;
      }},
     {"SetGameObjectLayer",
      +[](Node* obj, std::string layerName) {
        if (obj) obj->setLayer(world::layers::number(layerName));
      }},
     {"CopyObj", +[](Node* obj) -> Node* { return obj ? &obj->copy(engine().activeScene()) : nullptr; }},
     {"GetWorldPointInWidget", +[](Node* target, glm::vec3 world) { return target ? target->toLocal(world) : glm::vec3(0); }},
     {"ScreenPointToLocalPointInRectangle",
      +[](Node* rect, glm::vec3 screen) {  // the result is relative to the rectangle's pivot
        // Subtracting pivot * size moves the origin from the corner to the pivot. In a rectangle
        // of 200 by 100 with pivot (0.5, 0.5), the point (150, 50) becomes (50, 0).
        return rect && rect->rect() ? glm::vec3(ui::pointIn(*rect, {screen.x, screen.y}) - rect->rect()->pivot * rect->size(), 0)
                                    : glm::vec3(0);
      }},
     {"FixInstantiated",
      +[](Node* source, Node* instance) {
        if (!source || !instance) return;
        instance->setRotation(source->rotation());
        instance->setScale(source->scale());
        if (source->rect()) instance->changeRect([&](Rect& rect) { rect.anchoredPosition = source->rect()->anchoredPosition; });
        else instance->setPosition(source->position());
      }},
     {"ChangeParticlesScale", +[](Node* obj, float scale, Node* parent) {
        if (!obj) return obj;
        if (parent) Util::SetParent(*obj, parent);
        // Must follow SetParent, which resets the scale to 1.
        obj->setScale(glm::vec3(scale));
        return obj;
      }}}};

}  // namespace
