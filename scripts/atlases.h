#pragma once
#include <filesystem>

// Puts the sprites of each folder of content/sprites into one image, and writes which lies where. `drawn` keeps the images, and
// packages share them: only those of a folder in which something has changed are drawn anew.
void packAtlases(const std::filesystem::path& sprites, const std::filesystem::path& package, const std::filesystem::path& drawn);
void forgetUnusedAtlases(const std::filesystem::path& drawn);  // those that no package has
