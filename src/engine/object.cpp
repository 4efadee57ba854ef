#include "engine/object.h"

#include <cxxabi.h>

#include <cstdlib>
#include <string>

Object::Object() : life_(std::make_shared<detail::Life>(this)) {
  static std::int32_t last = 0;
  id_ = ++last;
}

void detail::throwDeadObject(const char* type) {
  const std::unique_ptr<char, void (*)(void*)> name(abi::__cxa_demangle(type, nullptr, nullptr, nullptr), std::free);
  throw DeadObject(std::string("used after it was destroyed, or never set: ") + (name ? name.get() : type));
}
