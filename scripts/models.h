#pragma once
#include <filesystem>

// Checks the figures in content/models. Throws an error that names the file and tells the artist what is wrong.
void checkModels(const std::filesystem::path& models);
