#pragma once
// Base class of nodes, components and other objects that scripts may keep. Refer to an object with a Ref, which becomes null when
// the object is destroyed.
#include <concepts>
#include <cstdint>
#include <memory>
#include <stdexcept>
#include <string_view>
#include <typeinfo>

class Object;

struct DeadObject : std::logic_error {
  using std::logic_error::logic_error;
};

namespace detail {
struct Life {
  Object* object;  // null once the object is destroyed
};
[[noreturn]] void throwDeadObject(const std::type_info& type);
}  // namespace detail

class Object {
public:
  Object();
  virtual ~Object() { die(); }
  Object(const Object&) = delete;
  Object& operator=(const Object&) = delete;

  std::int32_t instanceId() const { return id_; }  // above 0, never reused
  const std::shared_ptr<detail::Life>& life() const { return life_; }

  // Lets scripts use other objects like members of this object, such as the control `Txt_title` of a screen. If the result is
  // null, the script gets the C++ field or function with this name.
  virtual Object* scriptMember(std::string_view) { return nullptr; }

protected:
  void die() { life_->object = nullptr; }  // makes every Ref to this object null

private:
  std::int32_t id_;
  std::shared_ptr<detail::Life> life_;
};

// A weak reference to an object of any class.
class AnyRef {
public:
  AnyRef() = default;
  explicit AnyRef(Object* object) : life_(object ? object->life() : nullptr) {}
  Object* object() const { return life_ ? life_->object : nullptr; }

private:
  std::shared_ptr<detail::Life> life_;
};

template <class T>
class Ref : public AnyRef {
public:
  using Target = T;
  Ref() = default;
  Ref(std::nullptr_t) {}
  Ref(T* object) : AnyRef(object) {}
  Ref(T& object) : Ref(&object) {}
  template <class Derived>
    requires(!std::same_as<Derived, T> && std::derived_from<Derived, T>)
  Ref(const Ref<Derived>& other) : Ref(other.get()) {}

  T* get() const { return static_cast<T*>(object()); }
  explicit operator bool() const { return get() != nullptr; }
  T* operator->() const { return &**this; }
  T& operator*() const {
    if (auto* object = get()) return *object;
    detail::throwDeadObject(typeid(T));
  }
  bool operator==(const Ref& other) const { return get() == other.get(); }
  bool operator==(const T* other) const { return get() == other; }
};
