// Measures the time for a frame of a screen with 500 controls, while 10,000 delayed calls are pending. A phone must draw 30
// such frames per second. Also measures how long the engine takes to start and to draw its first frame.
#include <benchmark/benchmark.h>

#include "engine/engine.h"
#include "engine/ui/canvas.h"
#include "engine/ui/layout.h"
#include "engine/ui/layouts.h"
#include "engine/ui/text.h"
#include "engine/window.h"

namespace {

std::vector<ui::Text*> fillScreen(int controls) {
  Node& screen = engine().openScene("bench").addChild("screen");
  screen.add<ui::Canvas>();
  screen.add<ui::Layout>().set({.kind = ui::Layout::Kind::Grid, .cell = {100, 24}});
  std::vector<ui::Text*> texts;
  for (int i = 0; i < controls; i += 2) {  // each step adds two controls: a button and its text
    Node& button = ui::layouts().add("button", "Btn_" + std::to_string(i), screen);
    Node& label = ui::layouts().add("text", "Txt", button, "caption");
    texts.push_back(label.get<ui::Text>());
    texts.back()->setText("兵营 " + std::to_string(i));
  }
  return texts;
}

// `changing`: number of texts that change in each frame. `drawn`: false measures a frame without drawing.
void frame(benchmark::State& state, int changing, bool drawn) {
  restartEngine();
  const Window window({.headless = true, .paced = false});
  if (!drawn) engine().draw = nullptr;
  const auto texts = fillScreen(500);
  for (int i = 0; i < 10'000; ++i) engine().scheduler.after(1e6 + i, [] {});
  engine().step(Window::frameSeconds);
  int count = 0;
  for (auto _ : state) {
    ++count;
    for (int i = 0; i < changing; ++i) texts[std::size_t(i)]->setText("剩余 " + std::to_string(count + i));
    engine().step(Window::frameSeconds);
  }
}

void firstFrame(benchmark::State& state) {
  for (auto _ : state) {
    restartEngine();
    Window window({.headless = true, .paced = false});
    fillScreen(500);
    window.frame();
  }
}

}  // namespace

BENCHMARK_CAPTURE(frame, still, 0, true)->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(frame, countdowns, 50, false)->Unit(benchmark::kMicrosecond);
BENCHMARK_CAPTURE(frame, countdownsDrawn, 50, true)->Unit(benchmark::kMicrosecond);
BENCHMARK(firstFrame)->Unit(benchmark::kMillisecond);
