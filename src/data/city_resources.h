#pragma once
// The four resources that the buildings of the fief produce: silver, wood, grain and iron.
#include <array>
#include <cstdint>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"

struct CityResource {
  EAwardType award;
  EUseEffect items;  // effect of items that add this resource
  EBuildingType from;
  const char* name;  // name that players see
  std::int64_t CLS_Info_Base::* stock;
  std::int64_t CLS_Info_Base::* capacity = nullptr;  // null for silver, which has no limit

  std::int64_t owned() const;
};

// The order is the same as on the city screen.
inline constexpr std::array cityResources{
    CityResource{EAwardType::银两, EUseEffect::银两, EBuildingType::铸币厂, "银币", &CLS_Info_Base::Silver},
    CityResource{EAwardType::木材, EUseEffect::木材, EBuildingType::伐木场, "木材", &CLS_Info_Base::Wood,
                 &CLS_Info_Base::CapacityWood},
    CityResource{EAwardType::粮草, EUseEffect::粮草, EBuildingType::农田, "粮草", &CLS_Info_Base::Food,
                 &CLS_Info_Base::CapacityFood},
    CityResource{EAwardType::铁矿, EUseEffect::铁矿, EBuildingType::铁矿场, "铁矿", &CLS_Info_Base::Iron,
                 &CLS_Info_Base::CapacityIron},
};

// Finds a resource by its field `award`, `items` or `from`. Returns null if there is none.
const CityResource* cityResource(EAwardType award);
const CityResource* cityResource(EUseEffect items);
const CityResource* cityResource(EBuildingType from);
