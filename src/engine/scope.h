#pragma once
// What a screen, a component or a manager began (subscriptions, delays, tweens, tasks) ends with its scope.
#include <functional>
#include <memory>
#include <vector>

class Scope {
public:
  Scope() = default;
  ~Scope() { end(); }
  Scope(const Scope&) = delete;
  Scope& operator=(const Scope&) = delete;

  // Calls `stop` at the end, unless `begun` is over by then. Whoever runs a thing keeps it alive, the scope doesn't.
  void hold(std::weak_ptr<void> begun, std::function<void()> stop);
  void onEnd(std::function<void()> call);

  void end();  // last begun, first ended; the scope can be used again afterwards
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
