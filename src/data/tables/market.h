#pragma once
#include <cstdint>
#include <string>

// A category of the trading house. Lists are joined by "|".
struct ConfigAuction {
  std::int32_t Id{};
  std::string TypeName;         // text key
  std::string Type, TypeName2;  // sub-categories, up to the first "0", and their text keys
  std::string Quality;          // to choose from
  std::int32_t GoodsType{};     // EGoodsType
  std::int32_t GoodsId{};
};
