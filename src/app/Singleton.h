#pragma once
// Base class of managers and stores that have only one instance. Instance() creates this instance if it doesn't exist, and
// Release() destroys it. A derived class declares its base class as a friend, so that its own constructor can be private:
//
//   class CityManager : public Singleton<CityManager> { friend Singleton; CityManager() = default; ... };
#include <functional>
#include <memory>
#include <vector>

#include "engine/scope.h"

namespace singletons {
// Destroys all singletons, the newest first. For tests, and for the end of the program.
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
