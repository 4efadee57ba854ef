/*
 * Fills numbered placeholders in a pattern, and converts numbers to text and back. formatText()
 * finds the placeholders, and FormatValue::text() picks the conversion by the type of the value.
 * Floats and formatted integers pass through Digits: digitsOf() splits the value, roundTo()
 * shortens it if a format limits the decimals, and inFull() writes it out. A format that doesn't
 * fit yields an empty optional, which travels up to formatText().
 */
#include "engine/format.h"

#include <fast_float/fast_float.h>
#include <fmt/format.h>

#include <algorithm>
#include <array>
#include <charconv>
#include <cmath>

#include "engine/log.h"

namespace {

// A number as decimal digits, without zeros at the start or end. `whole` is the position of the decimal point: 12.5 has the
// digits "125" and the position 2, 0.05 has "5" and -1. The number 0 has no digits.
struct Digits {
  bool negative = false;
  std::string all;
  int whole = 0;

  // A negative number that was rounded to nothing loses its sign here: -0.04 with one decimal
  // becomes 0.0, not -0.0.
  void trim() {
    all.erase(all.find_last_not_of('0') + 1);
    if (all.empty()) whole = 0, negative = false;
  }

  // 9.96 with one decimal has the digits "996" and the position 1, so 2 digits are kept. The 6
  // rounds up, both nines vanish, and "1" with the position 2 remains, which is 10. If `kept` is
  // negative, the first dropped place is a zero in front of the stored digits, so the result is 0.
  void roundTo(int decimals) {  // rounds 2.5 to 3, and -2.5 to -3
    const int kept = whole + decimals;
    if (kept >= int(all.size())) return;
    const bool up = kept >= 0 && all[std::size_t(kept)] >= '5';
    all.resize(std::size_t(std::max(kept, 0)));
    if (up) {
      auto last = all.find_last_not_of('9') + 1;  // nines at the end become zeros, which aren't stored
      all.resize(last);
      if (last > 0) ++all[last - 1];
      else all = "1", ++whole;
    }
    trim();
  }

