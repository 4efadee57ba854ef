#pragma once
// Replaces placeholders in a text with values, in the same way on every device:
//
//   formatText("{0} of {1:D2}, {2:0.00}", name, minutes, share)
//
//   {0}        any value
//   {0:D2}     an integer with at least two digits
//   {0:F1}     a number with one decimal
//   {0:00.0#}  a number with at least two digits before the decimal point, and one or two decimals
//
// {0:0} rounds 2.5 to 3, and -2.5 to -3.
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
  FormatValue(const Text& value) : value_(std::string_view(value)) {}  // the text must outlive this object

  std::optional<std::string> text(std::string_view format) const;  // returns nothing if the format doesn't fit the value

private:
  std::variant<std::int64_t, float, double, std::string_view> value_;
};

// Replaces the placeholders of a pattern with values. An invalid placeholder stays in the text and is logged once.
std::string formatText(std::string_view pattern, std::span<const FormatValue> values);
template <class... Values>
  requires(std::constructible_from<FormatValue, const Values&> && ...)
std::string formatText(std::string_view pattern, const Values&... values) {
  const std::array<FormatValue, sizeof...(Values)> all{FormatValue(values)...};
  return formatText(pattern, std::span(all));
}

// Converts a number to text, such as 12.5. Floats are rounded to 7 significant digits, doubles to 15. Very large and very small
// floats and doubles look like 1.5E+20 or 1.5E-20.
std::string numberText(const FormatValue& value);

// Converts a number to an integer and cuts off the decimals. NaN becomes 0. A number that is too large or too small becomes the
// highest or lowest value of the type.
template <std::integral Int = int>
constexpr Int cutToInt(double value) {
  constexpr auto lowest = std::numeric_limits<Int>::min(), highest = std::numeric_limits<Int>::max();
  if (value != value) return 0;
  if (value <= double(lowest)) return lowest;
  return value >= double(highest) ? highest : Int(value);
}

// These functions return nothing if the text isn't a number of their type. Blanks around the number are ignored.
std::optional<std::int64_t> parseLong(std::string_view text);
std::optional<int> parseInt(std::string_view text);
std::optional<double> parseDouble(std::string_view text);
std::optional<float> parseFloat(std::string_view text);
