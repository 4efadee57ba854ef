#pragma once
// Creates screens and widgets from files: content/layouts/<Name>.xml, with shared styles in styles.xml.
//
//   <panel size="600 400">
//     <text name="Txt_title" class="title" anchor="top" at="0 -16" text="Mail"/>
//     <button name="Btn_close" class="close" anchor="top-right"/>
//   </panel>
//
// <use layout="Com_Time" name="time" at="0 20"/> inserts another layout. The attributes of <use> override those of the
// inserted layout's root element.
// controls.cpp lists the kinds of controls, attributes.cpp their attributes.
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <string_view>

#include "engine/ui/styles.h"

namespace pugi {
class xml_document;
class xml_node;
}  // namespace pugi

class Node;

namespace ui {

struct ControlKind;

class Layouts {
public:
  Layouts();

  // Creates the controls of a layout file inside `parent`. Returns null if the file is missing or can't be used.
  Node* build(std::string_view name, Node& parent);
  bool has(std::string_view name);

  // Creates one control. `kind` is its XML tag in layout files, such as "button"; `classes` is the value of its `class`
  // attribute.
  Node& add(std::string_view kind, std::string name, Node& parent, std::string classes = "");

  void reload();  // makes the game read all layout files again, for example after an update

private:
  Styles styles_;
  std::map<std::string, std::shared_ptr<const pugi::xml_document>, std::less<>> files_;

  struct Place {  // data that build() needs in addition to the element itself
    Node& parent;
    const ControlKind* parentKind;
    std::filesystem::path file;
    const Place* outer;  // place of the surrounding element
    // only for the root of an inserted layout: the <use> element, whose attributes override those of the root
    const pugi::xml_node* user = nullptr;
  };

  const pugi::xml_document* read(std::string_view name);
  Node* build(const pugi::xml_node& element, const Place& place);
  Node* use(const pugi::xml_node& element, const Place& place);
  Node& make(const ControlKind& kind, std::string name, Node& parent);
};

Layouts& layouts();

}  // namespace ui
