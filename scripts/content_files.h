#pragma once
#include <filesystem>
#include <set>

// True if the game uses a file. `file` is its path below content/. Systems, editors and artists leave other files beside the
// game's own, such as Thumbs.db, backups, notes and icon_ore.psd.
bool isContent(const std::filesystem::path& file);

// Returns the files that the game uses. `folder` is content/ or an update. Warns about files of other types, except backups,
// notes, and sources such as march.aup3 beside march.ogg.
std::set<std::filesystem::path> contentIn(const std::filesystem::path& folder);
