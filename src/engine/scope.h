#pragma once
// Ends subscriptions, delays, tweens and tasks together with the screen, component or manager that started them.
#include <functional>
#include <memory>
#include <vector>

class Scope {
public:
  Scope() = default;
  ~Scope() { end(); }
  Scope(const Scope&) = delete;
  Scope& operator=(const Scope&) = delete;

  // When the scope ends, calls `stop` if `begun` still exists. `begun` is, for example, a delay or a task.
  void hold(std::weak_ptr<void> begun, std::function<void()> stop);
  void onEnd(std::function<void()> call);

  void end();  // ends everything that was started with this scope, the latest first; the scope can be used again
  std::size_t size();

private:
  struct Held {
    std::weak_ptr<void> begun;
    std::function<void()> stop;
  };
  std::vector<Held> held_;
  std::size_t pruneAt_ = 16;
  std::shared_ptr<void> always_;

  void prune();
};