  // Places outside the stored digits read as 0. This restores the zeros that trim() removed and
  // those between the decimal point and the first digit.
  char at(int place) const { return place >= 0 && place < int(all.size()) ? all[std::size_t(place)] : '0'; }
};

// The value must be finite, because the text of NaN or infinity has no exponent to split at.
// Callers check notFinite() first.
template <class Real>
Digits digitsOf(Real value) {
  // Rounding to these digits hides binary noise: the double 0.1 + 0.2 gives "3" with the position
  // 0, so it is written as 0.3.
  constexpr int significant = std::same_as<Real, float> ? 7 : 15;
  std::array<char, 40> buffer;
  const auto end =
      std::to_chars(buffer.begin(), buffer.end(), std::abs(value), std::chars_format::scientific, significant - 1).ptr;
  const std::string_view text(buffer.data(), std::size_t(end - buffer.data()));  // such as 1.250000e+01
  const auto e = text.find('e');
  Digits digits{std::signbit(value), std::string(1, text[0]) + std::string(text.substr(2, e - 2))};
  // std::from_chars() accepts a minus but no plus, so a plus is skipped. The exponent 1 of
  // 1.25e+01 then becomes the position 2.
  std::from_chars(text.data() + e + (text[e + 1] == '+' ? 2 : 1), end, digits.whole);
  ++digits.whole;
  digits.trim();
  return digits;
}

// The digits come from the text and not from a negated value, because the lowest std::int64_t has
// no positive counterpart. 1200 becomes "12" with the position 4.
Digits digitsOf(std::int64_t value) {
  const auto text = fmt::format("{}", value);
  Digits digits{value < 0, text.substr(value < 0)};
  digits.whole = int(digits.all.size());
  digits.trim();
  return digits;
}

// Starts in front of the first digit if the number is too short: 5 with two required digits starts
// at place -1 and gives 05. All stored digits are written, so callers must round first if they
// want fewer decimals.
std::string inFull(const Digits& digits, int wholeAtLeast, int decimalsAtLeast) {
  std::string text = digits.negative ? "-" : "";
  for (int place = std::min(0, digits.whole - wholeAtLeast); place < digits.whole; ++place) text += digits.at(place);
  const int decimals = std::max(decimalsAtLeast, int(digits.all.size()) - digits.whole);
  if (decimals > 0) text += '.';
  for (int place = digits.whole; place < digits.whole + decimals; ++place) text += digits.at(place);
  return text;
}

template <class Real>
std::optional<std::string> notFinite(Real value) {
  if (std::isnan(value)) return "NaN";
  if (std::isinf(value)) return value > 0 ? "Infinity" : "-Infinity";
  return {};
}

// Exponents from -4 up to 6 for floats, or 14 for doubles, are written in full. 0.0001 stays as it
// is, while 0.00001 becomes 1E-05.
template <class Real>
std::string plain(Real value) {
  if (const auto text = notFinite(value)) return *text;
  const Digits digits = digitsOf(value);
  const int exponent = digits.whole - 1;
  if (digits.all.empty() || (exponent > -5 && exponent < (std::same_as<Real, float> ? 7 : 15))) return inFull(digits, 1, 0);
  const Digits mantissa{digits.negative, digits.all, 1};
  return fmt::format("{}E{}{:02}", inFull(mantissa, 1, 0), exponent < 0 ? '-' : '+', std::abs(exponent));
}

// The digits that a format requires: at least `whole` before the decimal point, and `decimals` to `decimalsAtMost` after it.
struct DigitCounts {
  int whole = 0, decimals = 0, decimalsAtMost = 0;
};

// Reads the number after the letter of a format, such as the 2 in D2. Without a number,
// `otherwise` applies; numbers above 99 make the format invalid.
std::optional<int> count(std::string_view digits, int otherwise) {
  if (digits.empty()) return otherwise;
  const auto number = parseInt(digits);
  return number && *number >= 0 && *number <= 99 ? number : std::nullopt;
}

// The format must not be empty. 00.0# gives 2 digits before the point and 1 to 2 after it. Before
// the point, digits are required from the first 0 on; after it, up to the last 0. So #.# requires
// none, and 0.5 becomes .5.
std::optional<DigitCounts> readDigitCounts(std::string_view format) {
  if (format[0] == 'F' || format[0] == 'f') {
    const auto decimals = count(format.substr(1), 2);
    return decimals ? std::optional(DigitCounts{1, *decimals, *decimals}) : std::nullopt;
  }
  if (format.find_first_not_of("0#.") != format.npos || std::ranges::count(format, '.') > 1) return {};
  const auto point = std::min(format.find('.'), format.size());
  const auto whole = format.substr(0, point), decimals = format.substr(std::min(point + 1, format.size()));
  const auto firstZero = std::min(whole.find('0'), whole.size());
  return DigitCounts{int(whole.size() - firstZero), int(decimals.find_last_of('0') + 1), int(decimals.size())};
}

// The format is checked before NaN and infinity, so an invalid one fails for these values too.
template <class Number>
std::optional<std::string> formatNumber(Number value, std::string_view format) {
  if (format[0] == 'D' || format[0] == 'd') {
    const auto atLeast = count(format.substr(1), 1);
    if (!std::integral<Number> || !atLeast) return {};
    return inFull(digitsOf(value), std::max(*atLeast, 1), 0);
  }
  const auto counts = readDigitCounts(format);
  if (!counts) return {};
  if constexpr (std::floating_point<Number>)
    if (const auto text = notFinite(value)) return text;
  Digits digits = digitsOf(value);
  // Works on the digits that digitsOf() has already rounded. The double 2.675 is slightly smaller
  // in binary, but its digits are "2675", so two decimals give 2.68.
  digits.roundTo(counts->decimalsAtMost);
  return inFull(digits, counts->whole, counts->decimals);
}

struct Placeholder {
  std::size_t index;
  std::string_view format;  // empty: the default format
};

// Splits 1:D2 into the index 1 and the format D2. The format is a view into the pattern.
std::optional<Placeholder> readPlaceholder(std::string_view inside) {
  const auto colon = inside.find(':');
  const auto index = inside.empty() || inside[0] == '-' ? std::nullopt : parseInt(inside.substr(0, colon));
  if (!index) return {};
  return Placeholder{std::size_t(*index), colon == inside.npos ? "" : inside.substr(colon + 1)};
}

template <class Number>
std::optional<Number> parse(std::string_view text) {
  constexpr std::string_view blanks = " \t\r\n";
  text.remove_prefix(std::min(text.find_first_not_of(blanks), text.size()));
  text.remove_suffix(text.size() - (text.find_last_not_of(blanks) + 1));
  // The from_chars() functions don't accept a plus. In "+-5" it stays, so that the text is
  // rejected.
  if (text.starts_with('+') && !text.starts_with("+-")) text.remove_prefix(1);
  const char* const end = text.data() + text.size();
  // The whole text must be used up: "12px" fails, and so does an integer that is out of range.
  const auto isComplete = [end](const auto& result) { return result.ec == std::errc() && result.ptr == end; };
  Number number{};
  if constexpr (std::integral<Number>) {
    if (!isComplete(std::from_chars(text.data(), end, number))) return {};
  } else {  // libc++ has std::from_chars() for float and double only since version 20
    if (!isComplete(fast_float::from_chars(text.data(), end, number)) || !std::isfinite(number)) return {};
  }
  return number;
}

}  // namespace

