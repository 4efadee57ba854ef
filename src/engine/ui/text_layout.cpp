/*
 * Converts a UTF-8 string to letters with colours and divides them into lines. readLetters()
 * consumes the colour tags, and plain() changes a text so that readLetters() finds no tags in it.
 * breakLines() goes through the letters once, remembers the last allowed break and moves the
 * letters after it to the next line when one no longer fits.
 */
#include "engine/ui/text_layout.h"

#include <algorithm>

#include "engine/font.h"
#include "engine/ui/plain.h"
#include "engine/ui/text_layout.h"
#include "engine/utf8.h"

namespace ui {

namespace {

constexpr std::string_view tagStart = "<color=", tagEnd = "</color>";
constexpr char32_t noTag = U'\u2060';  // invisible character that plain() inserts after each '<', so that no tag begins there
constexpr std::u32string_view neverFirst = U"，。、；：？！）》」』】〉…—”’,.;:?!)]}%";
constexpr std::u32string_view neverLast = U"（《「『【〈“‘([{";

bool isBlank(char32_t letter) { return letter == U' ' || letter == U'\u3000' || letter == U'\t'; }

bool canBreakBetween(char32_t left, char32_t right) {
  using utf8::isIdeograph;
  // These rules come first, so that a closing mark doesn't start a line even after a blank or an
  // ideograph.
  if (neverFirst.find(right) != neverFirst.npos || neverLast.find(left) != neverLast.npos) return false;
  return isBlank(left) || isIdeograph(left) || isIdeograph(right);
}

}  // namespace

std::string plain(std::string_view text) {
  std::string letters;
  // Going byte by byte is fine, because in UTF-8 the byte of '<' never occurs inside a longer
  // character.
  for (const char letter : text) letters += letter == '<' ? "<\u2060" : std::string(1, letter);
  return letters;
}

std::vector<Letter> readLetters(std::string_view text, bool tags) {
  std::vector<Letter> letters;
  // A stack, so that the end of an inner tag brings back the outer colour.
  std::vector<Color> colors;
  while (!text.empty()) {
    // An end tag without an open colour is shown as text, as is a start tag whose colour can't be
    // parsed.
    if (tags && text.starts_with(tagEnd) && !colors.empty()) {
      colors.pop_back();
      text.remove_prefix(tagEnd.size());
      continue;
    }
    if (tags && text.starts_with(tagStart))
      if (const auto close = text.find('>'); close != text.npos)
        if (const auto color = Color::parse(text.substr(tagStart.size(), close - tagStart.size()))) {
          colors.push_back(*color);
          text.remove_prefix(close + 1);
          continue;
        }
    if (const char32_t letter = utf8::next(text); letter != U'\r' && letter != noTag)
      letters.push_back({letter, colors.empty() ? std::nullopt : std::optional(colors.back())});
  }
  return letters;
}

TextLines breakLines(const std::vector<Letter>& letters, const TextStyle& style, float width) {
  Font& font = Font::of(style.size, style.bold);
  const int count = int(letters.size());
  const auto letter = [&](int i) { return letters[std::size_t(i)].letter; };
  TextLines result;
  result.places.resize(letters.size() + 1);

  const auto endLine = [&](int first, int end) {
    int last = end;
    while (last > first && isBlank(letter(last - 1))) --last;
    // Leaves out the letter spacing after the last letter, so that it doesn't shift aligned lines.
    const float right = last > first ? result.places[std::size_t(last - 1)] + float(font.advance(letter(last - 1))) : 0;
    result.lines.push_back({first, last - first, right});
    result.width = std::max(result.width, right);
  };

  int first = 0, breakAt = 0;
  float x = 0;
  for (int i = 0; i < count; ++i) {
    if (letter(i) == U'\n') {
      result.places[std::size_t(i)] = x;
      endLine(first, i);
      first = breakAt = i + 1;
      x = 0;
      continue;
    }
    if (i > first && canBreakBetween(letter(i - 1), letter(i))) breakAt = i;
    const float advance = float(font.advance(letter(i)));
    // A blank may stick out over the edge, as endLine() doesn't count it. `i > first` leaves at
    // least one letter in each line, however narrow the width.
    if (width > 0 && x + advance > width + 0.01f && i > first && !isBlank(letter(i))) {
      // Without an allowed break, the word is cut before this letter.
      const int next = breakAt > first ? breakAt : i;
      endLine(first, next);
      // With letters 10 wide and a width of 45, the "d" of "ab cde" would end at 50. The line
      // breaks before "c", whose place of 30 is the shift: "c" moves to 0 and "d" follows at 10.
      const float shift = next < i ? result.places[std::size_t(next)] : x;
      for (int moved = next; moved < i; ++moved) result.places[std::size_t(moved)] -= shift;
      x -= shift;
      first = breakAt = next;
    }
    result.places[std::size_t(i)] = x;
    x += advance + style.letterSpacing;
  }
  result.places.back() = x;
  // Also runs for an empty text or after a final line break, so there is always a line for the
  // cursor.
  endLine(first, count);
  result.height = style.lineHeight() * (1 + float(result.lines.size() - 1) * style.lineSpacing);
  return result;
}

}  // namespace ui
