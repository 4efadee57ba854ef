#include "records.h"

#include "engine/log.h"
#include "keep.h"

Records::Records(std::filesystem::path file) : file_(std::move(file)), stored_(readKept<json::Value>(file_)) {}

void Records::save() {
  auto text = write().dump(1, ' ');
  if (saved_ == text) return;
  keep(file_, text);
  saved_ = std::move(text);
}

// Handles a record that can't be read: removes it, and keeps a copy of the old file, because the next save() replaces the file.
void Records::resetRecord(const std::string& record, std::string_view problem) {
  const auto copy = file_.string() + ".broken";
  logs::error("{}: {} > {}. The record was reset, and the old file was copied to {}", file_.string(), record, problem, copy);
  if (!std::exchange(keptOld_, true)) guarded("copying the old file", [&] { keep(copy, stored_.dump(1, ' ')); });
  stored_.erase(record);
}