// Text ignores the format. An empty format fits every value, which numberText() relies on when it
// dereferences the result.
std::optional<std::string> FormatValue::text(std::string_view format) const {
  return std::visit(
      [&]<class T>(T value) -> std::optional<std::string> {
        if constexpr (std::same_as<T, std::string_view>) return std::string(value);
        else if (!format.empty()) return formatNumber(value, format);
        else if constexpr (std::integral<T>) return fmt::format("{}", value);
        else return plain(value);
      },
      value_);
}

std::string formatText(std::string_view pattern, std::span<const FormatValue> values) {
  std::string text;
  std::size_t at = 0;
  // Looks for a closing brace first and then back to the nearest opening one, so in "{a {0}" only
  // {0} is a placeholder. A closing brace without a partner after `at` is copied. Inserted values
  // aren't searched again, so braces in them stay.
  for (std::size_t close; (close = pattern.find('}', at)) != pattern.npos; at = close + 1) {
    const auto open = pattern.rfind('{', close);
    if (open == pattern.npos || open < at) {
      text += pattern.substr(at, close + 1 - at);
      continue;
    }
    const auto whole = pattern.substr(open, close + 1 - open);
    const auto placeholder = readPlaceholder(whole.substr(1, whole.size() - 2));
    const auto value =
        placeholder && placeholder->index < values.size() ? values[placeholder->index].text(placeholder->format) : std::nullopt;
    if (!value)
      logs::once(logs::Kind::Warning, fmt::format("the text \"{}\" has a placeholder that can't be filled: {}", pattern, whole));
    text += pattern.substr(at, open - at);
    text += value ? *value : whole;
  }
  return text += pattern.substr(at);
}

std::string numberText(const FormatValue& value) { return *value.text(""); }

std::optional<std::int64_t> parseLong(std::string_view text) { return parse<std::int64_t>(text); }
std::optional<int> parseInt(std::string_view text) { return parse<int>(text); }
std::optional<double> parseDouble(std::string_view text) { return parse<double>(text); }
std::optional<float> parseFloat(std::string_view text) { return parse<float>(text); }
