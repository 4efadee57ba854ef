#pragma once
// What the names of new lords are drawn from.
#include <cstdint>
#include <string>

struct ConfigSurname {
  std::int32_t Id{};
  std::string Lang;
};

struct ConfigMalename {
  std::int32_t Id{};
  std::string Lang;
};

struct ConfigFemalename {
  std::int32_t Id{};
  std::string Lang;
};
