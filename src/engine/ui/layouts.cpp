/*
 * Turns layout files into trees of nodes by walking their XML recursively. The public build()
 * fetches the cached document and starts the private build() at its root element. That one finds
 * or makes the node, applies the merged styles and attributes, then builds the child elements
 * inside it. A Place travels down with each call, and its outer links lead back to the first file.
 * use() re-enters build() for another file, while add() makes a control from code without a layout
 * file.
 */
#include "engine/ui/layouts.h"

#include <algorithm>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/log.h"
#include "engine/markup.h"
#include "engine/ui/attributes.h"
#include "engine/ui/controls.h"

namespace ui {

using markup::complain;

namespace {

std::filesystem::path fileOf(std::string_view name) { return files::newest(fmt::format("layouts/{}.xml", name)); }

}  // namespace

Layouts& layouts() { return engine().service<Layouts>(); }

Layouts::Layouts() { reload(); }

// Drops the cached documents, so a pointer from read() must not be used afterwards.
void Layouts::reload() {
  files_.clear();
  styles_.read(fileOf("styles"));
}

const pugi::xml_document* Layouts::read(std::string_view name) {
  auto known = files_.find(name);
  // A null result is stored too, so a missing file isn't looked for again until reload().
  if (known == files_.end()) known = files_.emplace(name, markup::read(fileOf(name))).first;
  return known->second.get();
}

bool Layouts::has(std::string_view name) { return read(name) != nullptr; }

Node* Layouts::build(std::string_view name, Node& parent) {
  const auto* document = read(name);
  Node* const root = document ? build(document->document_element(), {parent, nullptr, fileOf(name), nullptr}) : nullptr;
  if (root && root->name.empty()) root->name = name;
  return root;
}

// Inserts the controls of another layout file: <use layout="Com_Time" name="..."/>.
Node* Layouts::use(const pugi::xml_node& element, const Place& place) {
  const std::string layout = element.attribute("layout").value();
  const auto file = fileOf(layout);
  // Walks from this place out to the first file. If A uses B and B uses A again, the second A is
  // caught here. Without this check, build() and use() would call each other without end.
  for (const Place* outer = &place; outer; outer = outer->outer)
    if (outer->file == file) return complain(place.file, element, "the layout contains itself: " + layout), nullptr;
  const auto* document = read(layout);
  Node* const used = document ? build(document->document_element(), {place.parent, nullptr, file, &place, &element}) : nullptr;
  if (!used) complain(place.file, element, "there is no layout " + layout);
  else used->name = element.attribute("name").as_string(layout.c_str());
  return used;
}

Node* Layouts::build(const pugi::xml_node& element, const Place& place) {
  if (element.name() == std::string_view("use")) return use(element, place);
  const auto* kind = findControl(element.name());
  if (!kind) {
    complain(place.file, element, "there is no such kind of control");
    return nullptr;
  }

  // If the parent control was created with a part of this name, the element changes this part instead of adding a child.
  const std::string name = element.attribute("name").value();
  const ControlPart* part = nullptr;
  if (place.parentKind)
    for (const auto& own : place.parentKind->parts)
      if (own.name == name) part = &own;
  Node& node = part ? *place.parent.child(name) : make(*kind, name, place.parent);

  // The order is the part's own class, the element's attributes, then those of the use element,
  // which override the root's. Its layout attribute is left out because it only names the file.
  Attributes attributes;
  if (part) attributes.emplace_back("class", part->style);
  for (const auto& attribute : element.attributes()) attributes.emplace_back(attribute.name(), attribute.value());
  if (place.user)
    for (const auto& attribute : place.user->attributes())
      if (attribute.name() != std::string_view("layout")) attributes.emplace_back(attribute.name(), attribute.value());
  for (const auto& problem : applyAttributes(node, styles_.merged(element.name(), attributes), styles_))
    complain(place.file, element, problem);

  for (const auto& child : element.children())
    if (child.type() == pugi::node_element) build(child, {node, kind, place.file, &place});
  return &node;
}

Node& Layouts::make(const ControlKind& kind, std::string name, Node& parent) {
  Node& node = parent.addChild(std::move(name));
  node.setRect({});
  // add() calls make() again for each part, so a kind must not contain itself. The parts already
  // exist as children when components() runs.
  for (const auto& part : kind.parts) add(part.kind, std::string(part.name), node, std::string(part.style));
  kind.components(node);
  return node;
}

Node& Layouts::add(std::string_view kind, std::string name, Node& parent, std::string classes) {
  const auto* known = findControl(kind);
  // An unknown kind throws here, whereas build() only complains and skips the element with its
  // children.
  if (!known) throw std::invalid_argument(fmt::format("there is no control of the kind {}", kind));
  Node& node = make(*known, std::move(name), parent);
  for (const auto& problem : applyAttributes(node, styles_.merged(kind, {{"class", classes}}), styles_))
    logs::once(logs::Kind::Error, fmt::format("styles.xml: {} {}: {}", kind, classes, problem));
  return node;
}

}  // namespace ui
