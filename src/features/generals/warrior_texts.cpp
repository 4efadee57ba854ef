/*
 * Joins the texts of several language keys with single spaces, in key order; without a known key
 * the result is empty.
 */
#include "features/generals/warrior_texts.h"

#include "data/LanguageManager.h"
#include "engine/split.h"

std::string textsOf(std::string_view keys) {
  std::string texts;
  for (const auto key : split(keys, '|'))
    if (LanguageManager::Containskey(key)) texts += (texts.empty() ? "" : " ") + LanguageManager::GetTextByKey(key);
  return texts;
}
