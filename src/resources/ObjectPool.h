#pragma once
// Reuses objects, so that loading and unloading bundles doesn't allocate new collections each time. Get() moves an object from
// the pool to the caller, and Release() moves it back. Use pools only on the main thread.
#include <functional>
#include <unordered_set>
#include <utility>
#include <vector>

#include "engine/log.h"

template <class T>
class ObjectPool {
public:
  using Action = std::function<void(T& element)>;
  explicit ObjectPool(Action actionOnGet = {}, Action actionOnRelease = {})
      : m_ActionOnGet(std::move(actionOnGet)), m_ActionOnRelease(std::move(actionOnRelease)) {}

  T Get() {
    if (m_Stack.empty()) {
      m_Stack.emplace_back();
      ++countAll_;
    }
    T element = std::move(m_Stack.back());
    m_Stack.pop_back();
    if (m_ActionOnGet) m_ActionOnGet(element);
    return element;
  }

  void Release(T element) {
    if (countActive() == 0) return logs::error("Internal error. Trying to destroy object that is already released to pool.");
    if (m_ActionOnRelease) m_ActionOnRelease(element);
    m_Stack.push_back(std::move(element));
  }

  int countAll() const { return countAll_; }  // number of objects ever created
  int countInactive() const { return int(m_Stack.size()); }
  int countActive() const { return countAll() - countInactive(); }

private:
  std::vector<T> m_Stack;
  Action m_ActionOnGet, m_ActionOnRelease;
  int countAll_ = 0;
};

// One pool for each type of collection. Released collections are cleared, but keep their capacity.
template <class Collection>
struct CollectionPool {
  static Collection Get() { return pool().Get(); }
  static void Release(Collection collection) { pool().Release(std::move(collection)); }

private:
  static ObjectPool<Collection>& pool() {
    // never destroyed, because bundles can be released after static objects have been destroyed
    static auto& all = *new ObjectPool<Collection>({}, [](Collection& collection) { collection.clear(); });
    return all;
  }
};
template <class T>
using ListPool = CollectionPool<std::vector<T>>;
template <class T>
using HashSetPool = CollectionPool<std::unordered_set<T>>;
