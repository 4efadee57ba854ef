#pragma once
// Numbers and texts as players read them, the same on every device. Patterns come from the design data:
//
//   formatText("{0} of {1:D2}, {2:0.00}", name, minutes, share)
//
// Integers: {0}, {0:D2} (at least two digits). All numbers: {0:F1} (one decimal), or a picture of digits, in which 0
// always shows and # only where it counts: {0:0.00}, {0:00}, {0:0.##}. Halves round away from zero.
#include <array>
#include <concepts>
#include <cstdint>
#include <limits>
#include <optional>
#include <span>
#include <string>
#include <string_view>
#include <type_traits>
#include <variant>

class FormatValue {
public:
  template <class Enum>
    requires std::is_enum_v<Enum>
  FormatValue(Enum value) : FormatValue(std::underlying_type_t<Enum>(value)) {}
  FormatValue(std::integral auto value) : value_(std::int64_t(value)) {}
  FormatValue(float value) : value_(value) {}
  FormatValue(double value) : value_(value) {}
  template <class Text>
    requires std::convertible_to<Text, std::string_view>
  FormatValue(const Text& value) : value_(std::string_view(value)) {}  // must outlive the call

  std::optional<std::string> text(std::string_view format) const;  // none: this value has no such format

private:
  std::variant<std::int64_t, float, double, std::string_view> value_;
};

// A placeholder that is wrong is logged once and stays in the text as it is; values without one are left out.
std::string formatText(std::string_view pattern, std::span<const FormatValue> values);
template <class... Values>
  requires(std::constructible_from<FormatValue, const Values&> && ...)
std::string formatText(std::string_view pattern, const Values&... values) {
  const std::array<FormatValue, sizeof...(Values)> all{FormatValue(values)...};
  return formatText(pattern, std::span(all));
}

// Without trailing zeros: floats keep 7 significant digits, doubles 15; beyond them, and below 0.0001, as in 1.5E+07.
std::string numberText(const FormatValue& value);

// No number is 0; what is too large or too small becomes the last number that fits.
template <std::integral Int = int>
constexpr Int cutToInt(double value) {
  constexpr auto lowest = std::numeric_limits<Int>::min(), highest = std::numeric_limits<Int>::max();
  if (value != value) return 0;
  if (value <= double(lowest)) return lowest;
  return value >= double(highest) ? highest : Int(value);
}

// The whole text must be the number; blanks around it don't matter.
std::optional<std::int64_t> parseLong(std::string_view text);
std::optional<int> parseInt(std::string_view text);
std::optional<double> parseDouble(std::string_view text);
std::optional<float> parseFloat(std::string_view text);
