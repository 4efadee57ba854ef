#pragma once
// Labels for objects of the scene. In a city, buildings have labels. The building that leads to the story levels also has a menu.
// On the world map, cities, bandits and the event building have labels.
#include "features/city/Com_CityBuildInformation.h"
#include "layouts/Page_BuildInfoUI.h"

class Com_BanditsName;
class Com_CityInformation;
class Com_MapCityName;
class Com_mapEventName;

class Page_BuildInfoUI : public layout::Page_BuildInfoUI<> {
public:
  // --- for the world map: call these when its objects have changed or were tapped
  void initMapEventInfo();
  void initMapBanditsInfo();
  void showCityPanel(std::int32_t city);
  void hideCityPanel();
  Node* cityPanel() const;  // null if no city's panel is open
  void markBandits(bool marked) { Tran_BanditsEffObj.setActive(marked); }

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  OrderedMap<int, Ref<Com_CityBuildInformation>> buildInfoDic;  // key: position id of the building
  glm::vec3 buildPos{0};                                        // position of the building that leads to the story levels

  void initBuildInfo();
  template <class Building>
  void add(int place, const Building& building);
  void RefreshBuildLevel(bool harvestedAll = false);

  OrderedMap<std::int32_t, Ref<Com_MapCityName>> MapCityNameComList;
  OrderedMap<std::int32_t, Ref<Com_BanditsName>> mMapBanditsInfo;
  Ref<Com_mapEventName> mMapEvnetInfo;
  Ref<Com_CityInformation> CurClickCityInfo;
  bool areCitiesOutdated_ = false;  // redraws the cities once per frame, because many messages can arrive in the same frame

  void initMap();
  void CreatCityInfoUI();
  void showCity(std::int32_t id);
  void followMap();

  void InitLevel();
  void CreatFubenEnterance();
  void DoSystemLockLevelCheck();
};
