#pragma once
// Describes how values of a C++ type are passed to scripts and back. The fields of classes are described in classes.h.
#include <utility>

#include "engine/script/stack.h"

namespace script {

struct Type {
  // Class: an object; Pointer: a pointer to an object; Handle: a Ref to an object. In these cases, `key` identifies the class.
  // Value: any other type, such as a number or a list.
  enum class Form : unsigned char { Value, Class, Pointer, Handle };
  Form form = Form::Value;
  const std::type_info* key = nullptr;  // the type of a pointer to the class
  void (*push)(lua_State* state, const void* value) = nullptr;
  void (*read)(lua_State* state, int index, void* value) = nullptr;
  void* (*make)() = nullptr;
  void (*release)(void* value) = nullptr;
  int given = LUA_TNONE;  // Lua type that is expected from scripts: LUA_TSTRING or LUA_TNUMBER; LUA_TNONE: not checked
};

template <class T>
inline constexpr bool isTemplate = isList<T> || isArray<T> || isMap<T> || isOptional<T> || isShared<T> || isUnique<T> ||
                                   isCallback<T> || std::same_as<T, Function>;

// Returns whether a value of this type can be created from a script's value. For a container, this depends on its elements.
template <class T>
consteval bool canBeMade() {
  if constexpr (std::is_const_v<T>) return false;
  else if constexpr (isMap<T>) return canBeMade<typename T::key_type>() && canBeMade<typename T::mapped_type>();
  else if constexpr (isList<T> || isArray<T> || isOptional<T>) return canBeMade<typename T::value_type>();
  else if constexpr (isShared<T>) return canBeMade<typename T::element_type>();
  else if constexpr (std::is_class_v<T>) return requires { T(); } && std::is_copy_assignable_v<T>;
  else return std::is_scalar_v<T>;
}

template <class T>
constexpr Type describe() {
  if constexpr (std::is_void_v<T> || std::is_function_v<T> || std::is_array_v<T>) return {};
  else if constexpr (isShared<T> && requires { requires std::is_void_v<typename T::element_type>; }) return {};
  else if constexpr (std::is_enum_v<T>) return describe<std::underlying_type_t<T>>();
  else if constexpr (isHandle<T>) return {Type::Form::Handle, &typeid(typename T::Target*)};
  else if constexpr (requires(const T& control) { control.forScripts(); })
    return {.push = [](lua_State* state, const void* value) { pushObject(state, static_cast<const T*>(value)->forScripts()); }};
  else if constexpr (std::is_class_v<T> && !isTemplate<T> && !isText<T> && !isTime<T>) return {Type::Form::Class, &typeid(T*)};
  else if constexpr (std::is_pointer_v<T> && !isText<T>) {
    using Pointed = std::remove_cv_t<std::remove_pointer_t<T>>;
    if constexpr (std::is_class_v<Pointed>) return {Type::Form::Pointer, &typeid(Pointed*)};
    else return {};
  } else if constexpr (!std::is_class_v<T> && !std::is_arithmetic_v<T> && !isText<T>)
    return {};  // scripts can't use other types, such as unions and pointers to members
  else {
    Type type{.push = [](lua_State* state, const void* value) { script::push(state, *static_cast<const T*>(value)); }};
    if constexpr (isText<T>) type.given = LUA_TSTRING;
    else if constexpr (std::is_arithmetic_v<T> && !std::same_as<T, bool>) type.given = LUA_TNUMBER;
    if constexpr (canBeMade<T>()) {
      type.read = [](lua_State* state, int index, void* value) { script::read(state, index, *static_cast<T*>(value)); };
      type.make = []() -> void* { return new T(); };
      type.release = [](void* value) { delete static_cast<T*>(value); };
    }
    return type;
  }
}

template <class T>
struct TypeOf {
  static constexpr Type value = describe<T>();
};
// The descriptions of numbers and texts are compiled only once, in classes.cpp.
template <class T>
  requires(std::is_arithmetic_v<T> || isText<T>)
struct TypeOf<T> {
  static const Type value;
};

template <class T>
using Plain = std::remove_cv_t<std::remove_reference_t<T>>;
template <class T>
constexpr const Type* typeOf = &TypeOf<Plain<T>>::value;
template <class T>
  requires std::is_enum_v<Plain<T>>
constexpr const Type* typeOf<T> = &TypeOf<std::underlying_type_t<Plain<T>>>::value;
template <class T>
  requires std::is_void_v<T>
constexpr const Type* typeOf<T> = nullptr;

// A value of any type. This object owns the value, or refers to one that is stored elsewhere.
class Value {
public:
  Value() = default;
  Value(void* at, const Type* type, void (*release)(void*) = nullptr) : at_(at), type_(type), release_(release) {}
  static Value itself(void* at, const Type* type) {  // lets scripts change the value at this address, not only a copy
    Value value(at, type);
    value.isItself_ = true;
    return value;
  }
  Value(Value&& other) noexcept { *this = std::move(other); }
  Value& operator=(Value&& other) noexcept {
    std::swap(at_, other.at_), std::swap(type_, other.type_), std::swap(release_, other.release_);
    std::swap(isItself_, other.isItself_);
    return *this;
  }
  ~Value() {
    if (at_ && release_) release_(at_);
  }

