#pragma once
// Enters the two cities, and opens what belongs to their buildings.
#include <functional>
#include <string>

#include "app/MainManager.h"
#include "app/Singleton.h"
#include "data/building_types.h"

class CityManager : public Singleton<CityManager> {
public:
  using Action = std::function<void()>;
  enum class CityType { HOST, FIELD };  // the main city, the fief

  CityType cityType = CityType::FIELD;  // shown, or on its way

  void loadResources();
  // Sends "SceneSwitchEvent" once the city stands: at once where it does already.
  void EnterCityScene(CityType type, Action finished = {});
  void OpenBuildInfo(BuildSystemType system, EBuildingType type, const std::string& buildPosId, Action shown = {});

private:
  friend Singleton;
  CityManager() = default;
};
