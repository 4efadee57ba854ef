#pragma once
// Runs the frames and owns the scenes. Each frame runs in this order: calls from other threads, pointer events, fixed steps,
// updates, due delays and tasks, tweens, late updates, layout, drawing, frame-end tasks, destruction of nodes and components. An
// exception ends only the callback that threw it.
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

  void step(double realSeconds);  // runs one frame; tests call it directly

  // --- clocks. Game time is multiplied by timeScale, so 0 stops it. The wall clock is DateTime.
  double timeScale = 1;
  double deltaTime() const { return delta_; }
  double time() const { return scheduler.now(); }
  double unscaledTime() const { return unscaledTime_; }  // seconds that the game has run; ignores timeScale
  std::uint64_t frame() const { return frame_; }
  static constexpr double fixedDeltaTime = 0.02;

  Scheduler scheduler;
  void atFrameEnd(std::function<void()> call) { frameEnd_.push_back(std::move(call)); }
  void post(std::function<void()> call);  // can be called from any thread; `call` runs on the main thread in the next frame

  // Returns the engine's only object of the class T, such as Preferences or Http. The first call creates the object, and the end
  // of the engine destroys it.
  template <class T>
  T& service();

  // --- events of the device
  Signal<bool> paused, focused;
  Signal<> quitting;
  bool running = true;

  // --- scenes. Each scene is a tree of nodes. Nodes given to keep() survive all scene changes.
  Node& openScene(std::string name);  // adds a scene and makes it the active one
  void closeScene(std::string_view name);
  Node& activeScene() const { return *activeScene_; }
  const std::vector<std::unique_ptr<Node>>& scenes() const { return scenes_; }  // the first one has the nodes given to keep()
  void keep(Node& node) { node.setParent(*scenes_.front(), Keep::WorldPlace); }

  Node* find(std::string_view path) const;  // searches all scenes for a name or path
  Node* findTagged(std::string_view tag) const;
  template <class T>
  std::vector<T*> findAll() const;

  // Counts visible changes. Layout and drawing run only after this number has grown.
  std::uint64_t changes() const { return changes_; }
  void redraw() { ++changes_; }
  std::function<void()> draw;  // draws the frame, after the layout; set by Window

private:
  friend class Node;
  friend class Component;

  std::vector<std::unique_ptr<Node>> scenes_;
  Node* activeScene_;
  std::vector<Ref<Behaviour>> behaviours_;
  Node detachedNodes_{"limbo"};  // contains detached nodes until they are destroyed
  std::vector<Ref<Node>> endingNodes_;
  std::vector<Ref<Component>> endingComponents_;
  std::vector<std::function<void()>> frameEnd_;
  std::mutex postLock_;
  std::vector<std::function<void()>> posted_;
  std::vector<std::pair<std::type_index, std::shared_ptr<void>>> services_;
  double delta_ = 0, unscaledTime_ = 0, fixedLeft_ = 0;
  std::uint64_t frame_ = 0;
  std::uint64_t changes_ = 1;

  void addToFrame(Behaviour& behaviour) { behaviours_.push_back(Ref(&behaviour)); }
  void runPosted();
  void endDestroyed();
  void each(const char* what, void (Behaviour::*hook)());
  void start();
};

Engine& engine();
void endEngine();      // must be called before the program ends, so that services save their files
void restartEngine();  // replaces the engine with a new one; tests call it

template <class T>
T& Engine::service() {
  for (const auto& [type, service] : services_)
    if (type == typeid(T)) return *static_cast<T*>(service.get());
  const auto made = std::make_shared<T>();  // not created inside emplace_back, because T's constructor may add other services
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
