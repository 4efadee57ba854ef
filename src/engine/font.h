#pragma once
// The letters of a font in one size, regular or bold. Each letter is drawn once and kept on a shared texture. Another thread
// draws the letters, because a letter takes up to a third of a millisecond, and a new screen has hundreds of them.
#include <filesystem>
#include <future>
#include <glm/vec2.hpp>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/texture.h"

struct Glyph {
  const Texture* texture = nullptr;  // null if the letter has no image, such as a space
  glm::ivec2 at{0}, size{0};         // position (from the top left) and size on the texture, in pixels
  glm::ivec2 offset{0};              // from the letter's start on the baseline to the top left of its image; y points up
};

class Font {
public:
  static void openInBackground();  // opens the font files on another thread, because this takes longer than a frame
  static void useNewestFiles();    // opens the font files of an update; texts that are already visible keep their font

  // Returns the letters that a font file lacks. Throws an error if the file isn't a font that the game can use.
  static std::u32string missingLetters(const std::string& file, const std::u32string& letters);

  static bool has(char32_t letter);  // true if the game's font has this letter

  // Returns a font, which exists until the program ends. `pixels` is the height of a Chinese character.
  static Font& of(int pixels, bool bold);

  int advance(char32_t letter);  // pixels from the start of this letter to the start of the next one

  // Returns a letter. If `outline` isn't 0, the letter is thicker by this number of pixels on each side. The caller draws this
  // shape behind the normal letter, as its outline.
  const Glyph& glyph(char32_t letter, int outline = 0);
  void expect(char32_t letter, int outline = 0);                // starts to draw a letter on another thread
  const Glyph* glyphIfReady(char32_t letter, int outline = 0);  // null if the letter isn't ready in this frame

  struct Drawn {
    glm::ivec2 size{0}, offset{0};     // size and position of the letter's image, as in Glyph
    std::vector<std::uint8_t> alphas;  // opacity of each pixel, row by row
  };

  struct File {
    std::string path;
    std::filesystem::file_time_type written;  // an update can replace the file while the game runs
    bool embolden = false;                    // thickens the letters, because the font has no bold file
    auto operator<=>(const File&) const = default;
  };

private:
  Font(int pixels, File file) : pixels_(pixels), file_(std::move(file)) {}

  int pixels_;
  File file_;
  std::map<char32_t, int> advances_;
  std::map<std::pair<char32_t, int>, Glyph> glyphs_;
  std::map<std::pair<char32_t, int>, std::future<Drawn>> expected_;
};
