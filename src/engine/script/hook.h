#pragma once
// Lets a script take the place of an operation. Each operation that scripts may replace begins with one line:
//
//   int Page_Bag::price(int id) {
//     HOTFIX(this, id);
//     ...
//
// A script then says  hotfix("Page_Bag.price", function(self, id) ... end). Until it does, the line costs one comparison.
// Include this header alone where operations are only replaced: it knows nothing of the interpreter.
#include <concepts>
#include <string_view>
#include <type_traits>
#include <typeinfo>

#include "engine/object.h"

namespace script {

struct Argument {
  const void* value;
  const std::type_info* type;
  Object* object = nullptr;  // set for pointers to engine objects: scripts get a checked handle
};

template <class T>
Argument argument(const T& value) {
  if constexpr (std::is_pointer_v<T> && std::derived_from<std::remove_pointer_t<T>, Object>)
    return {&value, &typeid(T), const_cast<std::remove_const_t<std::remove_pointer_t<T>>*>(value)};
  else if constexpr (std::is_enum_v<T>) return {&value, &typeid(std::underlying_type_t<T>)};
  else return {&value, &typeid(T)};
}

class Hook {
public:
  // From __PRETTY_FUNCTION__, or the plain name "Class.Operation" of a row that stands for an operation.
  constexpr explicit Hook(std::string_view operation) : operation_(operation) {}
  bool replaced() { return generation_ == generation ? function_ != 0 : refresh(); }
  int function() const { return function_; }

  static inline unsigned generation = 1;  // goes up whenever a script replaces something

private:
  std::string_view operation_;
  unsigned generation_ = 0;
  int function_ = 0;
  bool refresh();
};

// Calls the replacement. What it returns lies ready for one conversion to the operation's own type.
void call(int function, const Argument* arguments, int count, bool wantsResult);

struct Result {
  template <class T>
  operator T() const {
    T value{};
    take(&value, typeid(T));
    return value;
  }

private:
  static void take(void* into, const std::type_info& type);
};

constexpr bool returnsVoid(std::string_view function) {
  for (const std::string_view word : {"static ", "virtual "})
    if (function.starts_with(word)) function.remove_prefix(word.size());
  return function.starts_with("void ");
}

template <bool Void, class... Args>
auto callReplacement(const Hook& hook, const Args&... args) {
  const Argument arguments[]{argument(args)..., {nullptr, nullptr}};
  call(hook.function(), arguments, int(sizeof...(args)), !Void);
  if constexpr (!Void) return Result{};
}

// For operations that a shared mechanism carries out for many classes: runs the replacement of "Page_Mail.OnAutoLoadedUIObj",
// if there is one.
template <class... Args>
bool runReplacement(std::string_view operation, const Args&... args) {
  Hook hook(operation);
  if (!hook.replaced()) return false;
  callReplacement<true>(hook, args...);
  return true;
}

}  // namespace script

#define HOTFIX(...)                                           \
  static constinit script::Hook hotfix_{__PRETTY_FUNCTION__}; \
  if (hotfix_.replaced()) [[unlikely]]                        \
  return script::callReplacement<script::returnsVoid(__PRETTY_FUNCTION__)>(hotfix_ __VA_OPT__(, ) __VA_ARGS__)

// The same for an operation that is a Task<>.
#define HOTFIX_TASK(...)                                               \
  static constinit script::Hook hotfix_{__PRETTY_FUNCTION__};          \
  if (hotfix_.replaced()) [[unlikely]] {                               \
    script::callReplacement<true>(hotfix_ __VA_OPT__(, ) __VA_ARGS__); \
    co_return;                                                         \
  }
