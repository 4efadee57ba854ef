/*
 * Demangles a type's name and keeps what follows the last colon; without a colon, rfind() + 1 is 0
 * and the whole name stays.
 */
#include "engine/type_name.h"

#include <cxxabi.h>

#include <cstdlib>

#include "engine/owned.h"

std::string typeName(const std::type_info& type) {
  const Owned<char, std::free> name(abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr));
  const std::string full = name ? name.get() : type.name();
  return full.substr(full.rfind(':') + 1);
}
