/*
 * Builds a scene in a detached node over several frames, then moves it into the engine in one
 * step. load() calls the coroutine make(), which builds the elements, creates the meshes, waits
 * for `activate` and finally calls replace(). The shared SceneLoading carries progress and failure
 * to the caller, and `activate` back to the coroutine.
 */
#include "engine/world/scenes.h"

#include <algorithm>
#include <chrono>

#include "engine/engine.h"
#include "engine/files.h"
#include "engine/frame_budget.h"
#include "engine/heap.h"
#include "engine/log.h"
#include "engine/world/scene_builder.h"
#include "engine/world/shape.h"

namespace world {

namespace {

constexpr int elementsPerFrame = 200;  // building them takes one or two milliseconds

std::vector<Shape*> shapesBelow(Node& made) {
  std::vector<Shape*> shapes;
  made.visit([&](Node& node) {
    if (auto* shape = node.get<Shape>()) shapes.push_back(shape);
  });
  return shapes;
}

// Creates the meshes of all shapes before the scene opens, so that its first frame isn't slow.
Task<> prepare(Scope&, std::vector<Shape*> shapes) {
  constexpr std::chrono::milliseconds longest(8);
  auto end = endOfWork(longest);
  for (auto* shape : shapes) {
    // Tested between shapes, so one slow mesh can still exceed the limit.
    if (std::chrono::steady_clock::now() > end) {
      co_await nextFrame();
      end = endOfWork(longest);
    }
    shape->refresh({});
  }
}

void replace(Node& made, const SceneLoading& loading, SceneMode mode) {
  // The names are copied first, because closing scenes can change the list. Closing comes before
  // opening, so that loading a scene again closes the old one and not the new one of the same
  // name.
  std::vector<std::string> old;
  if (mode == SceneMode::Single)
    for (std::size_t i = 1; i < engine().scenes().size(); ++i) old.push_back(engine().scenes()[i]->name);
  for (const auto& name : old) engine().closeScene(name);
  Node& scene = engine().openScene(loading.name);
  while (!made.children().empty()) made.children().front()->setParent(scene, Keep::LocalPlace);
}

}  // namespace

Scenes& scenes() { return engine().service<Scenes>(); }

std::shared_ptr<SceneLoading> Scenes::load(std::string name, SceneMode mode) {
  const auto loading = std::make_shared<SceneLoading>(std::move(name));
  make(loading, mode);
  return loading;
}

bool Scenes::loaded(std::string_view name) const {
  return std::ranges::any_of(engine().scenes(), [name](const auto& scene) { return scene->name == name; });
}

Task<> Scenes::make(std::shared_ptr<SceneLoading> loading, SceneMode mode) {
  warmHeap();
  Node made;  // inactive, so that no component starts before the scene is complete
  SceneBuilder builder(files::newest("scenes/" + loading->name + ".xml"), made);
  if (!builder.found()) {
    logs::error("the scene {} can't be loaded: there is no usable file scenes/{}.xml", loading->name, loading->name);
    loading->failed = true;
    co_return;
  }
  while (!builder.build(elementsPerFrame)) {
    loading->progress = 0.9f * builder.progress();
    co_await nextFrame();
  }
  co_await prepare(scope(), shapesBelow(made));
  loading->progress = 0.9f;
  // Waits at least one frame before the test, so a caller can still set `activate` to false after
  // load() returns.
  do co_await nextFrame();
  while (!loading->activate);
  co_await frameEnd();
  replace(made, *loading, mode);
  // Must be exactly 1, since done() compares with ==.
  loading->progress = 1;
}

}  // namespace world
