#pragma once
// Makes a text safe to be inserted into one with tags: tags in it are shown as letters. Use it for names that players choose.
#include <string>
#include <string_view>

namespace ui {

std::string plain(std::string_view text);

}  // namespace ui
