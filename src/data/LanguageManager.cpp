/*
 * Turns keys into the texts that players see, and checks or masks what players write. Key lookups
 * go through textOf into the Lua table, then through the replacement of placeholders and "##"
 * marks. The bad word functions work on decoded code points instead of bytes, so that positions
 * mean letters.
 */
#include "data/LanguageManager.h"

#include <fmt/format.h>

#include <algorithm>
#include <optional>

#include "data/number_texts.h"
#include "data/script_table.h"
#include "data/tables/texts.h"
#include "engine/format.h"
#include "engine/script/table.h"
#include "engine/utf8.h"

namespace {

// Reads texts directly from the Lua table, because there are too many to store them twice.
std::optional<std::string> textOf(std::string_view key) {
  const ScriptTable texts("ConfigLanguage");
  if (!texts) return {};
  script::push(texts.state, key);
  // A raw access ignores metamethods. An unknown key gives nil, which isn't a table, so the caller
  // gets an empty optional.
  if (lua_rawget(texts.state, texts.index) != LUA_TTABLE) return {};
  lua_getfield(texts.state, -1, "Lang");
  return script::read<std::string>(texts.state, -1);
}

void replaceAll(std::string& text, std::string_view what, std::string_view with) {
  // Continues behind the inserted text, so the loop ends even if `with` contains `what`.
  for (std::size_t at = 0; (at = text.find(what, at)) != text.npos; at += with.size()) text.replace(at, what.size(), with);
}

std::u32string lowered(std::string_view text) {
  auto points = utf8::decode(text);
  std::ranges::transform(points, points.begin(), utf8::lowered);
  return points;
}

}  // namespace

void LanguageManager::InitLanguageTable() { const ScriptTable readAhead("ConfigLanguage"); }

std::string LanguageManager::GetTextByKey(std::string_view key) {
  if (key.empty()) return "";
  // A key without a text passes through the same replacements as a text, so "##" in it also
  // becomes brackets.
  auto text = textOf(key).value_or(std::string(key));
  replaceAll(text, "tabcaps", "\u3000\u3000");
  return FromtString(text);
}

bool LanguageManager::Containskey(std::string_view key) { return textOf(key).has_value(); }

std::string LanguageManager::FromtString(std::string_view str, bool left) {
  std::string text(str);
  // "##b##" becomes "<b>", or ">b<" if `left` is false. `left` flips after each replacement, so
  // the marks must come in pairs.
  for (std::size_t at = 0; (at = text.find("##", at)) != text.npos; left = !left) text.replace(at, 2, left ? "<" : ">");
  return text;
}

std::string LanguageManager::GetResultTextByKey(EProtocolResult result) {
  // Uses find() because a code without a message is expected here and shouldn't log an error.
  const auto* row = ConfigUtil::mConfigProtocolResultData.find(result);
  return row ? GetTextByKey(row->Lang) : std::to_string(std::int32_t(result));
}

bool LanguageManager::HaveBadwords(std::string_view str) {
  const auto letters = utf8::decode(str);
  const auto isInWord = [&](std::size_t at) {
    return at < letters.size() && !utf8::isUnseen(letters[at]) && !utf8::isIdeograph(letters[at]);
  };
  std::u32string joined;  // without the spaces that could hide a bad word, as in "바 보"
  for (std::size_t i = 0; i < letters.size(); ++i) {
    const bool isUnseen = utf8::isUnseen(letters[i]);
    // refuses invisible characters, which could make two names look the same
    if (isUnseen && !(letters[i] == ' ' && isInWord(i - 1) && isInWord(i + 1))) return true;
    // An unseen letter that gets here is a space with a letter on both sides, so both indexes are
    // valid. It is kept only between two ASCII letters: "바 보" is joined to "바보", but "as soon"
    // keeps its space.
    if (!isUnseen || (letters[i - 1] < 0x7F && letters[i + 1] < 0x7F)) joined += utf8::lowered(letters[i]);
  }
  const auto text = lowered(str);
  // Searches both forms: `text` still has all spaces, which a listed word may contain itself. An
  // empty word would match everything, so it is skipped.
  return std::ranges::any_of(ConfigUtil::mConfigBadwordsData, [&](const ConfigBadwords& row) {
    const auto word = lowered(row.Lang);
    return !word.empty() && (text.find(word) != text.npos || joined.find(word) != joined.npos);
  });
}

std::string LanguageManager::ReplaceBadwords(std::string_view str) {
  // Lowering maps each code point to exactly one, so a position in `text` is the same position in
  // `masked`.
  const auto text = lowered(str);  // the loop searches this text, not `masked`, so that it also finds bad words that overlap
  auto masked = utf8::decode(str);
  for (const auto& row : ConfigUtil::mConfigBadwordsData) {
    const auto word = lowered(row.Lang);
    if (word.empty()) continue;
    for (std::size_t at = 0; (at = text.find(word, at)) != text.npos; at += word.size())
      std::ranges::fill_n(masked.begin() + std::ptrdiff_t(at), std::ptrdiff_t(word.size()), U'*');
  }
  return utf8::encode(masked);
}

std::string LanguageManager::GetProgressString(int type, std::int64_t own, std::int64_t need, bool removeBrackets) {
  // 100000 is still written out, and only larger amounts are shortened. Types 1 and 2 use this
  // form, while type 3 and the plain form show the full number.
  const auto ownText = own > 100'000 ? UIDataManager::GetformatNum_Wan(own) : std::to_string(own);
  std::string text = fmt::format("{}/{}", own, need);
  if (type == 1)
    text = formatText(GetTextByKey(own < need ? "Dsec_task_bumanzu_qian_001" : "Dsec_task_manzu_qian_001"), ownText, need);
  if (type == 2)
    text = formatText(GetTextByKey(own < need ? "Dsec_task_bumanzu_hou_001" : "Dsec_task_manzu_hou_001"), need, ownText);
  if (type == 3) text = formatText(GetTextByKey(own < 1 ? "Dsec_task_bumanzu_hou_001" : "Dsec_task_manzu_hou_001"), own, need);
  // Removes all round ASCII brackets, including those in the translated text. Bytes of multi-byte
  // UTF-8 letters never equal them, so other letters stay intact.
  if (removeBrackets) std::erase_if(text, [](char letter) { return letter == '(' || letter == ')'; });
  return text;
}
