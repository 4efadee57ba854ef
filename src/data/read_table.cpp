/*
 * Supports the table reader with the parts that don't depend on the row type: detecting reloaded
 * tables, keeping rows alive, and logging ids without a row.
 */
#include "data/read_table.h"

#include <fmt/format.h>

#include <limits>

#include "data/ConfigUtil.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/script/classes.h"

std::int64_t RowId::number() const {
  // Text that isn't a number becomes the lowest 64-bit value, which matches no 32-bit id.
  return isText_ ? parseLong(text_).value_or(std::numeric_limits<std::int64_t>::min()) : number_;
}

bool tables::isStale(unsigned& known) { return std::exchange(known, ConfigUtil::generation) != ConfigUtil::generation; }

void tables::keep(std::shared_ptr<const void> rows) {
  // Nothing is ever removed here, so pointers to rows stay valid after a table is read again.
  static std::vector<std::shared_ptr<const void>> kept;
  kept.push_back(std::move(rows));
}

void tables::keepRowsOfScripts(const std::type_info& row, void (*release)(void*)) {
  const auto* known = script::classOf(row);
  if (!known) return;
  auto changed = *known;
  changed.release = release;
  script::registerClass(changed);
}

void tables::logMissingRow(std::string_view table, const std::string& id) {
  logs::once(logs::Kind::Error, fmt::format("{} , ID = {}", table, id));
}
