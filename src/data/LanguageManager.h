#pragma once
// Texts that players see. Code and layouts use keys; the files in content/texts contain the texts.
#include <cstdint>
#include <string>
#include <string_view>

#include "protocol/ids.h"

namespace LanguageManager {

std::string GetTextByKey(std::string_view key);  // returns the key itself if it has no text
bool Containskey(std::string_view key);
void InitLanguageTable();  // reads the texts again after an update

// Replaces each "##" by an angle bracket of rich text, alternating "<" and ">". The first one is "<" if `left` is true.
std::string FromtString(std::string_view str, bool left = true);

// Returns the message for an answer's result. {0} in the message stands for the answer's Shuttle text.
std::string GetResultTextByKey(EProtocolResult result);

bool HaveBadwords(std::string_view str);            // true if `str` isn't allowed as a name
std::string ReplaceBadwords(std::string_view str);  // replaces each letter of a bad word by "*"

// Formats an owned and a needed amount, and shows whether the owned amount is sufficient. `type` 1: the owned amount comes first.
// 2: the needed amount comes first. 3: like 1, but an owned amount of 1 is sufficient. Other types: only "own/need".
std::string GetProgressString(int type, std::int64_t own, std::int64_t need, bool removeBrackets = false);

}  // namespace LanguageManager
