#pragma once
// Breaks a text into lines and places its letters, in points. The same everywhere, also without a display.
#include <optional>
#include <string_view>
#include <vector>

#include "engine/color.h"

namespace ui {

struct Letter {
  char32_t letter;
  std::optional<Color> color;  // from a tag
};
std::vector<Letter> readLetters(std::string_view text, bool tags = true);

struct TextStyle {
  int size = 24;  // the height of an ideograph
  bool bold = false;
  float lineSpacing = 1, letterSpacing = 0;
  bool operator==(const TextStyle&) const = default;

  float lineHeight() const { return float(size) * 1.25f; }
  float ascent() const { return float(size) * 0.97f; }  // from a line's top to its base line
};

struct TextLines {
  struct Line {
    int first, count;  // letters, without the blanks at which it was broken
    float width;
  };
  std::vector<Line> lines;
  std::vector<float> places;  // of each letter from the start of its line, and one more: the end of the last
  float width = 0, height = 0;
};
// A width of 0 or less: only the text's own line breaks count.
TextLines breakLines(const std::vector<Letter>& letters, const TextStyle& style, float width);

}  // namespace ui
