#pragma once
#include <algorithm>
#include <filesystem>
#include <set>
#include <string>
#include <vector>

#include "source_dir.h"

// Returns the files of these types below a folder of the project. Leaves out hidden files and backups, which editors create.
inline std::vector<std::filesystem::path> projectFiles(const std::string& folder, const std::set<std::string>& types) {
  std::vector<std::filesystem::path> files;
  for (const auto& entry : std::filesystem::recursive_directory_iterator(std::filesystem::path(SOURCE_DIR) / folder))
    if (entry.is_regular_file() && types.contains(entry.path().extension()) && !entry.path().filename().string().starts_with('.'))
      files.push_back(entry);
  std::ranges::sort(files);
  return files;
}
