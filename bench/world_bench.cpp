// A frame of the fief at 1280 x 720, drawn in memory: while the player moves over it, while only one thing moves, and while
// the screens above it change.
#include <benchmark/benchmark.h>

#include "engine/engine.h"
#include "engine/rotation.h"
#include "engine/window.h"
#include "engine/world/scenes.h"
#include "engine/world/space.h"

static void measure(benchmark::State& state, void (*change)(Node& camera, Node& walker)) {
  restartEngine();
  Window window({.headless = true, .paced = false});
  const auto loading = world::scenes().load("city_fengdi");
  while (!loading->done()) window.frame();
  Node& camera = world::Camera::main()->node();
  camera.setPosition({-163, 138, -18});
  camera.setRotation(rotation::fromDegrees({40, 83.66f, 0}));
  Node& walker = engine().activeScene().addChild("walker");
  walker.add<world::Shape>();
  window.run(10);
  for (auto _ : state) {
    change(camera, walker);
    window.frame();
  }
}

static void panOverTheCity(benchmark::State& state) {
  measure(state, [](Node& camera, Node&) { camera.setPosition(camera.position() + glm::vec3(0.01f, 0, 0)); });
}
static void walkThroughTheCity(benchmark::State& state) {
  measure(state, [](Node&, Node& walker) { walker.setPosition(walker.position() + glm::vec3(0.01f, 0, 0)); });
}
static void stayInTheCity(benchmark::State& state) {
  measure(state, [](Node&, Node&) { engine().redraw(); });
}
BENCHMARK(panOverTheCity)->Unit(benchmark::kMillisecond);
BENCHMARK(walkThroughTheCity)->Unit(benchmark::kMillisecond);
BENCHMARK(stayInTheCity)->Unit(benchmark::kMillisecond);