  void* at() const { return at_; }
  const Type* type() const { return type_; }
  bool isItself() const { return isItself_; }
  bool isOwn() const { return release_ != nullptr; }

private:
  void* at_ = nullptr;
  const Type* type_ = nullptr;
  void (*release_)(void*) = nullptr;
  bool isItself_ = false;
};

void push(lua_State* state, const Type& type, const void* value);  // pushes nil if scripts can't use the type
// Reads a value from the Lua stack. Returns false if scripts can't create values of this type. If `then` isn't 0, it is the
// stack index of an older copy of the value; fields that are the same in this copy aren't read.
bool read(lua_State* state, int index, const Type& type, void* value, int then = 0);
// Reads an argument from the Lua stack. If the script passes an object, the result refers to this object. Otherwise, the result
// is a new value, and fields that scripts can't see are copied from `like`.
Value readArgument(lua_State* state, int index, const Type& type, const void* like = nullptr);

// returns which type the argument must have, such as "must be a number"; "" if its type is right
std::string_view mistake(lua_State* state, int index, const Type& type);
// Returns whether the script passes a struct or object of another class. False for tables that the script has made itself.
bool isOfOtherClass(lua_State* state, int index, const Type& type);
// Like mistake(), but also checks the value that readArgument() has returned. Accepts nil for most types.
std::string_view wrongType(lua_State* state, int index, const Type& type, const Value& read);
// Throws if an argument has the wrong type. Missing arguments are allowed, except positions and colours.
void expect(lua_State* state, int index, const Type& type, int number);

// Returns whether a container and its elements can be copied. std::is_copy_constructible doesn't check the elements.
template <class T>
consteval bool canBeCopied() {
  if constexpr (isMap<T>) return canBeCopied<typename T::mapped_type>();
  else if constexpr (isList<T> || isArray<T> || isOptional<T>) return canBeCopied<typename T::value_type>();
  else return std::is_copy_constructible_v<T>;
}

// Converts the argument at the address `place` to the parameter type T. Arguments that are passed by value are copied, because a
// script that replaces a function may call the original function several times with the same arguments. If a type can't be
// copied, the argument is moved.
template <class T>
decltype(auto) at(void* place) {
  using Held = std::remove_reference_t<T>;
  if constexpr (std::is_lvalue_reference_v<T>) return static_cast<Held&>(*static_cast<Held*>(place));
  else if constexpr (std::is_rvalue_reference_v<T> || !canBeCopied<Held>()) return std::move(*static_cast<Held*>(place));
  else return Held(*static_cast<const Held*>(place));
}

// A C++ callback that scripts can call.
template <class R, class... A>
struct GameFunction {
  std::function<R(A...)> callback;

  int operator()(lua_State* state) const {
    return [&]<std::size_t... I>(std::index_sequence<I...>) {
      const Value arguments[]{readArgument(state, int(I) + 1, *typeOf<A>)..., {}};
      if (((arguments[I].at() == nullptr) || ...))
        throw ScriptError("an argument is missing, or scripts can't create a value of its type");
      if constexpr (std::is_void_v<R>) return callback(at<A>(arguments[I].at())...), 0;
      else return push<std::remove_cvref_t<R>>(state, callback(at<A>(arguments[I].at())...)), 1;
    }(std::index_sequence_for<A...>{});
  }
};

// A script's function that C++ can call.
template <class R, class... A>
struct ScriptFunction {
  Function function;

  R operator()(A... args) const {
    lua_State* state = function.push();
    (push<std::remove_cvref_t<A>>(state, args), ...);
    call(state, int(sizeof...(A)), std::is_void_v<R> ? 0 : 1);
    if constexpr (std::is_reference_v<R>) {
      auto* result = static_cast<std::remove_reference_t<R>*>(readPointer(state, -1, typeid(std::remove_cvref_t<R>*)));
      lua_pop(state, 1);
      if (!result) throw ScriptError("this function must return an object");
      return *result;
    } else if constexpr (!std::is_void_v<R>) {
      R result = read<R>(state, -1);
      lua_pop(state, 1);
      return result;
    }
  }
};

template <class R, class... A>
void pushCallback(lua_State* state, const std::function<R(A...)>& callback) {
  const auto* own = callback.template target<ScriptFunction<R, A...>>();
  if (!own || !own->function.push(state)) pushFunction(state, GameFunction<R, A...>{callback});
}

template <class R, class... A>
void readCallback(lua_State* state, int index, std::function<R(A...)>& callback) {
  const auto* function = readFunction(state, index);
  const auto* own = function ? function->template target<GameFunction<R, A...>>() : nullptr;
  if (own) callback = own->callback;
  else if (lua_isfunction(state, index)) callback = ScriptFunction<R, A...>{Function(state, index)};
  else callback = nullptr;
}

}  // namespace script
