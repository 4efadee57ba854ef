#pragma once
// A text that is part of one with tags, while its own are letters like all others: names, which players choose.
#include <string>
#include <string_view>

namespace ui {

std::string plain(std::string_view text);

}  // namespace ui
