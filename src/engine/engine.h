#pragma once
// The frame, and what lives in it. One frame: pointer events; physics steps; updates; what is due (delays, tasks,
// tweens); late updates; layout and drawing; frame-end tasks; destruction. An error in a callback ends that callback only.
#include <functional>
#include <memory>
#include <mutex>
#include <string_view>
#include <typeindex>
#include <utility>
#include <vector>

#include "engine/node.h"
#include "engine/scheduler.h"
#include "engine/signal.h"

class Engine {
public:
  Engine();
  ~Engine();

  void step(double realSeconds);  // one frame; tests and headless runs drive everything with it

  // --- clocks. Game time is scaled: it stops at 0. The wall clock is DateTime's.
  double timeScale = 1;
  double deltaTime() const { return delta_; }
  double time() const { return scheduler.now(); }
  double unscaledTime() const { return unscaledTime_; }  // since the start
  std::uint64_t frame() const { return frame_; }
  static constexpr double fixedDeltaTime = 0.02;

  Scheduler scheduler;
  void atFrameEnd(std::function<void()> call) { frameEnd_.push_back(std::move(call)); }
  void atFixedStep(std::function<void()> call) { fixedStep_.push_back(std::move(call)); }
  void post(std::function<void()> call);  // from any thread; runs on the main one, at the next frame's beginning

  // Preferences, HTTP, sound and the like: each is made at its first use and ends with the engine.
  template <class T>
  T& service();

  // --- what the device tells the application
  Signal<bool> paused, focused;
  Signal<> quitting;
  bool running = true;

  // --- scenes. Nodes stand below the root of their scene; kept ones survive every scene.
  Node& openScene(std::string name);  // beside the others; it becomes the active one
  void closeScene(std::string_view name);
  Node& activeScene() const { return *activeScene_; }
  void setActiveScene(std::string_view name);
  const std::vector<std::unique_ptr<Node>>& scenes() const { return scenes_; }  // the first is that of the kept nodes
  void keep(Node& node) { node.setParent(*scenes_.front(), Keep::WorldPlace); }

  Node* find(std::string_view path) const;  // by name or path, in all scenes
  Node* findTagged(std::string_view tag) const;
  template <class T>
  std::vector<T*> findAll() const;

  // Grows when something that can be seen has changed: only then is anything laid out or drawn again.
  std::uint64_t changes() const { return changes_; }
  void redraw() { ++changes_; }
  std::function<void()> draw;  // set by whoever shows the engine; called once a frame, after the layout

private:
  friend class Node;
  friend class Component;

  std::vector<std::unique_ptr<Node>> scenes_;
  Node* activeScene_;
  std::vector<Ref<Behaviour>> behaviours_;
  Node limbo_{"limbo"};  // detached nodes wait here for their end
  std::vector<Ref<Node>> endingNodes_;
  std::vector<Ref<Component>> endingComponents_;
  std::vector<std::function<void()>> frameEnd_, fixedStep_;
  std::mutex postLock_;
  std::vector<std::function<void()>> posted_;
  std::vector<std::pair<std::type_index, std::shared_ptr<void>>> services_;
  double delta_ = 0, unscaledTime_ = 0, fixedLeft_ = 0;
  std::uint64_t frame_ = 0;
  std::uint64_t changes_ = 1;

  void joinFrame(Behaviour& behaviour) { behaviours_.push_back(Ref(&behaviour)); }
  void runPosted();
  void endDestroyed();
  void each(const char* what, void (Behaviour::*hook)());
  void start();
};

Engine& engine();
void endEngine();      // before the program does: what saves itself at the end still needs its folder
void restartEngine();  // a fresh one, with nothing of the old; between tests

template <class T>
T& Engine::service() {
  for (const auto& [type, service] : services_)
    if (type == typeid(T)) return *static_cast<T*>(service.get());
  const auto made = std::make_shared<T>();  // it may ask for others
  services_.emplace_back(typeid(T), made);
  return *made;
}

template <class T>
std::vector<T*> Engine::findAll() const {
  std::vector<T*> found;
  for (const auto& scene : scenes_)
    scene->visit([&](Node& node) {
      for (const auto& component : node.components())
        if (auto* match = dynamic_cast<T*>(component.get())) found.push_back(match);
    });
  return found;
}
