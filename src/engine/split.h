#pragma once
// Splits texts: "a|b||c" at '|' gives a, b, an empty part and c. An empty text has no parts.
#include <string_view>
#include <vector>

// the parts point into `text`, which must outlive them
std::vector<std::string_view> split(std::string_view text, char separator);
std::vector<int> splitInts(std::string_view text, char separator);  // a part that isn't a number becomes 0
// removes and returns the first line; lines end with LF, CR LF or CR
std::string_view takeLine(std::string_view& text);
