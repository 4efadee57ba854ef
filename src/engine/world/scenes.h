#pragma once
// Loads scenes by their file names while the game continues:
//
//   const auto loading = scenes().load("Login");
//   loading->activate = false;   // progress stops at 0.9 until this is true
#include <memory>
#include <string>
#include <string_view>

#include "engine/scope.h"
#include "engine/task.h"

namespace world {

enum class SceneMode { Single, Additive };  // replaces all other scenes, or adds one

struct SceneLoading {
  std::string name;
  bool activate = true;
  float progress = 0;   // up to 0.9 while the scene is built, 1 when it is active
  bool failed = false;  // true if the file is missing or malformed, which is logged; the current scene stays
  bool done() const { return progress == 1 || failed; }
};

class Scenes {
public:
  // Loads a scene, which becomes the active one at the end of a frame. The scenes that it replaces are destroyed in the same
  // frame.
  std::shared_ptr<SceneLoading> load(std::string name, SceneMode mode = SceneMode::Single);

  bool loaded(std::string_view name) const;

  Scope& scope() { return scope_; }

private:
  Scope scope_;

  Task<> make(std::shared_ptr<SceneLoading> loading, SceneMode mode);
};

Scenes& scenes();

}  // namespace world
