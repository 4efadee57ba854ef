#pragma once
// Scenes and models as files: content/scenes/<Name>.xml and content/models/<name>.xml.
//
//   <scene>
//     <camera tag="MainCamera" at="0 80 -120" turn="35 0 0" view="40"/>
//     <box size="4 2 4" color="#8A7B66"/>
//     <model of="house" name="smithy" at="10 0 4" turn="90"/>
//     <repeat count="8" step="6 0 0"> <model of="tree"/> </repeat>
//   </scene>
//
// scene_elements.cpp lists what can stand there, animator.h tells of clips. An element with the name of a component that has told
// its fields (authored.h) puts such a component on the object around it.
#include <filesystem>
#include <memory>
#include <pugixml.hpp>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace world {

class SceneBuilder {
public:
  // Everything in the file, below this node. A missing or malformed file leaves nothing to build.
  SceneBuilder(const std::filesystem::path& file, Node& parent);

  bool found() const { return found_; }
  bool build(int elements);  // the next ones; true once all are there
  float progress() const;    // 0 to 1

  // A model, at once. None, and logged, if there is no such file.
  static Node* model(std::string_view name, Node& parent);
  static void forgetModels();  // what was read of their files: an update may have brought newer ones

private:
  struct Level {  // the elements within one object, from the next one on
    std::filesystem::path file;
    std::shared_ptr<const pugi::xml_document> document;
    pugi::xml_node next;
    Node* parent;
  };
  std::vector<Level> levels_;  // the innermost last
  bool found_;
  std::ptrdiff_t first_ = 0, firstDone_ = 0;  // elements of the file itself

  void make(const Level& place);
  void makeComponent(const Level& place);
  void makeClip(const Level& place);
  void makeCopies(const Level& place);
  void enterModel(const Level& place, Node& node);
};

}  // namespace world
