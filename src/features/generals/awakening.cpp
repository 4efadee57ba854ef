/*
 * Collects one awakening step from a config row that has a separate column for each path and step.
 * The column names are put together at run time and looked up among the row's named fields.
 */
#include "features/generals/awakening.h"

#include <fmt/format.h>

#include <algorithm>
#include <type_traits>

#include "data/tables/warriors.h"
#include "engine/fields.h"

namespace {

// `Value` must be the exact type of the field. A name that doesn't exist, or belongs to a field of
// another type, gives an empty value or 0.
template <class Value>
Value column(const ConfigWarriorWake& row, const std::string& name) {
  Value found{};
  fields::eachNamed(row, [&](std::string_view field, const auto& value) {
    if constexpr (std::is_same_v<std::remove_cvref_t<decltype(value)>, Value>)
      if (field == name) found = value;
  });
  return found;
}

}  // namespace

CLS_TrainInfo GetWarriorWakeData(std::int32_t configId, int lv) {
  CLS_TrainInfo stage{.Level = lv};
  const auto* row = ConfigUtil::mConfigWarriorWakeData[configId];
  if (!row) return stage;
  // For `lv` 0 the names, icons and costs come from columns such as AtkName1, while the bonuses
  // come from AtkGrow0 and Army0. For `lv` 3, both use 3.
  const int step = lv == 0 ? 1 : lv;
  auto way = stage.ways.begin();
  for (const std::string name : {"Atk", "Def", "Inte"})
    *way++ = {.Desc = column<std::string>(*row, name + "Desc"),
              .Name = column<std::string>(*row, fmt::format("{}Name{}", name, step)),
              .Icon = column<std::string>(*row, fmt::format("{}Icon{}", name, step)),
              .Cost = column<std::string>(*row, fmt::format("{}Cost{}", name, step)),
              .Grow = float(column<double>(*row, fmt::format("{}Grow{}", name, lv)))};
  stage.Aarmy = column<std::int32_t>(*row, fmt::format("Army{}", lv));
  return stage;
}
