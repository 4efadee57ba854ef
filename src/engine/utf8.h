#pragma once
#include <string>
#include <string_view>

namespace utf8 {

bool valid(std::string_view text);
std::string repaired(std::string_view text);  // each malformed sequence becomes U+FFFD

// Takes the first code point off `text`, which must not be empty. A malformed sequence reads as U+FFFD.
char32_t next(std::string_view& text);
void append(std::string& text, char32_t point);

std::u32string decode(std::string_view text);
std::string encode(std::u32string_view points);

bool isUnseen(char32_t point);        // a blank, or what takes no place
bool isBlank(std::string_view text);  // nothing of it can be seen

}  // namespace utf8
