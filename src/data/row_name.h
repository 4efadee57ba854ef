#pragma once
#include "data/LanguageManager.h"

// Returns the translated name of a table row or an AwardLook; empty for null.
template <class Row>
  requires requires(const Row& row) { row->Name; }
std::string nameOf(const Row& row) {
  return row ? LanguageManager::GetTextByKey(row->Name) : "";
}
