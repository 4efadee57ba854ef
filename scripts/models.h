#pragma once
#include <filesystem>

// Checks the figures in content/models. Throws an error that tells the artist what is wrong in which files, and what to do. The
// content must already be in use: see files::useContent().
void checkModels(const std::filesystem::path& models);
