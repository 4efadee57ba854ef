#pragma once
// The four resources that a city yields: their ids in awards, items and buildings, and the player's amounts.
#include <array>
#include <cstdint>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"

struct CityResource {
  EAwardType award;
  EUseEffect items;  // effect of the items that give this resource
  EBuildingType from;
  const char* name;  // name that players see
  std::int64_t CLS_Info_Base::* stock;
  std::int64_t CLS_Info_Base::* capacity = nullptr;  // null for silver, which has no limit

  std::int64_t owned() const;
};

// The resources in the order in which the city shows them.
inline constexpr std::array cityResources{
    CityResource{EAwardType::银两, EUseEffect::银两, EBuildingType::铸币厂, "银币", &CLS_Info_Base::Silver},
    CityResource{EAwardType::木材, EUseEffect::木材, EBuildingType::伐木场, "木材", &CLS_Info_Base::Wood,
                 &CLS_Info_Base::CapacityWood},
    CityResource{EAwardType::粮草, EUseEffect::粮草, EBuildingType::农田, "粮草", &CLS_Info_Base::Food,
                 &CLS_Info_Base::CapacityFood},
    CityResource{EAwardType::铁矿, EUseEffect::铁矿, EBuildingType::铁矿场, "铁矿", &CLS_Info_Base::Iron,
                 &CLS_Info_Base::CapacityIron},
};

// Finds a resource by one of its ids. Returns null for other ids.
const CityResource* cityResource(EAwardType award);
const CityResource* cityResource(EUseEffect items);
const CityResource* cityResource(EBuildingType from);
