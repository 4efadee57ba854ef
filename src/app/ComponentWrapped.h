#pragma once
// The base of the managers that live on the registry's node and take part in the frame.
#include "app/MainManager.h"
#include "engine/node.h"

class ComponentWrapped : public Behaviour {};

// The body of such a manager's accessor, beside the manager:
//   MusicManager& MainManager::Music() { return managerComponent<MusicManager>(); }
template <class T>
T& managerComponent() {
  return MainManager::Instance().getOrAdd<T>();
}
