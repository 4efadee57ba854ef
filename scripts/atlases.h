#pragma once
#include <filesystem>

// Draws the sprites of each folder of content/sprites into shared images, and writes a list of their positions. `drawn` is a
// cache that all packages share: only folders with changes are drawn again.
void packAtlases(const std::filesystem::path& sprites, const std::filesystem::path& package, const std::filesystem::path& drawn);
void deleteUnusedAtlases(const std::filesystem::path& drawn);
