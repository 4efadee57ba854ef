#pragma once
// Scenes by the names of their files, made while the game goes on:
//
//   const auto loading = scenes().load("Login");
//   loading->activate = false;   // it waits at 0.9 until this is true
#include <memory>
#include <string>
#include <string_view>

#include "engine/scope.h"
#include "engine/task.h"

namespace world {

enum class SceneMode { Single, Additive };  // in the place of all others, or beside them

struct SceneLoading {
  std::string name;
  bool activate = true;
  float progress = 0;   // up to 0.9 while it is made, 1 once it stands
  bool failed = false;  // there is no such file; the log tells more. Nothing has changed
  bool done() const { return progress == 1 || failed; }
};

class Scenes {
public:
  // It takes its place at a frame's end, as the active scene. What it replaces is gone with that frame.
  std::shared_ptr<SceneLoading> load(std::string name, SceneMode mode = SceneMode::Single);

  bool loaded(std::string_view name) const;

  Scope& scope() { return scope_; }

private:
  Scope scope_;

  Task<> make(std::shared_ptr<SceneLoading> loading, SceneMode mode);
};

Scenes& scenes();

}  // namespace world
