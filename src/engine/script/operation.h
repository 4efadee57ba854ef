#pragma once
// Lets scripts take the place of any operation of the game's classes, and call it. No source file writes any of this: the build
// puts it at the head of each operation (scripts/hooks.py). Until a script replaces the operation, it costs one load and one
// branch that isn't taken.
//
//   hotfix("ShopData.getItemSalePriceByShopID", function(id) return original(id) / 2 end)
#include <atomic>

#include "engine/script/classes.h"
#include "engine/task.h"

namespace script {

struct Parameter {
  const Type* type = nullptr;
  bool writable = false;  // the operation may change it: so may a script
};
template <class T>
inline constexpr bool isWritable = std::is_lvalue_reference_v<T> && !std::is_const_v<std::remove_reference_t<T>>;

struct Operation {
  enum State : unsigned char { BuiltIn, Replaced, BuiltInOnce };

  std::atomic<State> state = BuiltIn;  // all that a call looks at
  bool member = false;                 // the first argument is the object
  const char* name;                    // "Page_Bag.price"
  const char* declared;                // its parameters, as the sources write them
  const Parameter* parameters;         // the last has no type
  Value (*call)(const Operation& self, void* const* arguments);

  // The script wants the built-in one, or this isn't the thread that scripts run on. Spares the caller's registers.
  [[gnu::cold, gnu::noinline, clang::preserve_most]] bool passes();
  bool replaced() { return state.load(std::memory_order_relaxed) != BuiltIn && !passes(); }
};

// Runs the replacement. What it gives is a `result`; where it gives none, or one that scripts can't give, it is what the
// built-in one gave when the script called it.
Value run(Operation& operation, void* const* arguments, const Type* result);
void* keep(Value value);  // what a reference refers to, for this frame and the next

// For operations that a table's row stands for: message handlers, senders. They stay where they are.
void add(Operation& operation);

// `operation(...), Nothing()` is a Value for every kind of operation: for one without a result the comma is the built-in one.
struct Nothing {
  operator Value() const { return {}; }
};
template <class T>
Value operator,(T&& value, Nothing) {
  using Held = std::remove_cvref_t<T>;
  if constexpr (isWritable<T>) return Value::itself(std::addressof(value), typeOf<T>);
  else if constexpr (std::is_lvalue_reference_v<T>) return {const_cast<Held*>(std::addressof(value)), typeOf<T>};
  else return {new Held(std::move(value)), typeOf<T>, [](void* at) { delete static_cast<Held*>(at); }};
}

template <class T>
inline constexpr bool isTask = false;
template <class T>
inline constexpr bool isTask<Task<T>> = true;

// What an operation gives whose replacement gave nothing.
template <class T>
T empty() {
  if constexpr (isTask<T>) return T::ended();
  else if constexpr (std::default_initializable<T>) return T();
  else throw ScriptError("the replacement must return something");
}

// Small arguments go on by value, else the operation couldn't hold them in registers.
template <class T>
consteval bool isSmall() {
  if constexpr (std::is_reference_v<T>) return false;
  else return std::is_trivially_copyable_v<T> && sizeof(T) <= 16;
}
template <class T>
using Passed = std::conditional_t<isSmall<T>(), T, std::remove_reference_t<T>&>;

template <class R, class... A>
struct Signature {
  static constexpr Parameter parameters[]{{typeOf<A>, isWritable<A>}..., {}};

  [[gnu::cold, gnu::noinline]] static R replaced(Operation& operation, Passed<A>... arguments) {
    void* const all[]{const_cast<void*>(static_cast<const void*>(std::addressof(arguments)))..., nullptr};
    if constexpr (std::is_void_v<R>) run(operation, all, nullptr);
    else {
      Value value = run(operation, all, typeOf<R>);
      if constexpr (std::is_reference_v<R>)
        return static_cast<R>(*static_cast<std::remove_reference_t<R>*>(keep(std::move(value))));
      else if (value.isOwn()) return std::move(*static_cast<std::remove_const_t<R>*>(value.at()));
      else if (value.at()) return at<std::remove_const_t<R>>(value.at());
      else return empty<std::remove_const_t<R>>();
    }
  }
};

}  // namespace script

#define OPERATION(name, declared, member, operation, ...)                                                                       \
  using HookSignature_ = script::Signature<__VA_ARGS__>;                                                                        \
  [[gnu::section("operations"), gnu::used]] static constinit script::Operation operationHook_{                                  \
      script::Operation::BuiltIn,                                                                                               \
      member,                                                                                                                   \
      name,                                                                                                                     \
      declared,                                                                                                                 \
      HookSignature_::parameters,                                                                                               \
      [](const script::Operation&, void* const* all_) -> script::Value { return ((void)all_, operation, script::Nothing()); }}; \
  if (operationHook_.state.load(std::memory_order_relaxed)) [[unlikely]]                                                        \
    if (!operationHook_.passes())
