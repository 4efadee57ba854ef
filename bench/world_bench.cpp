// A frame of the fief at 1280 x 720, drawn in memory: while the player moves over it, and while only its people move.
#include <benchmark/benchmark.h>

#include "app/UCamera.h"
#include "engine/engine.h"
#include "engine/window.h"
#include "engine/world/scenes.h"
#include "engine/world/space.h"

static void measure(benchmark::State& state, float speed) {
  restartEngine();
  Window window({.headless = true});
  const auto loading = world::scenes().load("city_fengdi");
  while (!loading->done()) window.frame();
  auto& camera = *world::Camera::main()->node().get<UCamera>();
  const auto draw = [] { engine().step(Window::frameSeconds); };  // without the wait for the clock
  for (int i = 0; i < 100; ++i) draw();
  for (auto _ : state) {
    camera.LookAt.x += speed;
    draw();
  }
}

static void panOverTheCity(benchmark::State& state) { measure(state, 0.1f); }
static void stayInTheCity(benchmark::State& state) { measure(state, 0); }
BENCHMARK(panOverTheCity)->Unit(benchmark::kMillisecond);
BENCHMARK(stayInTheCity)->Unit(benchmark::kMillisecond);
