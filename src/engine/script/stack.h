#pragma once
// Passes values between C++ and Lua scripts. Plain structs are copied to tables. Objects whose class is derived from Object
// become weak references (Ref).
#include <lauxlib.h>

#include <array>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <type_traits>
#include <typeinfo>
#include <vector>

#include "engine/date_time.h"
#include "engine/object.h"

namespace script {

// Refers to a Lua function, or to any other value of a script. The interpreter keeps the value until the last copy of this object
// is destroyed.
class Function {
public:
  Function() = default;
  Function(lua_State* state, int index);
  explicit operator bool() const { return reference_ != nullptr; }
  lua_State* push() const;            // pushes the function onto the stack of its interpreter, and returns this interpreter
  bool push(lua_State* state) const;  // returns false if the function belongs to another interpreter
  lua_State* state() const { return state_; }

private:
  std::shared_ptr<int> reference_;
  lua_State* state_ = nullptr;
};

struct ScriptError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// Calls the Lua function that was pushed before its arguments. If it fails, throws a ScriptError with the message and traceback.
void call(lua_State* state, int arguments, int results);

void pushObject(lua_State* state, Object* object);
Object* readObject(lua_State* state, int index);

// These functions pass values of the classes that scripts can use (classes.h). `key` is the type of a pointer to the class.
void pushRecord(lua_State* state, const void* value, const std::type_info& key);
bool readRecord(lua_State* state, int index, void* value, const std::type_info& key, int then = 0);
void pushPointer(lua_State* state, const void* pointer, const std::type_info& key);
void* readPointer(lua_State* state, int index, const std::type_info& key);
// Passes a shared object by reference, so that scripts change the object itself and not a copy. Returns false if the caller must
// pass a copy instead.
bool pushShared(lua_State* state, const std::shared_ptr<void>& value, const std::type_info& key);
// Passes an object that a std::unique_ptr owns. Pushes nil if its class isn't derived from Object, because a script could then
// use the object after its destruction.
void pushOwned(lua_State* state, const void* pointer, const std::type_info& key);
std::shared_ptr<void> readShared(lua_State* state, int index, const std::type_info& key);
AnyRef readHandle(lua_State* state, int index, const std::type_info& key);

template <class T>
inline constexpr bool isText = std::same_as<T, std::string> || std::same_as<T, std::string_view> || std::same_as<T, const char*>;
template <class T>
inline constexpr bool isTime = std::same_as<T, DateTime> || std::same_as<T, TimeSpan>;  // passed as a number of ticks

template <class T>
inline constexpr bool isList = false;
template <class T>
inline constexpr bool isArray = false;
template <class T, std::size_t N>
inline constexpr bool isArray<std::array<T, N>> = true;
template <class T>
inline constexpr bool isMap = requires(T& map, const typename T::key_type& key) {  // also true for classes derived from a map
  typename T::mapped_type;
  map[key];
};
template <class T>
inline constexpr bool isOptional = false;
template <class T>
inline constexpr bool isOptional<std::optional<T>> = true;
template <class T>
inline constexpr bool isShared = false;
template <class T>
inline constexpr bool isShared<std::shared_ptr<T>> = true;
template <class T>
inline constexpr bool isUnique = false;
template <class T>
inline constexpr bool isUnique<std::unique_ptr<T>> = true;
template <class T>
inline constexpr bool isHandle = false;
template <class T>
inline constexpr bool isHandle<Ref<T>> = true;
template <class T>
inline constexpr bool isCallback = false;
template <class R, class... A>
inline constexpr bool isCallback<std::function<R(A...)>> = true;

// Recognizes containers by their members, so that this header needn't include the containers' headers.
template <template <class...> class List, class T, class... Rest>
  requires(requires { &List<T, Rest...>::pop_back; } && !isText<List<T, Rest...>>)
inline constexpr bool isList<List<T, Rest...>> = true;

// pushFunction() pushes a C++ callback as a Lua function. readFunction() returns the callback of such a function.
void pushFunction(lua_State* state, std::function<int(lua_State*)> function);
const std::function<int(lua_State*)>* readFunction(lua_State* state, int index);  // null if it isn't a C++ callback
template <class R, class... A>
void pushCallback(lua_State* state, const std::function<R(A...)>& callback);

// Returns a copy of the Lua string at this index. The copy is never freed, because the game may keep a reference to it.
std::string_view keptText(lua_State* state, int index);

template <class T>
void push(lua_State* state, const T& value) {
  if constexpr (std::same_as<T, bool>) lua_pushboolean(state, value);
  else if constexpr (std::is_enum_v<T> || std::integral<T>) lua_pushinteger(state, lua_Integer(value));
  else if constexpr (std::floating_point<T>) lua_pushnumber(state, lua_Number(value));
  else if constexpr (std::same_as<T, const char*>) lua_pushstring(state, value);  // null becomes nil
  else if constexpr (std::convertible_to<const T&, std::string_view>) {
    const std::string_view text = value;
    lua_pushlstring(state, text.data(), text.size());
  } else if constexpr (isTime<T>) lua_pushinteger(state, value.Ticks);
  else if constexpr (isHandle<T>) pushObject(state, value.object());
  else if constexpr (std::is_pointer_v<T> && !std::is_class_v<std::remove_pointer_t<T>>) lua_pushnil(state);
  else if constexpr (std::is_pointer_v<T>) pushPointer(state, value, typeid(std::remove_const_t<std::remove_pointer_t<T>>*));
  else if constexpr (isUnique<T>) pushOwned(state, value.get(), typeid(std::remove_const_t<typename T::element_type>*));
  else if constexpr (isOptional<T> || isShared<T>) {
    if constexpr (isShared<T>)
      if (value && pushShared(state, std::const_pointer_cast<std::remove_const_t<typename T::element_type>>(value),
                              typeid(std::remove_const_t<typename T::element_type>*)))
        return;
    if (value) push(state, *value);
    else lua_pushnil(state);
  } else if constexpr (std::same_as<T, Function>) {
    if (!value || !value.push(state)) lua_pushnil(state);
  } else if constexpr (isCallback<T>) {
    if (value) pushCallback(state, value);
    else lua_pushnil(state);
  } else if constexpr (isList<T> || isArray<T>) {
    lua_createtable(state, int(value.size()), 0);
    lua_Integer at = 0;
    for (const auto& element : value) {
      push<typename T::value_type>(state, element);
      lua_rawseti(state, -2, ++at);
    }
  } else if constexpr (isMap<T>) {
    lua_createtable(state, 0, int(value.size()));
    for (const auto& [key, mapped] : value) {
      push(state, key);
      push(state, mapped);
      lua_rawset(state, -3);
    }
  } else pushRecord(state, &value, typeid(T*));
}

template <class R, class... A>
void readCallback(lua_State* state, int index, std::function<R(A...)>& callback);

// Reads a value from the Lua stack. A missing value usually becomes 0, false or empty, because scripts may leave out fields that
// they don't need.
template <class T>
void read(lua_State* state, int index, T& value) {
  index = lua_absindex(state, index);
  if constexpr (std::same_as<T, bool>)  // the number 0 is false, as in C++
    value = lua_type(state, index) == LUA_TNUMBER ? lua_tonumber(state, index) != 0 : lua_toboolean(state, index);
  else if constexpr (std::is_enum_v<T> || std::integral<T>) {
    int whole = 0;
    const auto number = lua_tointegerx(state, index, &whole);
    value = T(whole ? number : lua_Integer(lua_tonumber(state, index)));
  } else if constexpr (std::floating_point<T>) value = T(lua_tonumber(state, index));
  else if constexpr (std::same_as<T, std::string>) {  // the number 12 becomes "12", as in Lua
    std::size_t length = 0;
    const char* text = lua_tolstring(state, index, &length);
    value.assign(text ? text : "", length);
  } else if constexpr (std::same_as<T, std::string_view>) value = keptText(state, index);
  else if constexpr (std::same_as<T, const char*>) value = keptText(state, index).data();
  else if constexpr (isTime<T>) value.Ticks = lua_tointeger(state, index);
  else if constexpr (isHandle<T>) static_cast<AnyRef&>(value) = readHandle(state, index, typeid(typename T::Target*));
  else if constexpr (std::is_pointer_v<T> && !std::is_class_v<std::remove_pointer_t<T>>) value = nullptr;
  else if constexpr (std::is_pointer_v<T>)
    value = static_cast<T>(readPointer(state, index, typeid(std::remove_const_t<std::remove_pointer_t<T>>*)));
  else if constexpr (isOptional<T>) {
    if (lua_isnoneornil(state, index)) value.reset();
    else read(state, index, *(value = typename T::value_type()));
  } else if constexpr (isShared<T>) {
    using Element = std::remove_const_t<typename T::element_type>;
    if (const auto same = readShared(state, index, typeid(Element*)))
      return void(value = std::static_pointer_cast<Element>(same));
    value = lua_istable(state, index) ? std::make_shared<typename T::element_type>() : nullptr;
    if (value) read(state, index, *value);
  } else if constexpr (std::same_as<T, Function>) value = lua_isfunction(state, index) ? Function(state, index) : Function();
  else if constexpr (isCallback<T>) readCallback(state, index, value);
  else if constexpr (isArray<T>) {
    lua_Integer at = 0;
    for (auto& element : value) {
      if (lua_istable(state, index)) lua_rawgeti(state, index, ++at);
      else lua_pushnil(state);
      read(state, -1, element);
      lua_pop(state, 1);
    }
  } else if constexpr (isList<T>) {
    value.clear();
    if (!lua_istable(state, index)) return;
    for (lua_Integer i = 1, count = lua_Integer(lua_rawlen(state, index)); i <= count; ++i) {
      lua_rawgeti(state, index, i);
      typename T::value_type element{};
      read(state, -1, element);
      value.push_back(std::move(element));
      lua_pop(state, 1);
    }
  } else if constexpr (isMap<T>) {  // updates existing entries, to keep their order and the fields that scripts can't see
    T before = std::move(value);
    value.clear();
    if (!lua_istable(state, index)) return;
    for (auto& [key, mapped] : before) {
      push(state, key);
      if (lua_rawget(state, index) != LUA_TNIL) read(state, -1, value[key] = std::move(mapped));
      lua_pop(state, 1);
    }
    for (lua_pushnil(state); lua_next(state, index); lua_pop(state, 1)) {
      typename T::key_type key{};
      lua_pushvalue(state, -2);  // a copy, because reading the key as text could change it and confuse lua_next
      read(state, -1, key);
      lua_pop(state, 1);
      if (!before.contains(key)) read(state, -1, value[key]);
    }
  } else readRecord(state, index, &value, typeid(T*));
}

template <class T>
T read(lua_State* state, int index) {
  T value{};
  read(state, index, value);
  return value;
}

}  // namespace script

#include "engine/script/type.h"  // defines pushCallback() and readCallback()
