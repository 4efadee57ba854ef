#pragma once
// Saves a server's data to a file. If the disk is full, the old file stays unchanged.
#include <filesystem>
#include <string_view>

#include "engine/files.h"

inline void keep(const std::filesystem::path& file, std::string_view content) {
  files::Draft draft(file, files::Readers::OwnerOnly);  // some of the servers' files contain passwords
  draft.write(content);
  draft.finish();
}

// Returns the file's JSON object, or an empty object if the file is missing or damaged. Renames a damaged file to NAME.broken.
template <class Json>
Json readKept(const std::filesystem::path& file) {
  const auto text = files::readOrSetAside(file);
  auto stored = text ? Json::parse(*text, nullptr, false) : Json::object();
  if (stored.is_object()) return stored;
  files::setAside(file, file.string() + " holds no JSON object");
  return Json::object();
}
