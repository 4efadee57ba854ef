#pragma once
// Breaks a text into lines and places its letters, in points. The result is the same on every device, even without a display.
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
  int size = 24;  // height of a Chinese character
  bool bold = false;
  float lineSpacing = 1, letterSpacing = 0;
  bool operator==(const TextStyle&) const = default;

  float lineHeight() const { return float(size) * 1.25f; }
  float ascent() const { return float(size) * 0.97f; }  // from a line's top to its base line
};

struct TextLines {
  struct Line {
    int first, count;  // letters of the line, without the blanks at its end
    float width;
  };
  std::vector<Line> lines;
  std::vector<float> places;  // distance of each letter from the start of its line; the last element is the end of the text
  float width = 0, height = 0;
};
// Breaks a text into lines. With a width of 0 or less, only the text's own line breaks count.
TextLines breakLines(const std::vector<Letter>& letters, const TextStyle& style, float width);

}  // namespace ui
