#pragma once
// Loads scenes by their file names while the game continues:
//
//   const auto loading = scenes().load("Login");
//   loading->activate = false;   // the loaded scene doesn't open until `activate` is true
#include <memory>
#include <string>
#include <string_view>

#include "engine/scope.h"
#include "engine/task.h"

namespace world {

enum class SceneMode { Single, Additive };  // Single closes the other scenes, Additive keeps them

struct SceneLoading {
  std::string name;
  bool activate = true;
  float progress = 0;   // up to 0.9 while the scene is loading, 1 when it is open
  bool failed = false;  // true if the file is missing or malformed; the current scene then stays open
  bool done() const { return progress == 1 || failed; }
};

class Scenes {
public:
  // Loads a scene over several frames, then opens it. With SceneMode::Single, the other scenes are destroyed in the frame in
  // which the new scene opens; nodes given to Engine::keep() remain.
  std::shared_ptr<SceneLoading> load(std::string name, SceneMode mode = SceneMode::Single);

  bool loaded(std::string_view name) const;

  Scope& scope() { return scope_; }

private:
  Scope scope_;

  Task<> make(std::shared_ptr<SceneLoading> loading, SceneMode mode);
};

Scenes& scenes();

}  // namespace world
