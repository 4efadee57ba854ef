/*
 * Maps the words of scene files to code with two tables: `kinds` turns an element's name into a
 * function that adds its component, and `writers` turns an attribute's name into a function that
 * parses the text and stores the value. SceneBuilder asks known(), then calls add(), then apply()
 * for the attributes. The order matters, because many writers look for a component that is already
 * on the node. Names and values that can't be used lead to a markup::Unusable exception.
 */
#include "engine/world/scene_elements.h"

#include <functional>
#include <map>

#include "engine/markup.h"
#include "engine/rotation.h"
#include "engine/world/authored.h"
#include "engine/world/camera.h"
#include "engine/world/collider.h"
#include "engine/world/light.h"
#include "engine/world/shape.h"

namespace world {

namespace scene_elements {

namespace {

using markup::choice, markup::number, markup::Unusable, markup::yes;

// Parses text within an expression, while authored::read() needs a variable to fill. If the text
// is unusable, the exception leaves before the caller gets a value to store.
template <class T>
T value(std::string_view text) {
  T value{};
  authored::read(text, value);
  return value;
}

// A single number stands for both: "2" gives (2, 2).
glm::vec2 pair(std::string_view text) {
  const auto numbers = markup::numbers(text);
  if (numbers.size() == 1) return glm::vec2(numbers[0]);
  if (numbers.size() == 2) return {numbers[0], numbers[1]};
  throw Unusable("one or two numbers are needed");
}

Color color(std::string_view text) {
  if (const auto color = Color::parse(text)) return *color;
  throw Unusable(fmt::format("\"{}\" isn't a colour such as #RRGGBB", text));
}

// `all` has its special meaning only as the whole text. Otherwise the bits of the named layers are
// combined, so repeating a layer changes nothing.
std::uint32_t masks(std::string_view text) {
  if (text == "all") return layers::all;
  std::uint32_t mask = 0;
  for (const auto word : markup::words(text)) mask |= layers::mask(layers::number(word));
  return mask;
}

// Rejects an attribute on the wrong kind of element: `view` on a box finds no Camera and throws.
template <class T>
T& part(Node& node) {
  if (auto* found = node.get<T>()) return *found;
  throw Unusable("this kind of element doesn't have it");
}

using Add = void (*)(Node&);
// The form is a template argument, so that each instance is a plain function that fits the pointer
// type Add.
template <Shape::Form form>
void shape(Node& node) {
  node.add<Shape>().change([](auto& settings) { settings.form = form; });
}

// `model` isn't here because SceneBuilder handles it itself. An `object` needs its entry, though
// it adds nothing, or known() would reject it.
const std::map<std::string_view, Add> kinds{
    {"object", [](Node&) {}},
    {"box", shape<Shape::Form::Box>},
    {"pillar", shape<Shape::Form::Pillar>},
    {"ball", shape<Shape::Form::Ball>},
    {"roof", shape<Shape::Form::Roof>},
    {"ground", shape<Shape::Form::Ground>},
    {"arrows", shape<Shape::Form::Arrows>},
    {"picture", shape<Shape::Form::Picture>},
    {"collider", [](Node& node) { node.add<Collider>(); }},
    {"camera", [](Node& node) { node.add<Camera>(); }},
    {"light", [](Node& node) { node.add<Light>(); }},
};

using Writer = std::function<void(Node&, std::string_view)>;

// Makes a writer for one setting of a Shape. The lambda holds `change` by value, because the table
// keeps the writer long after look() has returned.
template <class Change>
Writer look(Change change) {
  return [change](Node& node, std::string_view text) {
    part<Shape>(node).change([&](Shape::Settings& settings) { change(settings, text); });
  };
}
template <class Change>
Writer lens(Change change) {
  return [change](Node& node, std::string_view text) {
    part<Camera>(node).change([&](Camera::Settings& settings) { change(settings, text); });
  };
}

// One entry serves every kind of element, so the writer itself must find out whether the node has
// a fitting component. `hidden` stores the opposite of its text, since a node records whether it
// is active.
const std::map<std::string_view, Writer> writers{
    // attributes of all objects
    {"name", [](Node& node, auto text) { node.name = text; }},
    {"tag", [](Node& node, auto text) { node.tag = text; }},
    {"layer", [](Node& node, auto text) { node.layer = layers::number(text); }},
    {"hidden", [](Node& node, auto text) { node.setActive(!yes(text)); }},
    {"at", [](Node& node, auto text) { node.setPosition(value<glm::vec3>(text)); }},
    {"scale", [](Node& node, auto text) { node.setScale(value<glm::vec3>(text)); }},
    {"turn",
     [](Node& node, auto text) {  // degrees: one number is the angle around y, three are the angles around x, y and z
       // "90" becomes (0, 90, 0), while "35 0 0" is read as a vector of three angles.
       const auto numbers = markup::numbers(text);
       node.setRotation(rotation::fromDegrees(numbers.size() == 1 ? glm::vec3(0, numbers[0], 0) : value<glm::vec3>(text)));
     }},

    // attributes of shapes. Colliders also have the attribute `size`, and lights have `color`.
    {"size",
     [](Node& node, auto text) {
       // A collider takes the size if there is one; otherwise the node must have a Shape, or
       // part() throws.
       if (auto* collider = node.get<Collider>()) collider->size = value<glm::vec3>(text);
       else part<Shape>(node).change([&](auto& settings) { settings.size = value<glm::vec3>(text); });
     }},
    {"color",
     [](Node& node, auto text) {
       if (auto* light = node.get<Light>()) light->color = color(text);
       else part<Shape>(node).change([&](auto& settings) { settings.color = color(text); });
     }},
    {"top", look([](auto& settings, auto text) { settings.top = pair(text); })},
    {"sides", look([](auto& settings, auto text) { settings.sides = value<int>(text); })},
    {"ridge", look([](auto& settings, auto text) { settings.ridge = number(text); })},
    {"upturn", look([](auto& settings, auto text) { settings.upturn = number(text); })},
    {"round", look([](auto& settings, auto text) { settings.round = yes(text); })},
    {"patches", look([](auto& settings, auto text) { settings.patches = color(text); })},
    {"patch-size", look([](auto& settings, auto text) { settings.patchSize = number(text); })},
    {"sprite", look([](auto& settings, auto text) { settings.sprite = text; })},
    {"shadow", look([](auto& settings, auto text) { settings.shadow = yes(text); })},

    // attributes of lights
    {"shade", [](Node& node, auto text) { part<Light>(node).shade = color(text); }},
    {"shadows", [](Node& node, auto text) { part<Light>(node).shadows = yes(text); }},
    {"lights", [](Node& node, auto text) { part<Light>(node).layers = masks(text); }},

    // attributes of cameras
    {"view", lens([](auto& settings, auto text) { settings.fieldOfView = number(text); })},
    {"height", lens([](auto& settings, auto text) {  // height of the area that the camera shows; makes the camera orthographic
       settings.orthographic = true;
       // The setting is half of the height: 20 in the file gives 10.
       settings.orthographicSize = number(text) / 2;
     })},
    {"near", lens([](auto& settings, auto text) { settings.nearClip = number(text); })},
    {"far", lens([](auto& settings, auto text) { settings.farClip = number(text); })},
    {"order", lens([](auto& settings, auto text) { settings.depth = number(text); })},
    {"sees", lens([](auto& settings, auto text) { settings.culling = masks(text); })},
    {"behind", lens([](auto& settings, auto text) {
       using enum Camera::Clear;
       // `Color` means Camera::Clear::Color here: the using line above hides the type of the same
       // name within this lambda.
       settings.clear = choice<Camera::Clear>(text, {{"sky", Sky}, {"color", Color}, {"nothing", Nothing}});
     })},
    {"background", lens([](auto& settings, auto text) { settings.background = color(text); })},
    {"horizon", lens([](auto& settings, auto text) { settings.horizon = color(text); })},
    {"mist", lens([](auto& settings, auto text) {  // distances at which the mist begins, and at which it hides everything
       settings.mistFrom = pair(text).x;
       settings.mistTo = pair(text).y;
     })},
};

}  // namespace

bool known(std::string_view kind) { return kinds.contains(kind); }

// `kind` must be a name for which known() returns true, because the result of find() is used
// without a test.
void add(std::string_view kind, Node& node) { kinds.find(kind)->second(node); }

// Exceptions from the writer pass through to the caller, which knows the file and the element to
// report.
void apply(Node& node, std::string_view attribute, std::string_view value) {
  const auto writer = writers.find(attribute);
  if (writer == writers.end()) throw Unusable("there is no such attribute");
  writer->second(node, value);
}

}  // namespace scene_elements

}  // namespace world
