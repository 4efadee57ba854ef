#pragma once
#include <filesystem>

class AtlasSheet;

// Draws the files below `sprites` into large images (atlases) for the package, and lists each sprite's position. `drawn` is a
// folder with finished atlases from earlier runs, which are reused if nothing has changed.
void packAtlases(const std::filesystem::path& sprites, const std::filesystem::path& package, const std::filesystem::path& drawn);
// Adds the names in the file other_names.txt to the sheet, except those that have files of their own.
void addOtherNames(const std::filesystem::path& list, AtlasSheet& sheet);
void deleteUnusedAtlases(const std::filesystem::path& drawn);
