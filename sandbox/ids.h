#pragma once
// Functions for lists of ids without duplicates.
#include <algorithm>
#include <type_traits>
#include <vector>

template <class Id>
bool has(const std::vector<Id>& ids, std::type_identity_t<Id> id) {
  return std::ranges::count(ids, id) > 0;
}

template <class Id>
void add(std::vector<Id>& ids, std::type_identity_t<Id> id) {
  if (!has(ids, id)) ids.push_back(id);
}
