#pragma once
#include <filesystem>
#include <map>
#include <string>

std::string readFile(const std::filesystem::path& path);  // throws an error if the file can't be read

struct TextFiles {
  std::map<std::string, std::string> scripts;  // by the name that scripts pass to `require`
  std::map<std::string, std::string> others;   // by the name in the package
};

// Reads the scripts, tables and texts of the game, whichever editor has saved them. Throws an error that lists all files that the
// game couldn't read, and says what to do. Logs warnings about other mistakes.
TextFiles readTextFiles(const std::filesystem::path& content);
