#pragma once
// Resource points: which of them the player looks at, and those that his armies hold.
#include "data/account.h"
#include "protocol/world/Grab.h"
#include "protocol/world/Map.h"

class TrivaldCollectPro {
public:
  static TrivaldCollectPro& Instance() { return account<TrivaldCollectPro>(); }

  std::vector<CLS_MapCityInfo> ListCity;
  std::vector<CLS_Grab_ArmyInfo> myCollectList;  // by the points' ids

  std::int32_t ChooseState = 0, ChooseType = 1;
  std::int32_t CollectId = 0, MapId = 0;  // the point that he would fight for, and the stage of that battle
  void choosePoint(std::int32_t id);

  std::vector<std::int32_t> ZhouIdList;    // all states
  std::vector<std::int32_t> myZhouIdList;  // those in which his clan holds a city
  void ProListCityData();
  std::vector<std::int32_t> openStates() const;  // where he may gather

  // Five at most, of one level; the largest come first.
  using Page = std::vector<CLS_Grab_ArmyInfo>;
  static std::vector<Page> pagesOf(std::vector<CLS_Grab_ArmyInfo> points);
};
