#pragma once
// The data of an event, a value of any type. A Payload only refers to the sender's value, which may be destroyed after the event
// has been sent. To use the value later, copy it with kept(). If a script has sent the value, scripts receive exactly this value.
#include <concepts>
#include <memory>
#include <string>
#include <type_traits>
#include <typeinfo>

#include "engine/script/type.h"
#include "engine/type_name.h"

class Payload {
public:
  Payload() = default;
  template <class T>
    requires(!std::same_as<std::remove_cvref_t<T>, Payload>)
  Payload(const T& value) : id_(&typeid(T)), type_(script::typeOf<T>), at_(&value), copy_(&copyOf<T>) {}
  Payload(const char* text) : Payload(Payload(std::string(text)).kept()) {}

  // Returns null if the payload is empty or has another type. A value from a script is converted as in calls of C++ functions;
  // the result exists until the next frame.
  template <class T>
  const T* get() const {
    if (sent_) return static_cast<const T*>(converted(*script::typeOf<T>, typeName<T>()));
    return id_ && *id_ == typeid(T) ? static_cast<const T*>(at_) : nullptr;
  }
  template <class T>
  T get(T otherwise) const {
    const auto* value = get<T>();
    return value ? *value : otherwise;
  }
  bool empty() const { return !id_ && !sent_; }
  void toScript(lua_State* state) const;  // pushes the value onto the Lua stack
  void fromScript(lua_State* state, int index);
  // Logs an error if the value is from a script, and has another type than the listeners expect.
  void reportMistake(std::string_view event) const;

  Payload kept() const {
    Payload copy = *this;
    if (copy_ && !owned_) {
      copy.owned_ = copy_(at_);
      copy.at_ = copy.owned_.get();
    }
    return copy;
  }

private:
  struct Sent {  // a value from a script
    script::Function value;
    std::string line;       // the line that has sent the value
    std::string mistake{};  // why get() couldn't convert the value
    bool isUsed = false;    // true if get() has converted the value at least once
  };

  const std::type_info* id_ = nullptr;
  const script::Type* type_ = nullptr;
  const void* at_ = nullptr;
  std::shared_ptr<void> (*copy_)(const void*) = nullptr;
  std::shared_ptr<void> owned_;
  std::shared_ptr<Sent> sent_;

  const void* converted(const script::Type& type, std::string_view name) const;

  template <class T>
  static std::shared_ptr<void> copyOf(const void* value) {
    return std::make_shared<T>(*static_cast<const T*>(value));
  }
};
