#pragma once
// Base class of managers that are components of MainManager's node and are updated once per frame.
#include "app/MainManager.h"
#include "engine/node.h"

class ComponentWrapped : public Behaviour {};

// Returns the manager of type T, and creates it at the first call. Use it to define the manager's accessor:
//   MusicManager& MainManager::Music() { return managerComponent<MusicManager>(); }
template <class T>
T& managerComponent() {
  return MainManager::Instance().getOrAdd<T>();
}
