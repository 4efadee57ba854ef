#pragma once
// Builds scenes and models from files: content/scenes/<Name>.xml and content/models/<name>.xml. A model can also be a figure from
// a 3D tool: content/models/<name>.glb (figure.h).
//
//   <scene>
//     <camera tag="MainCamera" at="0 80 -120" turn="35 0 0" view="40"/>
//     <box size="4 2 4" color="#8A7B66"/>
//     <model of="house" name="smithy" at="10 0 4" turn="90"/>
//     <repeat count="8" step="6 0 0"> <model of="tree"/> </repeat>
//   </scene>
//
// Inside a <model>, <material name="coat" color="#4A8FF2"/> changes attributes of the material `coat`.
//
// scene_elements.cpp lists more elements, and the attributes; animator.h describes <clip>. An element with the name of a
// component, such as <UCamera/>, adds this component to the object that contains the element. Such components must be registered
// (see authored.h).
#include <filesystem>
#include <memory>
#include <pugixml.hpp>
#include <string>
#include <string_view>
#include <vector>

#include "engine/node.h"

namespace world {

class SceneBuilder {
public:
  // Opens a file; build() then adds the file's objects to `parent`. If the file is missing or malformed, found() returns false,
  // and build() adds nothing.
  SceneBuilder(const std::filesystem::path& file, Node& parent);

  bool found() const { return found_; }
  bool build(int elements);  // builds up to `elements` elements; returns true when the whole file is built
  float progress() const;    // 0 to 1

  // Builds a model and adds it to `parent`. If the model's file is missing or malformed, logs an error and returns null.
  static Node* model(std::string_view name, Node& parent);
  static void clearModelCache();  // call this after new resources were downloaded, because they can include models

private:
  using Names = std::vector<std::string>;
  struct Level {  // an object whose child elements are being built
    std::filesystem::path file;
    std::shared_ptr<const pugi::xml_document> document;
    pugi::xml_node next;
    Node* parent;
    Names models;  // names of the models that contain the object
  };
  std::vector<Level> levels_;  // stack; build() continues with the last level
  bool found_ = true;
  std::ptrdiff_t topLevelCount_ = 0, topLevelDone_ = 0;  // top-level elements of the file

  SceneBuilder() = default;
  void make(const Level& place);
  void makeComponent(const Level& place);
  void makeClip(const Level& place);
  void makeCopies(const Level& place);
  void changeMaterial(const Level& place);
  bool enterModel(std::string_view name, Node& node, Names models);
};

}  // namespace world
