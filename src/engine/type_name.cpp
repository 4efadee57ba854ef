#include "engine/type_name.h"

#include <cxxabi.h>

#include <cstdlib>
#include <memory>

std::string typeName(const std::type_info& type) {
  const std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(type.name(), nullptr, nullptr, nullptr), std::free);
  const std::string full = name ? name.get() : type.name();
  return full.substr(full.rfind(':') + 1);
}
