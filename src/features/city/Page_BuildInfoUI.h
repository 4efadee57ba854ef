#pragma once
// What hangs over the ground, below every other screen: a plate over each building of a city, and the ways into the story; on
// the world map the plates of cities and bandits.
#include "features/city/Com_CityBuildInformation.h"
#include "layouts/Page_BuildInfoUI.h"

class Com_BanditsName;
class Com_CityInformation;
class Com_MapCityName;
class Com_mapEventName;

class Page_BuildInfoUI : public layout::Page_BuildInfoUI<> {
public:
  // --- on the world map: what stands there has changed, or was tapped
  void initMapEventInfo();
  void initMapBanditsInfo();
  void showCityPanel(std::int32_t city);
  void hideCityPanel();
  void markBandits(bool marked) { Tran_BanditsEffObj.setActive(marked); }

protected:
  void OnLoadedUIObj() override;
  void onLateUpdate() override;

private:
  OrderedMap<int, Ref<Com_CityBuildInformation>> buildInfoDic;  // by the buildings' places
  glm::vec3 buildPos{0};                                        // of the story's building

  void initBuildInfo();
  template <class Building>
  void add(int place, const Building& building);
  void RefreshBuildLevel(bool harvestedAll = false);

  OrderedMap<std::int32_t, Ref<Com_MapCityName>> MapCityNameComList;
  OrderedMap<std::int32_t, Ref<Com_BanditsName>> mMapBanditsInfo;
  Ref<Com_mapEventName> mMapEvnetInfo;
  Ref<Com_CityInformation> CurClickCityInfo;

  void initMap();
  void CreatCityInfoUI();
  void showCity(std::int32_t id);
  void followMap();

  void InitLevel();
  void CreatFubenEnterance();
  void DoSystemLockLevelCheck();
};
