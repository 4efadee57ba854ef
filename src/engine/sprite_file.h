#pragma once
// Reads sprites from image files. The name of a PNG also tells its number of pixels and whether it is a nine-patch, in the usual
// way of image editors:
//
//   panel.svg
//   panel.png
//   panel@2x.png    2 pixels per UI point
//   panel.9.png     a nine-patch: black pixels in its first row and column mark the part that is stretched
//   panel@2x.9.png  both
#include <filesystem>
#include <map>
#include <string>
#include <string_view>

#include "engine/sprite.h"

// True for images. Artists and systems leave other files beside sprites, such as panel.psd and Thumbs.db.
bool isSpriteFile(const std::filesystem::path& file);
std::string fileTypeOf(const std::filesystem::path& file);    // ".png" for panel.PNG
std::string spriteNameOf(const std::filesystem::path& file);  // "panel" for ui/panel@2x.9.png; "" for hidden files

// Reads other_names.txt. The keys are the other names, the values are the sprites that they show.
std::map<std::string, std::string> readOtherNames(const std::filesystem::path& list);

// Throws an error that names the file and tells the artist what is wrong.
SpriteRef readSprite(const std::filesystem::path& file, std::string_view name);
