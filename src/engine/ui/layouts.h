#pragma once
// Screens and widgets as files: content/layouts/<Name>.xml, one control a line, with shared looks in styles.xml.
#include <filesystem>
#include <map>
#include <memory>
#include <string>
#include <string_view>

#include "engine/node.h"

namespace ui {

class Layouts {
public:
  Layouts();
  ~Layouts();

  // The tree of a layout file, below this parent. None if there is no such file, or it is malformed: logged once.
  Node* build(std::string_view name, Node& parent);
  bool has(std::string_view name);

  // One control with the base look of its kind ("text", "button", "image", "scroll", ...), as the files name them.
  Node& add(std::string_view kind, std::string name, Node& parent);

  void setFolder(std::filesystem::path folder);  // forgets what was read

private:
  struct State;
  std::unique_ptr<State> state_;
};

Layouts& layouts();

}  // namespace ui
