#pragma once
// Escapes the tags in a text, so that it can be inserted into a text with tags. Use it for names that players choose.
#include <string>
#include <string_view>

namespace ui {

std::string plain(std::string_view text);

}  // namespace ui
