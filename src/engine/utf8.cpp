/*
 * Converts between UTF-8 and code points, and classifies or lowers single code points. Reading
 * rests on front(), which checks one sequence: next() turns a failure into U+FFFD and skips one
 * byte, while valid() stops there. decode() and encode() repeat next() and append() over a whole
 * text, and repaired() chains the two.
 */
#include "engine/utf8.h"

#include <algorithm>
#include <utility>

namespace utf8 {

namespace {

constexpr char32_t malformed = 0xFFFD;

// The first UTF-8 sequence of a text: its number of bytes and its code point. The length is 0 if the sequence is malformed.
struct Sequence {
  std::size_t length = 0;
  char32_t point = malformed;
};

Sequence front(std::string_view text) {
  const auto byte = [&](std::size_t i) { return static_cast<unsigned char>(text[i]); };
  const unsigned char first = byte(0);
  if (first < 0x80) return {1, first};
  const std::size_t length = first >= 0xF0 ? 4 : first >= 0xE0 ? 3 : 2;
  // 0x80 to 0xBF only continue a sequence, 0xC0 and 0xC1 could only begin overlong forms, and
  // bytes above 0xF4 would lead beyond 0x10FFFF. The size check keeps byte(i) inside the text.
  if (first < 0xC2 || first > 0xF4 || text.size() < length) return {};
  // Keeps the first byte's share of the code point. For E2 82 AC, the length is 3 and the mask
  // 0x0F, so `point` grows from 2 to 0x82 and then 0x20AC.
  char32_t point = first & (0x7F >> length);
  for (std::size_t i = 1; i < length; ++i) {
    if ((byte(i) & 0xC0) != 0x80) return {};
    point = point << 6 | (byte(i) & 0x3F);
  }
  const bool overlong = (length == 3 && point < 0x800) || (length == 4 && point < 0x10000);
  const bool surrogate = point >= 0xD800 && point < 0xE000;
  return overlong || surrogate || point > 0x10FFFF ? Sequence{} : Sequence{length, point};
}

}  // namespace

char32_t next(std::string_view& text) {
  const auto [length, point] = front(text);
  // A malformed sequence has length 0, but one byte must still go, or decode() would never end.
  text.remove_prefix(std::max<std::size_t>(length, 1));
  return point;
}

bool valid(std::string_view text) {
  // A shortcut for pure ASCII: bytes from 0x80 up are negative as signed char.
  if (std::ranges::all_of(text, [](char c) { return static_cast<signed char>(c) >= 0; })) return true;
  while (!text.empty()) {
    const auto length = front(text).length;
    if (length == 0) return false;
    text.remove_prefix(length);
  }
  return true;
}

void append(std::string& text, char32_t point) {
  const auto tail = [&](int shift) { text += char(0x80 | (point >> shift & 0x3F)); };
  if (point < 0x80) text += char(point);
  else if (point < 0x800) text += char(0xC0 | point >> 6), tail(0);
  else if (point < 0x10000) text += char(0xE0 | point >> 12), tail(6), tail(0);
  else text += char(0xF0 | point >> 18), tail(12), tail(6), tail(0);
}

std::u32string decode(std::string_view text) {
  std::u32string points;
  // Each code point takes at least one byte, so the number of bytes is an upper bound.
  points.reserve(text.size());
  while (!text.empty()) points += next(text);
  return points;
}

std::string encode(std::u32string_view points) {
  std::string text;
  text.reserve(points.size());
  for (const char32_t point : points) append(text, point);
  return text;
}

std::string repaired(std::string_view text) { return encode(decode(text)); }

bool isUnseen(char32_t point) {
  constexpr std::pair<char32_t, char32_t> unseen[]{
      {0, 0x20},        {0x7F, 0xA0},     {0xAD, 0xAD},     {0x34F, 0x34F},   {0x115F, 0x1160},  {0x17B4, 0x17B5},
      {0x180B, 0x180E}, {0x2000, 0x200F}, {0x2028, 0x202F}, {0x205F, 0x206F}, {0x2800, 0x2800},  {0x3000, 0x3000},
      {0x3164, 0x3164}, {0xFE00, 0xFE0F}, {0xFEFF, 0xFEFF}, {0xFFA0, 0xFFA0}, {0xE0000, 0xE0FFF}};
  return std::ranges::any_of(unseen, [point](auto range) { return point >= range.first && point <= range.second; });
}

// An empty text counts as blank. A malformed byte doesn't, because it becomes U+FFFD, which isn't
// in the list above.
bool isBlank(std::string_view text) { return std::ranges::all_of(decode(text), isUnseen); }

bool isIdeograph(char32_t point) {
  return (point >= 0x2E80 && point < 0xAC00 && !(point >= 0x3130 && point < 0x3190)) || (point >= 0xF900 && point < 0xFB00) ||
         (point >= 0xFF00 && point < 0xFFE0) || point >= 0x20000;
}

// std::towlower() only lowers A to Z unless the system has a suitable locale.
char32_t lowered(char32_t point) {
  struct Capitals {
    char32_t first, last, toSmall, step = 1;  // `toSmall`: distance to the small letter
  };
  constexpr Capitals capitals[]{{'A', 'Z', 32},         {0xC0, 0xD6, 32},     {0xD8, 0xDE, 32},     {0x100, 0x136, 1, 2},
                                {0x139, 0x147, 1, 2},   {0x14A, 0x176, 1, 2}, {0x179, 0x17D, 1, 2}, {0x1A0, 0x1A0, 1},
                                {0x1AF, 0x1AF, 1},      {0x386, 0x386, 38},   {0x388, 0x38A, 37},   {0x38C, 0x38C, 64},
                                {0x38E, 0x38F, 63},     {0x391, 0x3AB, 32},   {0x400, 0x40F, 80},   {0x410, 0x42F, 32},
                                {0x460, 0x480, 1, 2},   {0x48A, 0x4BE, 1, 2}, {0x4D0, 0x52E, 1, 2}, {0x1E00, 0x1E94, 1, 2},
                                {0x1EA0, 0x1EFE, 1, 2}, {U'ς', U'ς', 1}};  // ς is σ at the end of a word
  const auto* const found = std::ranges::find_if(capitals, [point](const Capitals& each) {
    // With step 2, capitals and small letters alternate, so only every second point is a capital:
    // 0x100 becomes 0x101, but 0x101 has remainder 1 and stays as it is.
    return point >= each.first && point <= each.last && (point - each.first) % each.step == 0;
  });
  return found == std::end(capitals) ? point : point + found->toSmall;
}

}  // namespace utf8
