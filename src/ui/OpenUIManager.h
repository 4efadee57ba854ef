#pragma once
// Shortcuts that open common screens the same way everywhere.
#include <functional>

#include "app/MainManager.h"
#include "app/Singleton.h"

class OpenUIManager : public Singleton<OpenUIManager> {
public:
  using Action = std::function<void()>;

  // The city screen with the panels that belong to the scene: in cities and on the maps only.
  void OpenCityUI(Action shown = {});
  void HideCityUI();
  void OpenCityUIAfterCloseAll(Action shown = {});

  void ClosePopUI();  // what floats over the world map

private:
  friend Singleton;
  OpenUIManager() = default;
};
