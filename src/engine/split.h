#pragma once
// Lists inside a text: "a|b||c" at '|' is a, b, an empty part and c. An empty text has no parts.
#include <string_view>
#include <vector>

std::vector<std::string_view> split(std::string_view text, char separator);  // the parts lie in the text, and go with it
std::vector<int> splitInts(std::string_view text, char separator);           // what is no number counts as 0
std::string_view takeLine(std::string_view& text);                           // off its head; lines end with LF, CR LF or CR
