#pragma once
// Base class of managers that live on MainManager's node and run once per frame.
#include "app/MainManager.h"
#include "engine/node.h"

class ComponentWrapped : public Behaviour {};

// Returns a manager of this kind, and creates it at first use. Each manager's accessor calls this function:
//   MusicManager& MainManager::Music() { return managerComponent<MusicManager>(); }
template <class T>
T& managerComponent() {
  return MainManager::Instance().getOrAdd<T>();
}
