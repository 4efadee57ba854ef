/*
 * Turns the elements of a markup file into nodes and components, a limited number per call, so
 * that the work can be spread over frames. The constructor puts the file's root on the stack
 * `levels_`; build() takes the next element from the last level, and make() chooses by its name
 * how to handle it. Elements with content push further levels instead of recursing, so an object's
 * inside is finished before its next sibling begins. Model files come from a cache that the
 * builders share.
 */
#include "engine/world/scene_builder.h"

#include <iterator>
#include <limits>
#include <map>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/markup.h"
#include "engine/world/animator.h"
#include "engine/world/authored.h"
#include "engine/world/figure.h"
#include "engine/world/scene_elements.h"

namespace world {

namespace {

// Returns the .xml or .glb file of a model. An update can replace one by the other, so an updated file has priority.
std::filesystem::path modelFile(std::string_view name) {
  const auto xml = fmt::format("models/{}.xml", name), glb = fmt::format("models/{}.glb", name);
  const auto layout = files::newest(xml), figure = files::newest(glb);
  // A path from newest() that differs from content() means that an update brought the file. An
  // updated .glb wins, even over an updated .xml; if neither was updated, the .glb wins if it
  // exists. If there is no file at all, the result is the .xml path.
  const bool isFigure = figure != files::content(glb) || (layout == files::content(xml) && std::filesystem::exists(figure));
  return isFigure ? figure : layout;
}

struct Model {  // a model's file. If it can't be used, both pointers are null.
  std::filesystem::path file;
  std::shared_ptr<const pugi::xml_document> document;
  std::shared_ptr<const Figure> figure;
  explicit operator bool() const { return document || figure; }
};

struct Models {  // cache of model files
  std::map<std::string, Model, std::less<>> known;

