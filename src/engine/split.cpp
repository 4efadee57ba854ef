/*
 * Cuts texts at separators or line ends without copying them, and splitInts() converts the parts
 * that split() returns.
 */
#include "engine/split.h"

#include <algorithm>

#include "engine/format.h"

std::vector<std::string_view> split(std::string_view text, char separator) {
  std::vector<std::string_view> parts;
  if (text.empty()) return parts;
  for (std::size_t at; (at = text.find(separator)) != text.npos; text.remove_prefix(at + 1)) parts.push_back(text.substr(0, at));
  // The rest after the last separator is a part even if empty: "a|" gives a and an empty part.
  parts.push_back(text);
  return parts;
}

std::vector<int> splitInts(std::string_view text, char separator) {
  std::vector<int> numbers;
  for (const auto part : split(text, separator)) numbers.push_back(parseInt(part).value_or(0));
  return numbers;
}

std::string_view takeLine(std::string_view& text) {
  const auto end = std::min(text.find_first_of("\r\n"), text.size());
  const auto line = text.substr(0, end);
  // For "a\r\nb", `end` is 1 and three characters go. Without a line end, min() keeps the removal
  // within the text.
  text.remove_prefix(std::min(end + (text.substr(end, 2) == "\r\n" ? 2 : 1), text.size()));
  return line;
}
