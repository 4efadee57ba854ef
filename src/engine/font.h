#pragma once
// The letters of one size and weight, drawn once each and kept on shared textures. One takes up to a third of a millisecond,
// and a new screen has hundreds: another thread draws them.
#include <future>
#include <glm/vec2.hpp>
#include <map>
#include <memory>
#include <vector>

#include "engine/texture.h"

struct Glyph {
  const Texture* texture = nullptr;  // none: nothing to see
  glm::ivec2 at{0}, size{0};         // on the texture, from its top left
  glm::ivec2 offset{0};              // of its top left from where it is written on the base line, y up
};

class Font {
public:
  static void openAhead();  // in the background, so that the first text doesn't wait for the files

  // Kept for the whole run. `pixels`: the height of an ideograph.
  static Font& of(int pixels, bool bold);

  int advance(char32_t letter);  // pixels to the next one

  // `outline`: only the letter's widened shape, to draw beneath it.
  const Glyph& glyph(char32_t letter, int outline = 0);
  void expect(char32_t letter, int outline = 0);               // it will soon be needed
  const Glyph* glyphInTime(char32_t letter, int outline = 0);  // none: it comes for a later picture

  struct Drawn {
    glm::ivec2 size{0}, offset{0};     // as of a glyph
    std::vector<std::uint8_t> alphas;  // row by row
  };

private:
  Font(int pixels, bool bold) : pixels_(pixels), bold_(bold) {}

  int pixels_;
  bool bold_;
  std::map<char32_t, int> advances_;
  std::map<std::pair<char32_t, int>, Glyph> glyphs_;
  std::map<std::pair<char32_t, int>, std::future<Drawn>> expected_;
};
