#pragma once
// Several files in one: what the game ships and downloads. Reading one checks that it is whole.
#include <stdexcept>
#include <string>
#include <string_view>

#include "engine/ordered_map.h"

namespace bundle {

using Assets = OrderedMap<std::string, std::string>;  // contents by name; the first is the main one

struct Damaged : std::runtime_error {
  using std::runtime_error::runtime_error;
};

std::string pack(const Assets& assets);
Assets read(std::string_view bytes);  // throws Damaged

}  // namespace bundle
