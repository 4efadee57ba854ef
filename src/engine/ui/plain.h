#pragma once
// Escapes tags such as <color=#FF0000> in a text, so that they are shown as normal text. Use it for names that players choose.
#include <string>
#include <string_view>

namespace ui {

std::string plain(std::string_view text);

}  // namespace ui
