#pragma once
// Texts that players see. Code and layouts use keys; the files in content/texts contain the texts.
#include <cstdint>
#include <string>
#include <string_view>

#include "protocol/ids.h"

namespace LanguageManager {

std::string GetTextByKey(std::string_view key);  // returns the key itself if it has no text
bool Containskey(std::string_view key);
void InitLanguageTable();  // reads all texts in advance

// Replaces each "##" by an angle bracket of rich text, alternating "<" and ">". The first one is "<" if `left` is true.
std::string FromtString(std::string_view str, bool left = true);

// Returns the message for the result code of a server answer. The caller must replace {0} in the message by the answer's field
// Shuttle. Returns the number of the code if it has no message.
std::string GetResultTextByKey(EProtocolResult result);

// Returns true if `str` contains a bad word, or an invisible character other than a space between two words. Chinese and Japanese
// names have no such spaces.
bool HaveBadwords(std::string_view str);
std::string ReplaceBadwords(std::string_view str);  // replaces the letters of bad words by "*"

// Returns an owned and a needed amount as text, such as "(3/5)". The colour shows whether the owned amount is sufficient.
// `type`: 1: the owned amount comes first. 2: the needed amount comes first. 3: like 1, but an owned amount of 1 is sufficient.
// Other types: "own/need" without colour and brackets.
std::string GetProgressString(int type, std::int64_t own, std::int64_t need, bool removeBrackets = false);

}  // namespace LanguageManager
