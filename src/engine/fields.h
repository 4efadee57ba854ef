#pragma once
// Visits the fields of a plain struct with their names, in the order of declaration.
// Messages, table rows and scripts use these functions, so their code doesn't have to list the fields again.
#include <cstddef>
#include <string_view>
#include <tuple>
#include <type_traits>
#include <utility>

namespace fields {

namespace detail {

struct Anything {
  template <class T>
  constexpr operator T() const noexcept;  // never called; only used to count fields at compile time
};

template <class T, std::size_t... I>
concept TakesValues = requires { T{(void(I), Anything{})...}; };

template <class T, std::size_t N>
consteval bool takes() {
  return []<std::size_t... I>(std::index_sequence<I...>) { return TakesValues<T, I...>; }(std::make_index_sequence<N>{});
}

template <class T, std::size_t N = 0>
consteval std::size_t count() {
  if constexpr (std::is_empty_v<T>) return 0;  // without this line, an empty base class would count as a field
  else if constexpr (takes<T, N + 1>()) return count<T, N + 1>();
  else return N;
}

}  // namespace detail

template <class Record>
inline constexpr std::size_t count = detail::count<std::remove_cvref_t<Record>>();

// Calls `visit` once, with all fields of the record as arguments.
template <class Record, class Visit>
constexpr decltype(auto) with(Record& record, Visit&& visit) {
  constexpr std::size_t N = count<Record>;
  if constexpr (N == 0) return visit();
#include "fields_bindings.inc"
  else static_assert(N == 0, "more fields than cmake/fields.cmake provides for");
}

template <class Record, class Visit>
constexpr void each(Record& record, Visit&& visit) {
  with(record, [&](auto&... field) { (visit(field), ...); });
}

template <std::size_t I, class Record>
constexpr auto& get(Record& record) {
  return with(record, [](auto&... field) -> auto& { return std::get<I>(std::tie(field...)); });
}

namespace detail {

template <class T>
struct Wrap {
  T value;
};
#pragma clang diagnostic push
#pragma clang diagnostic ignored "-Wundefined-internal"
template <class T>
extern const Wrap<T> sample;  // never defined, because only the names of its fields are needed
#pragma clang diagnostic pop
template <class T>
struct Address {
  const T* at;
};
template <class T>
Address(const T*) -> Address<T>;

template <auto A>
consteval std::string_view spelled() {
  std::string_view text = __PRETTY_FUNCTION__;
  text = text.substr(0, text.find('}'));
  while (text.back() == ')') text.remove_suffix(1);
  return text.substr(text.find_last_of(":.") + 1);
}

}  // namespace detail

template <class Record, std::size_t I>
inline constexpr std::string_view name = detail::spelled<detail::Address{&get<I>(detail::sample<Record>.value)}>();

// Calls `visit` for each field with its name.
template <class Record, class Visit>
constexpr void eachNamed(Record& record, Visit&& visit) {
  using Plain = std::remove_cvref_t<Record>;
  [&]<std::size_t... I>(std::index_sequence<I...>) {
    with(record, [&](auto&... field) { (visit(name<Plain, I>, field), ...); });
  }(std::make_index_sequence<count<Plain>>{});
}

}  // namespace fields
