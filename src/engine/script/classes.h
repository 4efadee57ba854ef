#pragma once
// The classes that scripts can use, with their fields. The build registers the game's own classes (scripts/hooks.py).
#include <array>
#include <span>
#include <string_view>

#include "engine/script/type.h"

namespace script {

struct Field {
  std::string_view name;
  const Type* type;
  void* (*at)(void* object);
  bool isStatic = false, isConst = false;  // a static field needs no object
};

struct Class {
  const std::type_info* key;        // type of a pointer to the class; typeid can return it even where the class is only declared
  const std::type_info* type;       // the type of the class
  std::span<const Field> fields{};  // refers to an array that must outlive this struct

  // Returns a copy of `like`, or a new object if `like` is null. Only set for classes that can be default-constructed and copied.
  void* (*make)(const void* like) = nullptr;
  void (*release)(void*) = nullptr;
  void* (*instance)() = nullptr;  // calls the class's Instance(); null if it has none
  Object* (*toObject)(void*) = nullptr;
  void* (*fromObject)(Object*) = nullptr;  // returns null if the object isn't of this class

  // If set, these functions replace the usual conversion to and from a table of fields. They are set, for example, for classes
  // that define toScript() and fromScript().
  void (*push)(lua_State*, const void*) = nullptr;
  void (*read)(lua_State*, int, void*) = nullptr;
};

// The functions that register something always return true, so that they can be joined by &&.
bool registerClass(Class known);
const Class* classOf(const std::type_info& key);
const Class* classOfType(const std::type_info& type);
const Class* classNamed(std::string_view name);         // name without namespaces, such as "Page_Mail"
const Class* nearestClass(const std::type_info& type);  // the class itself, or its nearest registered base class
const Class* baseOf(const Class& known);

// Reports the keys of a script's table that aren't fields of the class. `key` is the type of a pointer to the class.
void reportUnknownFields(lua_State* state, int index, const std::type_info& key);

struct FoundField {
  const Field* field = nullptr;  // null if there is no such field
  void* at = nullptr;
};
// Finds a field of an object of the class `type`. Searches this class first, then all its base classes.
FoundField findField(const std::type_info& type, void* object, std::string_view name);

// Registers an enumeration, so that scripts can write EGoodsType.道具.
bool registerEnumeration(std::string_view name, std::vector<std::pair<const char*, std::int64_t>> values);
bool pushEnumeration(lua_State* state, std::string_view name);  // returns false if there is no such enumeration

// Pushes a reference to an object whose class isn't derived from Object. The object must exist as long as scripts use it, unless
// `kept` owns it.
void pushInstance(lua_State* state, void* instance, const Class& known, std::shared_ptr<void> kept = {});
void* readInstance(lua_State* state, int index, const Class& known);
void forgetInstances();  // makes scripts' references to destroyed managers refer to the new managers

// True for types that can be default-constructed and copied. The standard library's concepts would compile much more slowly.
template <class T>
concept isRecord = requires(T& one, const T& other) {
  T();
  T(other);
  one = other;
};

// Returns false if the member is a field that can't be copied, such as a list of unique pointers.
template <auto Member>
consteval bool isFieldCopied() {
  if constexpr (!std::is_member_object_pointer_v<decltype(Member)>) return true;
  else return []<class F, class Owner>(F Owner::*) { return canBeCopied<F>(); }(Member);
}

template <class T, bool AreFieldsCopied = true>
Class describeClass() {
  Class known{&typeid(T*), &typeid(T)};
  if constexpr (std::derived_from<T, Object>) {
    known.toObject = [](void* object) -> Object* { return static_cast<T*>(object); };
    known.fromObject = [](Object* object) -> void* { return dynamic_cast<T*>(object); };
  } else if constexpr (AreFieldsCopied && isRecord<T>) {
    known.make = [](const void* like) -> void* { return like ? new T(*static_cast<const T*>(like)) : new T(); };
    known.release = [](void* value) { delete static_cast<T*>(value); };
  }
  if constexpr (requires(T& value, lua_State* state) { value.toScript(state), value.fromScript(state, 0); }) {
    known.push = [](lua_State* state, const void* value) { static_cast<const T*>(value)->toScript(state); };
    known.read = [](lua_State* state, int index, void* value) { static_cast<T*>(value)->fromScript(state, index); };
  }
  if constexpr (requires { static_cast<T*>(&T::Instance()); }) known.instance = []() -> void* { return &T::Instance(); };
  return known;
}

// Registers engine classes, so that their objects can be passed to scripts and back.
template <class... T>
bool registerObjects() {
  return (registerClass(describeClass<T>()) & ...);
}

template <auto Member>
constexpr Field field(std::string_view name) {
  if constexpr (std::is_member_object_pointer_v<decltype(Member)>) {
    return []<class F, class Owner>(std::string_view name, F Owner::*) {
      return Field{name, typeOf<F>,
                   [](void* object) -> void* {
                     return const_cast<std::remove_cv_t<F>*>(std::addressof(static_cast<Owner*>(object)->*Member));
                   },
                   false, std::is_const_v<F>};
    }(name, Member);
  } else if constexpr (std::is_member_function_pointer_v<decltype(Member)>) {
    // C++ has no pointers to reference members, so the build adds a getter for each reference member.
    return []<class F, class Owner>(std::string_view name, F& (Owner::*)() const) {
      return Field{name, typeOf<F>,
                   [](void* object) -> void* {
                     return const_cast<std::remove_cv_t<F>*>(std::addressof((static_cast<Owner*>(object)->*Member)()));
                   },
                   false, true};
    }(name, Member);
  } else {
    using F = std::remove_pointer_t<decltype(Member)>;
    return {name, typeOf<F>, [](void*) -> void* { return const_cast<std::remove_cv_t<F>*>(Member); }, true, std::is_const_v<F>};
  }
}

// Registers a class with its fields. The build writes an explicit instantiation, because C++ allows private members there:
//   template struct script::Members<Page_Shop, names, &Page_Shop::goods_>;
template <class T, const char* const* Names, auto... Fields>
struct Members {
  static constexpr std::array<Field, sizeof...(Fields)> all = [] {
    [[maybe_unused]] const char* const* name = Names;
    return std::array<Field, sizeof...(Fields)>{field<Fields>(*name++)...};
  }();
  static const bool known;
};
template <class T, const char* const* Names, auto... Fields>
const bool Members<T, Names, Fields...>::known = [] {
  Class known = describeClass<T, (isFieldCopied<Fields>() && ...)>();
  known.fields = all;
  return registerClass(std::move(known));
}();

}  // namespace script
