#pragma once
// The texts that players see. Code and layouts carry keys; the files in content/texts hold the texts.
#include <cstdint>
#include <string>
#include <string_view>

#include "protocol/ids.h"

namespace LanguageManager {

std::string GetTextByKey(std::string_view key);  // a key without a text shows as itself
bool Containskey(std::string_view key);
void InitLanguageTable();  // reads the texts again, after an update

// "##" stands for the angle brackets of rich text, "<" and ">" in turn; `left` says which comes first.
std::string FromtString(std::string_view str, bool left = true);

// What to tell the player of an answer's result. Its {0}, if any, is the answer's Shuttle text.
std::string GetResultTextByKey(EProtocolResult result);

bool HaveBadwords(std::string_view str);            // a name that nobody may have
std::string ReplaceBadwords(std::string_view str);  // each bad word becomes as many "*"

// What is owned of what is needed: 1 owned first, 2 needed first, 3 done or not; any other type is "own/need".
std::string GetProgressString(int type, std::int64_t own, std::int64_t need, bool removeBrackets = false);

}  // namespace LanguageManager
