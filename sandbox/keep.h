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
