#pragma once
#include <string>
#include <string_view>

namespace utf8 {

bool valid(std::string_view text);
std::string repaired(std::string_view text);  // each malformed byte becomes U+FFFD

// Removes and returns the first code point of `text`, which must not be empty. If the text begins with a malformed sequence,
// removes one byte and returns U+FFFD.
char32_t next(std::string_view& text);
void append(std::string& text, char32_t point);

std::u32string decode(std::string_view text);
std::string encode(std::u32string_view points);

bool isUnseen(char32_t point);        // true for blanks and other invisible characters
bool isBlank(std::string_view text);  // true if the text has no visible character
bool isIdeograph(char32_t point);     // true for Chinese and Japanese characters, between which no blanks are written
char32_t lowered(char32_t point);     // lowers most Latin, Greek and Cyrillic letters

}  // namespace utf8
