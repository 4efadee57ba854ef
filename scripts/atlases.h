#pragma once
#include <filesystem>

// Puts the sprites of each folder of content/sprites into one image, and writes which lies where.
void packAtlases(const std::filesystem::path& sprites, const std::filesystem::path& package);
