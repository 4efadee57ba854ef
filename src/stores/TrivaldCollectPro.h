#pragma once
// Resource points, the places on the world map where armies gather resources: the point that the player has selected, and the
// points that his armies hold.
#include "data/account.h"
#include "protocol/world/Grab.h"
#include "protocol/world/Map.h"

class TrivaldCollectPro {
public:
  static TrivaldCollectPro& Instance() { return account<TrivaldCollectPro>(); }

  std::vector<CLS_MapCityInfo> ListCity;
  std::vector<CLS_Grab_ArmyInfo> myCollectList;  // resource points on the world map that the player's armies hold

  std::int32_t fightsLeft = 0;  // number of fights for resource points that the player can still start today

  std::int32_t ChooseState = 0, ChooseType = 1;
  std::int32_t CollectId = 0, MapId = 0;  // ids of the selected resource point and of the battle for it (ConfigStage::Id)
  void choosePoint(std::int32_t id);

  std::vector<std::int32_t> ZhouIdList;    // ids of all states (regions) of the world map
  std::vector<std::int32_t> myZhouIdList;  // ids of the states in which the player's clan holds a city
  void ProListCityData();
  std::vector<std::int32_t> openStates() const;  // states that the player can select in Page_CollectionMap

  // Splits resource points into pages of at most five points of the same level, highest level first.
  using Page = std::vector<CLS_Grab_ArmyInfo>;
  static std::vector<Page> pagesOf(std::vector<CLS_Grab_ArmyInfo> points);
};
