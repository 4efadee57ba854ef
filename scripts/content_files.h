#pragma once
#include <filesystem>

// True if the game uses a file. `file` is its path below content/. Systems, editors and artists leave other files beside the
// game's own, such as Thumbs.db, backups, notes and icon_ore.psd.
bool isContent(const std::filesystem::path& file);
