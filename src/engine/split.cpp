#include "engine/split.h"

#include "engine/format.h"

std::vector<std::string_view> split(std::string_view text, char separator) {
  std::vector<std::string_view> parts;
  if (text.empty()) return parts;
  for (std::size_t at; (at = text.find(separator)) != text.npos; text.remove_prefix(at + 1)) parts.push_back(text.substr(0, at));
  parts.push_back(text);
  return parts;
}

std::vector<int> splitInts(std::string_view text, char separator) {
  std::vector<int> numbers;
  for (const auto part : split(text, separator)) numbers.push_back(parseInt(part).value_or(0));
  return numbers;
}
