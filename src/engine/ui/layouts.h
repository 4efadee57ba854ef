#pragma once
// Screens and widgets as files: content/layouts/<Name>.xml, with shared looks in styles.xml.
//
//   <panel size="600 400">
//     <text name="Txt_title" class="title" anchor="top" at="0 -16" text="Mail"/>
//     <button name="Btn_close" class="close" anchor="top-right"/>
//   </panel>
//
// <use layout="Com_Time" name="time" at="0 20"/> puts another layout here, and may change what its root says.
// controls.cpp lists the kinds of controls, attributes.cpp what can be said of them.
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

  // The tree of a layout file, below this parent. None if there is no such file, or it is malformed: logged once.
  Node* build(std::string_view name, Node& parent);
  bool has(std::string_view name);

  // One control with the base look of its kind, as the files name them, and of these classes.
  Node& add(std::string_view kind, std::string name, Node& parent, std::string classes = "");

  void forget();  // what was read: an update may have brought newer files

private:
  Styles styles_;
  std::map<std::string, std::shared_ptr<const pugi::xml_document>, std::less<>> files_;

  struct Place {  // where an element stands
    Node& parent;
    const ControlKind* parentKind;
    std::filesystem::path file;
    int depth;
    const pugi::xml_node* user = nullptr;  // the element that uses this layout: what it says wins
  };

  const pugi::xml_document* read(std::string_view name);
  Node* build(const pugi::xml_node& element, const Place& place);
  Node* use(const pugi::xml_node& element, const Place& place);
  Node& make(const ControlKind& kind, std::string name, Node& parent);
};

Layouts& layouts();

}  // namespace ui
