#pragma once
// The one instance of a manager or store: made at first use, forgotten by Release, after which the next use makes a new one.
// A derived class befriends its base and keeps its constructor private:
//
//   class MusicManager : public Singleton<MusicManager> { friend Singleton; MusicManager() = default; ... };
#include <functional>
#include <memory>
#include <vector>

#include "engine/scope.h"

namespace singletons {
// Tests, and the end of the program, forget all of them, the youngest first.
void releaseAll();
void remember(std::function<void()> release);
}  // namespace singletons

template <class T>
class Singleton {
public:
  static T& Instance() {
    if (!instance_) {
      instance_.reset(new T);
      singletons::remember([] { instance_.reset(); });
    }
    return *instance_;
  }
  static bool Exists() { return instance_ != nullptr; }
  static void Release() { instance_.reset(); }

  Scope& scope() { return scope_; }
  Singleton(const Singleton&) = delete;
  Singleton& operator=(const Singleton&) = delete;
  virtual ~Singleton() = default;

protected:
  Singleton() = default;

private:
  static inline std::unique_ptr<T> instance_;
  Scope scope_;
};
