#pragma once
// The four resources that a city yields: under which numbers messages, items and buildings know them, and how much of each the
// player has.
#include <array>
#include <cstdint>

#include "data/building_types.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/PlayerRecords.h"

struct CityResource {
  EAwardType award;
  EUseEffect items;  // that bring more of it
  EBuildingType from;
  const char* name;  // as players read it
  std::int64_t CLS_Info_Base::* stock;
  std::int64_t CLS_Info_Base::* capacity = nullptr;  // silver has none

  std::int64_t owned() const;
};

// In the order in which the city shows them.
inline constexpr std::array cityResources{
    CityResource{EAwardType::银两, EUseEffect::银两, EBuildingType::铸币厂, "银币", &CLS_Info_Base::Silver},
    CityResource{EAwardType::木材, EUseEffect::木材, EBuildingType::伐木场, "木材", &CLS_Info_Base::Wood,
                 &CLS_Info_Base::CapacityWood},
    CityResource{EAwardType::粮草, EUseEffect::粮草, EBuildingType::农田, "粮草", &CLS_Info_Base::Food,
                 &CLS_Info_Base::CapacityFood},
    CityResource{EAwardType::铁矿, EUseEffect::铁矿, EBuildingType::铁矿场, "铁矿", &CLS_Info_Base::Iron,
                 &CLS_Info_Base::CapacityIron},
};

// By any of its numbers; none where it is no resource.
const CityResource* cityResource(EAwardType award);
const CityResource* cityResource(EUseEffect items);
const CityResource* cityResource(EBuildingType from);
