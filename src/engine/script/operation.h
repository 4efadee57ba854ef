#pragma once
// Lets scripts call and replace most functions of the game: the build inserts a hook at the beginning of these functions
// (scripts/hooks.py). As long as there is no hotfix, a hook costs almost no time.
//
//   hotfix("ShopData.getItemSalePriceByShopID", function(id) return original(id) / 2 end)
#include <atomic>

#include "engine/script/classes.h"
#include "engine/task.h"

namespace script {

struct Parameter {
  const Type* type = nullptr;
  bool writable = false;  // true for a non-const reference: a hotfix can then change the caller's list or record
};
template <class T>
inline constexpr bool isWritable = std::is_lvalue_reference_v<T> && !std::is_const_v<std::remove_reference_t<T>>;

struct Operation {
  enum State : unsigned char { BuiltIn, Replaced, BuiltInOnce };

  std::atomic<State> state = BuiltIn;  // BuiltInOnce: the next call runs the C++ code in spite of hotfixes
  bool member = false;                 // true for a non-static member function; its first argument is the object
  const char* name;                    // such as "ShopData.getItemSalePriceByShopID"
  const char* declared;                // the parameters as text, such as "std::int32_t id"
  const Parameter* parameters;         // an array; its last element has no type
  Value (*call)(const Operation& self, void* const* arguments);

  // Returns true if the C++ code must run in spite of hotfixes, for example because original() has called it. The attributes keep
  // functions without a hotfix fast.
  [[gnu::cold, gnu::noinline, clang::preserve_most]] bool passes();
  bool replaced() { return state.load(std::memory_order_relaxed) != BuiltIn && !passes(); }
};

// The linker puts all operations into one section of the program, from operationsBegin to operationsEnd. These attributes keep
// functions that only scripts call, even if the linker removes unused functions.
#ifdef __APPLE__
#define IN_OPERATIONS gnu::section("__DATA,operations"), gnu::used
extern Operation operationsBegin[] __asm("section$start$__DATA$operations");
extern Operation operationsEnd[] __asm("section$end$__DATA$operations");
#else
#define IN_OPERATIONS gnu::section("operations"), gnu::used, gnu::retain
extern Operation operationsBegin[] __asm("__start_operations") __attribute__((weak));  // null if no function has a hook
extern Operation operationsEnd[] __asm("__stop_operations") __attribute__((weak));
#endif

// Runs the hotfix and returns its result, converted to the type `result`. If the hotfix returns nothing, but has
// called original(), returns the result of original().
Value run(Operation& operation, void* const* arguments, const Type* result);
void* keep(Value value);  // keeps a value at least until the next frame, because C++ code may still refer to it

// Lets scripts call and replace a function that has no hook from the build, such as a message handler. `operation` must not be
// moved or destroyed afterwards.
void add(Operation& operation);

// `f(...), Nothing()` converts the result of any function to a Value. If f returns a value, the comma operator below wraps it. If
// f returns void, the built-in comma operator returns Nothing, which becomes an empty Value.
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

// Returns the default result of a function whose hotfix returned nothing.
template <class T>
T empty() {
  if constexpr (isTask<T>) return T::ended();
  else if constexpr (std::default_initializable<T>) return T();
  else throw ScriptError("the hotfix must return a value");
}

// True for small types. Arguments of these types are passed by value, so that they can stay in registers.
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

// The build writes this macro before each function that is defined in a header. In the generated files records.cpp, it is
// [[gnu::used]], because the compiler would otherwise drop functions that only scripts call.
#define KEEP_FOR_SCRIPTS

#define OPERATION(name, declared, member, operation, ...)                                                                       \
  using HookSignature_ = script::Signature<__VA_ARGS__>;                                                                        \
  [[IN_OPERATIONS]] static constinit script::Operation operationHook_{                                                          \
      script::Operation::BuiltIn,                                                                                               \
      member,                                                                                                                   \
      name,                                                                                                                     \
      declared,                                                                                                                 \
      HookSignature_::parameters,                                                                                               \
      [](const script::Operation&, void* const* all_) -> script::Value { return ((void)all_, operation, script::Nothing()); }}; \
  if (operationHook_.state.load(std::memory_order_relaxed)) [[unlikely]]                                                        \
    if (!operationHook_.passes())
