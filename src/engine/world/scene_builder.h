#pragma once
// Builds scenes and models from files: content/scenes/<Name>.xml and content/models/<name>.xml.
//
//   <scene>
//     <camera tag="MainCamera" at="0 80 -120" turn="35 0 0" view="40"/>
//     <box size="4 2 4" color="#8A7B66"/>
//     <model of="house" name="smithy" at="10 0 4" turn="90"/>
//     <repeat count="8" step="6 0 0"> <model of="tree"/> </repeat>
//   </scene>
//
// scene_elements.cpp lists the possible elements, animator.h describes clips. The name of a registered component (authored.h) is
// an element, too: it adds the component to the object around it.
#include <filesystem>
#include <memory>
#include <pugixml.hpp>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace world {

class SceneBuilder {
public:
  // Builds the content of a file below this node. If the file is missing or malformed, found() returns false and nothing is
  // built.
  SceneBuilder(const std::filesystem::path& file, Node& parent);

  bool found() const { return found_; }
  bool build(int elements);  // builds this many elements; returns true when all are done
  float progress() const;    // 0 to 1

  // Builds a whole model at once. If there is no usable file, logs an error and returns null.
  static Node* model(std::string_view name, Node& parent);
  static void clearModelCache();  // forgets the model files that were read, because an update may have replaced them

private:
  struct Level {  // the elements of one object that aren't built yet
    std::filesystem::path file;
    std::shared_ptr<const pugi::xml_document> document;
    pugi::xml_node next;
    Node* parent;
  };
  std::vector<Level> levels_;  // the innermost level is the last one
  bool found_;
  std::ptrdiff_t first_ = 0, firstDone_ = 0;  // number of top-level elements in the file, and how many of them are built

  void make(const Level& place);
  void makeComponent(const Level& place);
  void makeClip(const Level& place);
  void makeCopies(const Level& place);
  void enterModel(const Level& place, Node& node);
};

}  // namespace world
