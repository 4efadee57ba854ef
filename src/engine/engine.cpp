#include "engine/engine.h"

#include <algorithm>
#include <utility>

#include "engine/input.h"
#include "engine/laps.h"
#include "engine/log.h"
#include "engine/real_time.h"
#include "engine/tweens.h"
#include "engine/ui/stage.h"

namespace {

std::unique_ptr<Engine> owner;
Engine* current = nullptr;  // also set while Engine's constructor and destructor run, because code in them calls engine()

void runAll(const char* what, std::vector<std::function<void()>>& calls) {
  for (const auto& call : std::exchange(calls, {})) guarded(what, call);
}

}  // namespace

Engine& engine() {
  if (!current) restartEngine();
  return *current;
}

void endEngine() { owner = nullptr; }

void restartEngine() {
  endEngine();
  owner = std::make_unique<Engine>();
}

Engine::Engine() {
  current = this;
  scenes_.push_back(std::make_unique<Node>("kept"));
  scenes_.front()->active_ = true;
  activeScene_ = scenes_.front().get();
}

Engine::~Engine() {
  quitting();
  // The first scene contains the nodes given to keep(). It becomes the active scene and is destroyed last, because objects of
  // other scenes may still use the active scene.
  activeScene_ = scenes_.front().get();
  while (!scenes_.empty()) {
    scenes_.back()->finish();
    scenes_.pop_back();
  }
  detachedNodes_.finish();
  while (!services_.empty()) services_.pop_back();
  current = nullptr;
}

void Engine::step(double realSeconds) {
  auto& laps = service<Laps>();
  laps.begin();
  ++frame_;
  unscaledTime_ += realSeconds;
  delta_ = realSeconds * timeScale;
  scheduler.beginFrame(delta_);
  logs::handOverToMainThread();
  runPosted();
  laps.done("answers from other threads");

  input().beginFrame();
  laps.done("touches");
  start();
  for (fixedLeft_ += delta_; fixedLeft_ >= fixedDeltaTime; fixedLeft_ -= fixedDeltaTime)
    each("a fixed update", &Behaviour::onFixedUpdate);
  each("an update", &Behaviour::onUpdate);
  laps.done("updates");
  scheduler.run();
  runRealTimeDelays();
  laps.done("tasks");
  service<Tweens>().run(delta_);
  each("a late update", &Behaviour::onLateUpdate);
  ui::stage().arrange();
  laps.done("layout");
  if (draw) guarded("drawing", draw);
  laps.done("showing the picture");
  runAll("a frame end's task", frameEnd_);
  endDestroyed();
  laps.done("the frame's end");
}

void Engine::post(std::function<void()> call) {
  const std::lock_guard lock(postLock_);
  posted_.push_back(std::move(call));
}

void Engine::runPosted() {
  std::vector<std::function<void()>> calls;
  {
    const std::lock_guard lock(postLock_);
    calls.swap(posted_);
  }
  runAll("a call from another thread", calls);
}

void Engine::start() {
  std::erase_if(behaviours_, [](const auto& behaviour) { return !behaviour; });
  for (std::size_t i = 0; i < behaviours_.size(); ++i) {
    auto* behaviour = behaviours_[i].get();
    if (behaviour->started_ || !behaviour->active()) continue;
    behaviour->started_ = true;
    guarded(behaviour->node().name, [&] { behaviour->onStart(); });
  }
}

// Calls `hook` of all active behaviours, except those whose onStart() hasn't run yet.
void Engine::each(const char* what, void (Behaviour::*hook)()) {
  for (std::size_t i = 0; i < behaviours_.size(); ++i)
    if (auto* behaviour = behaviours_[i].get(); behaviour && behaviour->started_ && behaviour->active())
      guarded(what, [&] { (behaviour->*hook)(); });
}

// Destroys the nodes and components that are marked for destruction. Repeats this until none is left, because the destruction of
// an object may mark others.
void Engine::endDestroyed() {
  while (!endingNodes_.empty() || !endingComponents_.empty()) {
    for (const auto& component : std::exchange(endingComponents_, {}))
      if (component) component->node().remove(*component);
    for (const auto& node : std::exchange(endingNodes_, {})) {
      if (!node) continue;  // already destroyed with its parent
      Node& ending = *node;
      ending.finish();
      ending.detach();
      redraw();
    }
  }
}

Node& Engine::openScene(std::string name) {
  activeScene_ = scenes_.emplace_back(std::make_unique<Node>(std::move(name))).get();
  activeScene_->active_ = true;
  return *activeScene_;
}

void Engine::closeScene(std::string_view name) {
  const auto scene = std::ranges::find(scenes_, name, &Node::name);
  if (scene == scenes_.end() || scene == scenes_.begin()) return;
  auto ending = std::move(*scene);
  scenes_.erase(scene);
  if (activeScene_ == ending.get()) activeScene_ = scenes_.back().get();
  detachedNodes_.addChild(std::move(ending)).destroy();
}

Node* Engine::find(std::string_view path) const {
  for (const auto& scene : scenes_)
    if (auto* found = scene->findDeep(path)) return found;
  return nullptr;
}

Node* Engine::findTagged(std::string_view tag) const {
  Node* found = nullptr;
  for (const auto& scene : scenes_)
    scene->visit([&](Node& node) {
      if (!found && node.tag == tag) found = &node;
    });
  return found;
}
