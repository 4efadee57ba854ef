/*
 * Gives objects ids counting from 1, and a shared Life that tells Refs about destruction.
 */
#include "engine/object.h"

#include "engine/type_name.h"

Object::Object() : life_(std::make_shared<detail::Life>(this)) {
  static std::int32_t last = 0;
  id_ = ++last;
}

void detail::throwDeadObject(const std::type_info& type) {
  throw DeadObject("used after it was destroyed, or never set: " + typeName(type));
}
