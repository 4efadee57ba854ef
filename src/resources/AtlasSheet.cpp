/*
 * Converts between the text form of the sprite list and the `sprites` map. ReadFromText() skips a
 * bad line and continues with the next, and WriteToText() writes all nine numbers of each sprite,
 * so its output can be read back.
 */
#include "resources/AtlasSheet.h"

#include <algorithm>
#include <array>

#include "engine/format.h"
#include "engine/log.h"
#include "engine/split.h"

void AtlasSheet::ReadFromText(std::string_view text) {
  const auto count = parseInt(takeLine(text));
  if (!count) return logs::error("AtlasSheet: can't get lineCount from text line1");
  sprites.clear();
  for (int i = 0; i < *count && !text.empty(); ++i) {
    const auto line = takeLine(text);
    const auto fields = split(line, ',');
    // Defaults for numbers that are absent or unreadable: density 1 and borders 0.
    std::array<float, 9> numbers{0, 0, 0, 0, 1};
    // With fewer than six fields the loop below doesn't start, so `fields.size() - 2` can't wrap
    // around.
    bool valid = fields.size() >= 6;
    for (std::size_t at = 0; valid && at < std::min(fields.size() - 2, numbers.size()); ++at) {
      const auto number = parseFloat(fields[at + 2]);
      valid = number || at >= 4;  // only the position and the size are required
      numbers[at] = number.value_or(numbers[at]);
    }
    auto& [x, y, width, height, density, left, bottom, right, top] = numbers;
    // Eight fields are two names, four required numbers, the density and one border width, which
    // was read into `left`.
    if (fields.size() == 8) bottom = right = top = left;
    if (!valid) logs::error("AtlasSheet: error line {} {}", line, i + 2);
    else if (!sprites.insert(std::string(fields[0]),
                             {std::string(fields[1]), {x, y}, {width, height}, density, {left, bottom, right, top}}))
      logs::error("AtlasSheet repeat key {}", fields[0]);
  }
}

std::string AtlasSheet::WriteToText() const {
  auto text = fmt::format("{}\n", sprites.size());
  for (const auto& [name, sprite] : sprites)
    text += fmt::format("{},{},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g},{:.7g}\n", name, sprite.atlasName,
                        sprite.at.x, sprite.at.y, sprite.size.x, sprite.size.y, sprite.density, sprite.border.left,
                        sprite.border.bottom, sprite.border.right, sprite.border.top);
  return text;
}
