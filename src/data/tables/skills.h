#pragma once
// What generals can do.
#include <cstdint>
#include <string>

struct ConfigSkill {
  std::int32_t Id{};
  std::string Name, Desc;  // text keys
  std::string Icon;
  std::int32_t Quality{};
};

struct ConfigSkillData {
  std::int32_t Id{};    // skill * 1000 + level
  std::int32_t Cost{};  // to reach it
  std::string Desc;     // text key
};
