/*
 * Writes one line per entry as kind, id and count, always in the same order of kinds. The lord's
 * resources have no id of their own and use 0.
 */
#include "tools/belongings.h"

#include <fmt/format.h>

#include "data/UserDataManagerClient.h"
#include "data/lord.h"

std::vector<std::string> belongings() {
  std::vector<std::string> lines;
  const auto add = [&](std::string_view kind, std::int64_t id, std::int64_t count) {
    lines.push_back(fmt::format("{} {}: {}", kind, id, count));
  };
  add("ingots", 0, lord().Gem);
  add("gold", 0, lord().Gold);
  add("silver", 0, lord().Silver);
  add("wood", 0, lord().Wood);
  add("iron", 0, lord().Iron);
  add("food", 0, lord().Food);
  for (const auto& item : UserDataManagerClient::GetBagInfo()) add("item", item.Id, item.Count);
  for (const auto& general : UserDataManagerClient::GetWarriorData()) add("general", general->Id, 1);
  // The id is the key of the map. Each piece counts as 1, as each general does.
  for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos()) add("equipment", id, 1);
  return lines;
}
