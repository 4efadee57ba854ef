#pragma once
// Breaks a text into lines and calculates the positions of its letters, in points. The result doesn't depend on the screen.
#include <optional>
#include <string_view>
#include <vector>

#include "engine/color.h"

namespace ui {

struct Letter {
  char32_t letter;
  std::optional<Color> color;  // only set if the text has a <color=...> tag around this letter
};
std::vector<Letter> readLetters(std::string_view text, bool tags = true);

struct TextStyle {
  int size = 24;  // height of a Chinese character, in points
  bool bold = false;
  float lineSpacing = 1, letterSpacing = 0;
  bool operator==(const TextStyle&) const = default;

  float lineHeight() const { return float(size) * 1.25f; }
  float ascent() const { return float(size) * 0.97f; }  // from a line's top to its baseline
};

struct TextLines {
  struct Line {
    int first, count;  // index of the first letter; number of letters, without blanks at the line's end
    float width;
  };
  std::vector<Line> lines;
  std::vector<float> places;  // distance of each letter from the start of its line; the last element is the end of the text
  float width = 0, height = 0;
};
// Breaks a text into lines. If `width` is 0 or less, lines end only at the text's own line breaks.
TextLines breakLines(const std::vector<Letter>& letters, const TextStyle& style, float width);

}  // namespace ui
