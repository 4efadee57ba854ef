#include "resources/AtlasSheet.h"

#include <charconv>
#include <optional>
#include <sstream>
#include <vector>

#include "engine/log.h"

namespace {

template <class Number>
std::optional<Number> numberOf(std::string_view text) {
  Number number{};
  const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
  return error == std::errc() && end == text.data() + text.size() ? std::optional(number) : std::nullopt;
}

std::vector<std::string> linesOf(std::string_view text) {
  std::vector<std::string> lines;
  std::istringstream stream{std::string(text)};
  for (std::string line; std::getline(stream, line);) {
    if (line.ends_with('\r')) line.pop_back();
    lines.push_back(std::move(line));
  }
  return lines;
}

std::vector<std::string_view> fieldsOf(std::string_view line) {
  std::vector<std::string_view> fields;
  for (std::size_t end; (end = line.find(',')) != line.npos; line.remove_prefix(end + 1)) fields.push_back(line.substr(0, end));
  fields.push_back(line);
  return fields;
}

}  // namespace

void AtlasSheet::ReadFromText(std::string_view text) {
  const auto lines = linesOf(text);
  const auto count = lines.empty() ? std::nullopt : numberOf<std::size_t>(lines[0]);
  if (!count) return logs::error("AtlasSheet: can't get lineCount from text line1");
  sprites.clear();
  for (std::size_t i = 1; i <= *count && i < lines.size(); ++i) {
    const auto fields = fieldsOf(lines[i]);
    float numbers[6]{0, 0, 0, 0, 1, 0};
    bool right = fields.size() >= 6;
    for (std::size_t at = 2; right && at < std::min<std::size_t>(fields.size(), 8); ++at) {
      const auto number = numberOf<float>(fields[at]);
      right = number.has_value();
      numbers[at - 2] = number.value_or(0);
    }
    const auto& [x, y, width, height, density, border] = numbers;
    if (!right) logs::error("AtlasSheet: error line {} {}", lines[i], i + 1);
    else if (!sprites.insert(std::string(fields[0]), {std::string(fields[1]), {x, y}, {width, height}, density, border}))
      logs::error("AtlasSheet repeat key {}", fields[0]);
  }
}

std::string AtlasSheet::WriteToText() const {
  auto text = fmt::format("{}\n", sprites.size());
  for (const auto& [name, sprite] : sprites)
    text += fmt::format("{},{},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g}\n", name, sprite.atlasName, sprite.at.x, sprite.at.y,
                        sprite.size.x, sprite.size.y, sprite.density, sprite.border);
  return text;
}
