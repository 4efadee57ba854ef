// Measures the time for a frame of 1280 x 720 pixels: the player's city while the camera moves, the player's city while the
// camera stands still, an exile map with the paths of a hundred marches, and the foot soldiers of twelve armies.
#include <benchmark/benchmark.h>

#include <cmath>

#include "app/UCamera.h"
#include "engine/engine.h"
#include "engine/window.h"
#include "engine/world/animator.h"
#include "engine/world/scene_builder.h"
#include "engine/world/scenes.h"
#include "engine/world/space.h"
#include "features/exile/ExileArmyMapLine.h"

static void measure(benchmark::State& state, const char* scene, float speed, void (*prepare)() = [] {}) {
  restartEngine();
  Window window({.headless = true});
  const auto loading = world::scenes().load(scene);
  while (!loading->done()) window.frame();
  prepare();
  auto& camera = *world::Camera::main()->node().get<UCamera>();
  const auto draw = [] { engine().step(Window::frameSeconds); };  // unlike Window::frame(), doesn't limit the frame rate
  for (int i = 0; i < 100; ++i) draw();
  for (auto _ : state) {
    camera.LookAt.x += speed;
    draw();
  }
}

static void panOverTheCity(benchmark::State& state) { measure(state, "city_fengdi", 0.1f); }
static void stayInTheCity(benchmark::State& state) { measure(state, "city_fengdi", 0); }
static void march() {
  for (int i = 0; i < 100; ++i) {
    Node& line = *world::SceneBuilder::model("prefabs/Arrow_Plane_Red", engine().activeScene());
    const float angle = float(i);
    line.add<ExileArmyMapLine>().SetLine({0, 0.2f, 0}, {25 * std::sin(angle), 0.2f, 25 * std::cos(angle)});
  }
}
static void restOverAFullExileMap(benchmark::State& state) { measure(state, "MapOfTheState", 0, march); }
static void run() {
  for (int i = 0; i < 12 * 9; ++i) {
    Node& soldier = *world::SceneBuilder::model("actor/cha_bubing_001_b", engine().activeScene());
    soldier.setPosition({3 * float(i % 12 - 6), 0, 3 * float(i / 12)});
    soldier.getBelow<world::Animator>()->play("run", 0.01f * float(i));
  }
}
static void runOverTheBattlefield(benchmark::State& state) { measure(state, "battle_field", 0, run); }
BENCHMARK(runOverTheBattlefield)->Unit(benchmark::kMillisecond);
BENCHMARK(restOverAFullExileMap)->Unit(benchmark::kMillisecond);
BENCHMARK(panOverTheCity)->Unit(benchmark::kMillisecond);
BENCHMARK(stayInTheCity)->Unit(benchmark::kMillisecond);
