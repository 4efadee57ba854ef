#pragma once
// What a server remembers, as a file of its own. On a full disk the old one stays.
#include <filesystem>
#include <string_view>

#include "engine/files.h"

inline void keep(const std::filesystem::path& file, std::string_view content) {
  files::Draft draft(file, files::Readers::OwnerOnly);  // it holds what proves an account
  draft.write(content);
  draft.finish();
}

// Returns the file's JSON object, an empty one where there is no such file. A damaged file is set aside.
template <class Json>
Json readKept(const std::filesystem::path& file) {
  const auto text = files::readOrSetAside(file);
  auto stored = text ? Json::parse(*text, nullptr, false) : Json::object();
  if (stored.is_object()) return stored;
  files::setAside(file, file.string() + " holds no JSON object");
  return Json::object();
}
