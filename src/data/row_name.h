#pragma once
#include "data/LanguageManager.h"

// The name of a table's row, or of an award's look, as players read it; empty without one.
template <class Row>
  requires requires(const Row& row) { row->Name; }
std::string nameOf(const Row& row) {
  return row ? LanguageManager::GetTextByKey(row->Name) : "";
}