  // An unusable model is stored too, with null pointers, so its file isn't read again until the
  // cache is cleared. The reference survives later insertions, because a std::map doesn't move its
  // elements; enterModel() relies on this when it calls itself.
  const Model& read(std::string_view name) {
    const auto model = known.find(name);
    if (model != known.end()) return model->second;
    Model fresh{.file = modelFile(name)};
    if (fresh.file.extension() == ".glb") fresh.figure = Figure::load(fresh.file);
    else fresh.document = markup::read(fresh.file);
    return known.emplace(name, std::move(fresh)).first->second;
  }
};

void apply(const std::filesystem::path& file, const pugi::xml_node& element, Node& node,
           std::initializer_list<std::string_view> done = {}) {
  for (const auto& attribute : element.attributes()) {
    if (std::ranges::find(done, attribute.name()) != done.end()) continue;
    try {
      scene_elements::apply(node, attribute.name(), attribute.value());
    } catch (const markup::Unusable& problem) {
      markup::complain(file, element, fmt::format("{}: {}", attribute.name(), problem.what()));
    }
  }
}

}  // namespace

SceneBuilder::SceneBuilder(const std::filesystem::path& file, Node& parent) {
  const auto document = markup::read(file);
  found_ = document != nullptr;
  if (!found_) return;
  const auto elements = document->document_element().children();
  topLevelCount_ = std::distance(elements.begin(), elements.end());
  levels_.push_back({file, document, document->document_element().first_child(), &parent, {}});
}

// The + 1 avoids a division by zero for an empty file, and keeps the result below 1 until the
// stack is empty: with 4 top-level nodes it reaches 4 / 5.
float SceneBuilder::progress() const { return levels_.empty() ? 1 : float(topLevelDone_) / float(topLevelCount_ + 1); }

bool SceneBuilder::build(int elements) {
  while (!levels_.empty() && elements > 0) {
    // A copy, because make() can push levels, and the vector may then move its contents.
    const Level place = levels_.back();
    if (!place.next) {
      levels_.pop_back();
      continue;
    }
    // Comments and text count here, as they do in topLevelCount_.
    if (levels_.size() == 1) ++topLevelDone_;
    // Must happen before make(), since afterwards the last level can be a different one.
    levels_.back().next = place.next.next_sibling();
    if (place.next.type() != pugi::node_element) continue;
    make(place);
    --elements;
  }
  // Can be false although the last element was just built: finished levels are removed in the next
  // round of the loop.
  return levels_.empty();
}

void SceneBuilder::make(const Level& place) {
  const std::string_view kind = place.next.name();
  if (authored::find(kind)) return makeComponent(place);
  if (kind == "repeat") return makeCopies(place);
  if (kind == "clip") return makeClip(place);
  if (kind == "material") return changeMaterial(place);
  if (kind != "model" && !scene_elements::known(kind))
    return markup::complain(place.file, place.next, "there is nothing of this kind");
  Node& node = place.parent->addChild("");
  if (kind != "model") scene_elements::add(kind, node);
  apply(place.file, place.next, node, {"of"});
  // Pushed before the model's own content, which therefore lies higher on the stack and is built
  // first. This lets a `material` element inside a `model` find the shapes that it changes.
  levels_.push_back({place.file, place.document, place.next.first_child(), &node, place.models});
  if (kind != "model") return;
  const std::string_view name = place.next.attribute("of").value();
  if (node.name.empty()) node.name = name;
  if (!enterModel(name, node, place.models))
    markup::complain(place.file, place.next, fmt::format("there is no model {}, or it contains itself", name));
}

// Continues with the content of a model, which is added to `node`. `models` are the names of the models that contain this one.
// Returns false if there is no such model, or if it contains itself.
bool SceneBuilder::enterModel(std::string_view name, Node& node, Names models) {
  // `models` is a copy for this branch, so a house can contain the same door twice, but that door
  // can't contain the house.
  if (std::ranges::find(models, name) != models.end()) return false;
  models.emplace_back(name);
  const auto& model = engine().service<Models>().read(name);
  if (model.document)
    levels_.push_back({model.file, model.document, model.document->document_element().first_child(), &node, models});
  if (!model.figure) return model.document != nullptr;
  const auto nodes = model.figure->build(node);
  for (std::size_t i = 0; i < nodes.size(); ++i)
    if (const auto& inner = model.figure->parts()[i].model;
        !inner.empty() && !enterModel(inner, nodes[i]->addChild(inner), models))
      logs::once(logs::Kind::Error, fmt::format("{}: there is no model {}, or it contains itself", model.file.string(), inner));
  return true;
}

// Changes the colour or other attributes of a figure's material and its copies, such as "coat.001".
void SceneBuilder::changeMaterial(const Level& place) {
  const std::string_view name = place.next.attribute("name").value();
  bool found = false;
  // Reaches only nodes that exist by now, so shapes built later keep their own attributes.
  place.parent->visit([&](Node& node) {
    if ((node.name != name && withoutCopyNumber(node.name) != name) || !node.get<Shape>()) return;
    found = true;
    apply(place.file, place.next, node, {"name"});
  });
  if (!found) markup::complain(place.file, place.next, fmt::format("there is no material {}", name));
}

void SceneBuilder::makeCopies(const Level& place) {
  glm::vec3 step{0};
  int count = 0;
  try {
    authored::read(place.next.attribute("count").value(), count);
    // The nodes and levels of the copies are made at once and count as one element in build(), so
    // its limit doesn't spread them over frames.
    if (count > 100'000) throw markup::Unusable("count can't be above 100000");
    authored::read(place.next.attribute("step").value(), step);
  } catch (const markup::Unusable& problem) {
    return markup::complain(place.file, place.next, problem.what());
  }
  Node& row = place.parent->addChild("");
  apply(place.file, place.next, row, {"count", "step"});
  for (int i = 0; i < count; ++i) {
    Node& copy = row.addChild("");
    copy.setPosition(step * float(i));
    // The levels start at the same first child, so the content is built anew for each copy. The
    // last copy is built first, since it is on top of the stack.
    levels_.push_back({place.file, place.document, place.next.first_child(), &copy, place.models});
  }
}

// Adds the component to the enclosing object, not to a new node. If a field can't be set, this is
// reported and the component stays. No level is pushed, so child elements are ignored.
void SceneBuilder::makeComponent(const Level& place) {
  const auto& kind = *authored::find(place.next.name());
  Component& component = kind.add(*place.parent);
  for (const auto& attribute : place.next.attributes()) {
    const auto field = kind.fields.find(attribute.name());
    try {
      if (field == kind.fields.end()) throw markup::Unusable("it has no such field");
      field->second(component, attribute.value());
    } catch (const markup::Unusable& problem) {
      markup::complain(place.file, place.next, fmt::format("{}: {}", attribute.name(), problem.what()));
    }
  }
}

void SceneBuilder::makeClip(const Level& place) {
  const auto& element = place.next;
  const auto read = [&](const pugi::xml_node& from, const char* name, auto& value) {
    const auto attribute = from.attribute(name);
    try {
      // A missing attribute leaves the default value of the clip or swing.
      if (attribute) authored::read(attribute.value(), value);
    } catch (const markup::Unusable& problem) {
      markup::complain(place.file, from, fmt::format("{}: {}", name, problem.what()));
    }
  };
  Animator::Clip clip;
  read(element, "name", clip.name);
  read(element, "seconds", clip.seconds);
  read(element, "repeat", clip.repeat);
  for (const auto& each : element.children("swing")) {
    auto& swing = clip.swings.emplace_back();
    read(each, "of", swing.of);
    read(each, "turn", swing.turn);
    read(each, "move", swing.move);
    read(each, "times", swing.times);
    read(each, "start", swing.start);
  }
  place.parent->getOrAdd<Animator>().add(std::move(clip));
}

Node* SceneBuilder::model(std::string_view name, Node& parent) {
  if (!engine().service<Models>().read(name)) {
    logs::once(logs::Kind::Error, fmt::format("there is no model {}", name));
    return nullptr;
  }
  Node& node = parent.addChild(std::string(name));
  SceneBuilder builder;
  // The result can be ignored: the model was found usable above, and with an empty list of
  // containing models there can't be a cycle yet.
  builder.enterModel(name, node, {});
  builder.build(std::numeric_limits<int>::max());
  return &node;
}

void SceneBuilder::clearModelCache() { engine().service<Models>().known.clear(); }

}  // namespace world
