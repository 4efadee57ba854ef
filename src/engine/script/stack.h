#pragma once
// Values between C++ and the interpreter. Records go over as tables, by copy; engine objects as checked handles.
#include <functional>
#include <lua.hpp>
#include <memory>
#include <optional>
#include <string>
#include <type_traits>
#include <typeindex>
#include <vector>

#include "engine/fields.h"
#include "engine/object.h"
#include "engine/ordered_map.h"

namespace script {

// A function of the interpreter, kept alive while a copy of this is.
class Function {
public:
  Function() = default;
  Function(lua_State* state, int index);
  explicit operator bool() const { return reference_ != nullptr; }
  lua_State* push() const;  // onto its state's stack

private:
  std::shared_ptr<int> reference_;
  lua_State* state_ = nullptr;
};

struct ScriptError : std::runtime_error {
  using std::runtime_error::runtime_error;
};

// pcall with the interpreter's message, and where it happened, as a ScriptError.
void call(lua_State* state, int arguments, int results);

void pushObject(lua_State* state, Object* object);
Object* readObject(lua_State* state, int index);
void pushInstance(lua_State* state, void* instance, std::type_index type);  // of an exposed class that is no Object
void* readInstance(lua_State* state, int index, std::type_index type);

template <class T>
inline constexpr bool isList = false;
template <class T>
inline constexpr bool isList<std::vector<T>> = true;
template <class T>
inline constexpr bool isMap = false;
template <class K, class V>
inline constexpr bool isMap<OrderedMap<K, V>> = true;
template <class T>
inline constexpr bool isOptional = false;
template <class T>
inline constexpr bool isOptional<std::optional<T>> = true;
template <class T>
inline constexpr bool isShared = false;
template <class T>
inline constexpr bool isShared<std::shared_ptr<T>> = true;
template <class T>
inline constexpr bool isHandle = false;
template <class T>
inline constexpr bool isHandle<Ref<T>> = true;
template <class T>
inline constexpr bool isCallback = false;
template <class R, class... A>
inline constexpr bool isCallback<std::function<R(A...)>> = true;
template <class T>
concept Text = std::convertible_to<const T&, std::string_view>;
template <class T>
concept Time = requires(T time) {
  time.Ticks;
};  // dates and spans go over as their ticks

// A C++ callback becomes a function of the interpreter.
void pushFunction(lua_State* state, std::function<int(lua_State*)> function);
template <class R, class... A>
void pushCallback(lua_State* state, const std::function<R(A...)>& callback);

template <class T>
void push(lua_State* state, const T& value) {
  if constexpr (std::same_as<T, bool>) lua_pushboolean(state, value);
  else if constexpr (std::is_enum_v<T> || std::integral<T>) lua_pushinteger(state, lua_Integer(value));
  else if constexpr (std::floating_point<T>) lua_pushnumber(state, lua_Number(value));
  else if constexpr (Text<T>) {
    const std::string_view text = value;
    lua_pushlstring(state, text.data(), text.size());
  } else if constexpr (Time<T>) lua_pushinteger(state, value.Ticks);
  else if constexpr (isHandle<T>) pushObject(state, value.get());
  else if constexpr (std::is_pointer_v<T>) {
    using Pointed = std::remove_const_t<std::remove_pointer_t<T>>;
    if constexpr (std::derived_from<Pointed, Object>) pushObject(state, const_cast<Pointed*>(value));
    else pushInstance(state, const_cast<Pointed*>(value), typeid(Pointed));
  } else if constexpr (isOptional<T> || isShared<T>) {
    if (value) push(state, *value);
    else lua_pushnil(state);
  } else if constexpr (std::same_as<T, Function>) {
    if (value) value.push();
    else lua_pushnil(state);
  } else if constexpr (isCallback<T>) {
    if (value) pushCallback(state, value);
    else lua_pushnil(state);
  } else if constexpr (isList<T>) {
    lua_createtable(state, int(value.size()), 0);
    for (std::size_t i = 0; i < value.size(); ++i) {
      push<typename T::value_type>(state, value[i]);
      lua_rawseti(state, -2, lua_Integer(i + 1));
    }
  } else if constexpr (isMap<T>) {
    lua_createtable(state, 0, int(value.size()));
    for (const auto& [key, mapped] : value) {
      push(state, key);
      push(state, mapped);
      lua_rawset(state, -3);
    }
  } else {
    static_assert(std::is_aggregate_v<T>, "scripts can't be given this type");
    lua_createtable(state, 0, int(fields::count<T>));
    fields::eachNamed(value, [state](std::string_view name, const auto& field) {
      lua_pushlstring(state, name.data(), name.size());
      push(state, field);
      lua_rawset(state, -3);
    });
  }
}

template <class R, class... A>
void readCallback(lua_State* state, int index, std::function<R(A...)>& callback);

// What isn't there, or is of another kind, reads as the type's empty value: scripts leave out what they don't need.
template <class T>
void read(lua_State* state, int index, T& value) {
  index = lua_absindex(state, index);
  if constexpr (std::same_as<T, bool>) value = lua_toboolean(state, index);
  else if constexpr (std::is_enum_v<T> || std::integral<T>) {
    int whole = 0;
    const auto number = lua_tointegerx(state, index, &whole);
    value = T(whole ? number : lua_Integer(lua_tonumber(state, index)));
  } else if constexpr (std::floating_point<T>) value = T(lua_tonumber(state, index));
  else if constexpr (std::same_as<T, std::string>) {
    std::size_t length = 0;
    const char* text = lua_type(state, index) == LUA_TSTRING ? lua_tolstring(state, index, &length) : "";
    value.assign(text, length);
  } else if constexpr (std::same_as<T, std::string_view>) {  // an argument's text stays on the stack during the call
    std::size_t length = 0;
    const char* text = lua_type(state, index) == LUA_TSTRING ? lua_tolstring(state, index, &length) : "";
    value = {text, length};
  } else if constexpr (Time<T>) value.Ticks = lua_tointeger(state, index);
  else if constexpr (isHandle<T>) {
    value = dynamic_cast<decltype(value.get())>(readObject(state, index));
  } else if constexpr (std::is_pointer_v<T>) {
    using Pointed = std::remove_pointer_t<T>;
    if constexpr (std::derived_from<Pointed, Object>) value = dynamic_cast<T>(readObject(state, index));
    else value = static_cast<T>(readInstance(state, index, typeid(std::remove_const_t<Pointed>)));
  } else if constexpr (isOptional<T>) {
    if (lua_isnoneornil(state, index)) value.reset();
    else read(state, index, value.emplace());
  } else if constexpr (isShared<T>) {
    value = lua_istable(state, index) ? std::make_shared<typename T::element_type>() : nullptr;
    if (value) read(state, index, *value);
  } else if constexpr (std::same_as<T, Function>) value = lua_isfunction(state, index) ? Function(state, index) : Function();
  else if constexpr (isCallback<T>) readCallback(state, index, value);
  else if constexpr (isList<T>) {
    value.clear();
    if (!lua_istable(state, index)) return;
    for (lua_Integer i = 1, count = lua_Integer(lua_rawlen(state, index)); i <= count; ++i) {
      lua_rawgeti(state, index, i);
      typename T::value_type element{};
      read(state, -1, element);
      value.push_back(std::move(element));
      lua_pop(state, 1);
    }
  } else if constexpr (isMap<T>) {
    value.clear();
    if (!lua_istable(state, index)) return;
    for (lua_pushnil(state); lua_next(state, index); lua_pop(state, 1)) {
      typename T::key_type key{};
      lua_pushvalue(state, -2);  // reading a key as text would change it under lua_next
      read(state, -1, key);
      lua_pop(state, 1);
      read(state, -1, value[key]);
    }
  } else {
    static_assert(std::is_aggregate_v<T>, "scripts can't give this type");
    if (!lua_istable(state, index)) return;
    fields::eachNamed(value, [state, index](std::string_view name, auto& field) {
      lua_pushlstring(state, name.data(), name.size());
      lua_rawget(state, index);
      read(state, -1, field);
      lua_pop(state, 1);
    });
  }
}

template <class T>
T read(lua_State* state, int index) {
  T value{};
  read(state, index, value);
  return value;
}

template <class R, class... A>
void pushCallback(lua_State* state, const std::function<R(A...)>& callback) {
  pushFunction(state, [callback](lua_State* state) {
    return [&]<std::size_t... I>(std::index_sequence<I...>) {
      if constexpr (std::is_void_v<R>) {
        callback(read<std::remove_cvref_t<A>>(state, int(I) + 1)...);
        return 0;
      } else {
        push<std::remove_cvref_t<R>>(state, callback(read<std::remove_cvref_t<A>>(state, int(I) + 1)...));
        return 1;
      }
    }
    (std::index_sequence_for<A...>{});
  });
}

template <class R, class... A>
void readCallback(lua_State* state, int index, std::function<R(A...)>& callback) {
  callback = nullptr;
  if (!lua_isfunction(state, index)) return;
  callback = [function = Function(state, index)](A... args) -> R {
    lua_State* state = function.push();
    (push<std::remove_cvref_t<A>>(state, args), ...);
    call(state, int(sizeof...(A)), std::is_void_v<R> ? 0 : 1);
    if constexpr (!std::is_void_v<R>) {
      R result = read<R>(state, -1);
      lua_pop(state, 1);
      return result;
    }
  };
}

}  // namespace script
