#pragma once
// Finds mistakes in Lua scripts and design tables while the content is packed.
#include <filesystem>
#include <map>
#include <string>

constexpr char wrongEncoding[] = "this isn't UTF-8. Save the file with the encoding UTF-8";

// Throws an error if the game can't read the script. The message names the line and what is wrong.
void checkSyntax(const std::filesystem::path& file, const std::string& code);

// Runs a design table. Logs a warning if it fails, if it doesn't define its table, or if two rows have the same id.
void checkTable(const std::filesystem::path& file, const std::string& code);

// Returns the texts of an exported table ConfigLanguage, by key.
std::map<std::string, std::string> languageRows(const std::filesystem::path& file, const std::string& code);
