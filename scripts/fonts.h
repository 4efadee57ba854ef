#pragma once
#include <filesystem>
#include <map>
#include <string>

// Adds the fonts in `folder` to the package. Warns if they lack letters of the scripts, which contain all texts and tables.
void packFonts(const std::filesystem::path& folder, const std::map<std::string, std::string>& scripts,
               const std::filesystem::path& package);
