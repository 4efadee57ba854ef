// What scripts do with the objects of a screen: page.Txt_title:setText("...").
#include "engine/node.h"
#include "engine/script/class.h"
#include "engine/ui/button.h"
#include "engine/ui/image.h"
#include "engine/ui/text.h"

namespace ui {

namespace {

template <class Control>
Control& controlOf(Node& node) {
  if (auto* control = node.get<Control>()) return *control;
  throw script::ScriptError(node.name + " is no control of that kind");
}

const script::Class<Node> exposed{
    "Node",
    {{"find", &Node::find},
     {"setActive", &Node::setActive},
     {"destroy", &Node::destroy},
     {"setText", +[](Node& node, std::string text) { controlOf<Text>(node).setText(std::move(text)); }},
     {"setSprite", +[](Node& node, std::string_view name) { controlOf<Image>(node).setSprite(name); }},
     {"onClick", +[](Node& node, std::function<void()> call) {
        auto& button = controlOf<Button>(node);
        button.clicked.add(button.scope(), std::move(call));
      }}}};

}  // namespace

}  // namespace ui
