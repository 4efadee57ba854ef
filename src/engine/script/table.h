#pragma once
// Lists functions and fields of engine classes that scripts can use:
//
//   const script::Table<Text> texts{"Text", {
//       {"text", &Text::text},
//       {"setText", &Text::setText},
//   }};
//
// Scripts can then call title:setText("Mail"). Instead of a member function, a row can also contain a free function whose first
// parameter is the object.
//
// The game's own classes rarely need a table, because the build lets scripts use their functions and fields (operation.h).
#include <initializer_list>
#include <string>
#include <tuple>
#include <typeindex>

#include "engine/fields.h"
#include "engine/script/classes.h"

namespace script {

// A function that reads its arguments from the Lua stack, pushes its results, and returns the number of results.
using Callable = std::function<int(lua_State*)>;

struct Member {
  std::string name;
  Callable call;
  bool isStatic = false;
  Callable set = nullptr;  // for a field: writes it (`call` reads it); for a function: null
};

void expose(std::string className, std::type_index type, bool (*matches)(Object*), Member member);

// Registers a constant, such as DispatcherName.UI_Warrior_Learn.
void expose(std::string table, std::string name, std::function<void(lua_State*)> push);

// Registers a plain struct of the engine, so that scripts can use it. The build registers the game's own structs.
template <class T>
bool registerRecord() {
  Class known = describeClass<T>();
  T sample{};
  [&]<std::size_t... I>(std::index_sequence<I...>) {
    static const std::array<Field, sizeof...(I)> all{
        Field{fields::name<T, I>, typeOf<decltype(fields::get<I>(sample))>,
              [](void* record) -> void* { return &fields::get<I>(*static_cast<T*>(record)); }}...};
    known.fields = all;
  }(std::make_index_sequence<fields::count<T>>{});
  return registerClass(std::move(known));
}

template <class T>
class Table {
  struct None {};
  using Self = std::conditional_t<std::is_void_v<T>, None, T>;

  struct Row : Member {
    template <class R, class... A>
    Row(std::string name, R (*operation)(A...)) : Member{std::move(name), wrap<0, R, A...>(operation), true} {}
    template <class R, class... A>
    Row(std::string name, R (*operation)(Self&, A...)) : Member{std::move(name), wrapMember<R, A...>(operation)} {}
    template <class R, class C, class... A>
    Row(std::string name, R (C::*operation)(A...)) : Member{std::move(name), wrapMember<R, A...>(std::mem_fn(operation))} {}
    template <class F, class C>
      requires(!std::is_function_v<F>)
    Row(std::string name, F C::* field)
        : Member{std::move(name), [field](lua_State* state) { return push(state, self(state).*field), 1; }, false,
                 [field](lua_State* state) { return script::read(state, 3, self(state).*field), 0; }} {}
    template <class R, class C, class... A>
    Row(std::string name, R (C::*operation)(A...) const) : Member{std::move(name), wrapMember<R, A...>(std::mem_fn(operation))} {}
  };

public:
  Table(std::string name, std::initializer_list<Row> rows) {
    bool (*matches)(Object*) = nullptr;
    if constexpr (std::derived_from<T, Object>) matches = [](Object* object) { return dynamic_cast<T*>(object) != nullptr; };
    if constexpr (std::derived_from<T, Object>)
      if (!classOf(typeid(T*))) registerClass(describeClass<T>());
    for (const auto& row : rows) expose(name, typeid(T), matches, row);
  }

private:
  template <class A>
  using Held = std::conditional_t<std::same_as<std::remove_cvref_t<A>, std::string_view>, std::string, std::remove_cvref_t<A>>;

  template <int First, class R, class... A, class Call>
  static Callable wrap(Call call) {
    return [call](lua_State* state) {
      return [&]<std::size_t... I>(std::index_sequence<I...>) {
        (expect(state, int(I) + 1 + First, *typeOf<Held<A>>, int(I) + 1), ...);
        auto arguments = std::tuple{read<Held<A>>(state, int(I) + 1 + First)...};
        if constexpr (std::is_void_v<R>) {
          call(std::get<I>(arguments)...);
          return 0;
        } else {
          push<std::remove_cvref_t<R>>(state, call(std::get<I>(arguments)...));
          return 1;
        }
      }(std::index_sequence_for<A...>{});
    };
  }

  static Self& self(lua_State* state) {
    if (auto* object = read<Self*>(state, 1)) return *object;
    throw ScriptError("called on nil, on a destroyed object or on an object of another class");
  }

  template <class R, class... A, class Call>
  static Callable wrapMember(Call call) {
    return [call](lua_State* state) {
      return wrap<1, R, A...>([&object = self(state), call](auto&... args) -> R { return call(object, args...); })(state);
    };
  }
};

}  // namespace script
