// Lists what scripts can do with nodes and controls, such as page.Txt_title:setText("...").
#include "engine/node.h"
#include "engine/script/table.h"
#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/dropdown.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/pointer_event.h"
#include "engine/ui/raw_image.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"
#include "engine/world/animator.h"
#include "engine/world/camera.h"
#include "engine/world/ray.h"

namespace ui {

namespace {

// Throws instead of returning null, so the functions below can use the result at once. A script
// that calls setSprite on a node without an Image gets an error with the node's name.
template <class Control>
Control& controlOf(Node& node) {
  if (auto* control = node.get<Control>()) return *control;
  throw script::ScriptError(node.name + " isn't a control of this kind");
}

// The plus before a lambda turns it into a plain function pointer, which works because these
// lambdas capture nothing. Functions that need a control look it up on each call with controlOf(),
// so a script can call them directly on a node.
const script::Table<Node> exposed{
    "Node",
    {{"name", &Node::name},
     // Controls have a function node(), too. So a script can call it without knowing whether the object is a control or a node.
     {"node", +[](Node& node) { return &node; }},
     {"parent", &Node::parent},
     {"find", &Node::find},
     {"findDeep", &Node::findDeep},
     {"children",
      +[](Node& node) {
        // The list is a snapshot: if children are added or removed later, it stays as it is. Its
        // plain pointers don't keep the children alive.
        std::vector<Node*> all;
        for (const auto& child : node.children()) all.push_back(child.get());
        return all;
      }},
     {"removeChildren", &Node::removeChildren},
     {"active", &Node::active},
     {"activeSelf", &Node::activeSelf},
     {"setActive", &Node::setActive},
     {"destroy", &Node::destroy},
     {"position", &Node::position},
     {"setPosition", &Node::setPosition},
     {"worldPosition", &Node::worldPosition},
     {"setWorldPosition", &Node::setWorldPosition},
     {"rotation", &Node::rotation},
     {"setRotation", &Node::setRotation},
     {"scale", &Node::scale},
     {"setScale", &Node::setScale},
     {"size", &Node::size},
     {"setSize", +[](Node& node, glm::vec2 size) { node.changeRect([size](Rect& rect) { rect.sizeDelta = size; }); }},
     {"setSprite", +[](Node& node, std::string_view name) { controlOf<Image>(node).setSprite(name); }},
     {"color", +[](Node& node) { return controlOf<Graphic>(node).color(); }},
     {"setColor", +[](Node& node, Color color) { controlOf<Graphic>(node).setColor(color); }},
     {"onClick", +[](Node& node, std::function<void()> call) {
        // On a node without a Button, this line throws before anything is subscribed.
        auto& button = controlOf<Button>(node);
        button.clicked.add(button.scope(), std::move(call));
      }}}};

// `show` and `setText` are two names for the same function.
const script::Table<Text> texts{
    "Text", {{"text", &Text::text}, {"setText", &Text::setText}, {"setPlain", &Text::setPlain}, {"show", &Text::setText}}};
const script::Table<Image> images{"Image", {{"setFill", &Image::setFill}}};
const script::Table<Button> buttons{"Button",
                                    {{"interactable", &Button::interactable}, {"setInteractable", &Button::setInteractable}}};
const script::Table<Input> inputs{"Input", {{"text", &Input::text}, {"setText", &Input::setText}, {"focus", &Input::focus}}};
const script::Table<Slider> sliders{
    "Slider", {{"value", &Slider::value}, {"setValue", &Slider::setValue}, {"setRange", &Slider::setRange}}};
const script::Table<Toggle> toggles{"Toggle", {{"on", &Toggle::on}, {"setOn", &Toggle::setOn}}};
const script::Table<Dropdown> dropdowns{"Dropdown", {{"value", &Dropdown::value}, {"setValue", &Dropdown::setValue}}};
// Leads from a control back to its node, and so to functions such as setPosition that stand only
// in the table for nodes.
const script::Table<Component> components{"Component", {{"node", +[](Component& component) { return &component.node(); }}}};

// The constant exists for the sake of its initialization, which runs the registrations. It must
// stay below the tables: objects in one source file are initialized from top to bottom, so the
// tables are complete by then. The && operators stop at the first registration that returns false,
// and the later ones then don't run.
const bool known = script::registerObjects<Graphic, Text, Image, RawImage, Button, Toggle, Slider, Dropdown, Input, ScrollView,
                                           Canvas, world::Camera, world::Animator>() &&
                   script::registerRecord<Color>() && script::registerRecord<PointerEvent>() &&
                   script::registerRecord<world::RayHit>();

}  // namespace

}  // namespace ui
