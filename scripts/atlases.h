#pragma once
#include <filesystem>

// Draws the files below `sprites` into large images (atlases) for the package, and lists each sprite's position. `drawn` is a
// folder with finished atlases from earlier runs, which are reused if nothing has changed.
void packAtlases(const std::filesystem::path& sprites, const std::filesystem::path& package, const std::filesystem::path& drawn);
void deleteUnusedAtlases(const std::filesystem::path& drawn);
