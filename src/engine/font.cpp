#include "engine/font.h"

#include <SDL_ttf.h>
#include <fcntl.h>
#include <sys/mman.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <filesystem>
#include <iterator>
#include <mutex>
#include <stdexcept>
#include <string_view>
#include <vector>

#include "engine/files.h"
#include "engine/frame_budget.h"
#include "engine/log.h"
#include "engine/owned.h"
#include "engine/workers.h"

namespace {

constexpr int pageSize = 1024;

using Files = std::array<Font::File, 2>;  // the regular and the bold font

// Returns the package's own font or its update. If there is none, returns the font of the system.
Files newestFiles() {
  const auto file = [](const std::filesystem::path& path, bool embolden = false) {
    std::error_code missing;
    return Font::File{path, std::filesystem::last_write_time(path, missing), embolden};
  };
  const auto regular = files::newest("fonts/regular"), bold = files::newest("fonts/bold");
  if (exists(regular)) return {file(regular), exists(bold) ? file(bold) : file(regular, true)};
  const std::string system = "/usr/share/fonts/opentype/noto/NotoSansCJK-";
  return {file(system + "Regular.ttc"), file(system + "Bold.ttc")};
}

Files& filesInUse() {
  static Files files = newestFiles();
  return files;
}

// Maps a font file into memory until the program ends, because reading the file would cost dozens of system calls for each new
// letter.
SDL_RWops* mapped(const std::string& file) {
  const int opened = open(file.c_str(), O_RDONLY | O_CLOEXEC);
  if (opened < 0) return nullptr;
  const auto size = std::filesystem::file_size(file);
  const void* const bytes = mmap(nullptr, size, PROT_READ, MAP_PRIVATE, opened, 0);
  close(opened);
  return bytes == MAP_FAILED ? SDL_RWFromFile(file.c_str(), "rb") : SDL_RWFromConstMem(bytes, int(size));
}

// An open font file. All font sizes share the file, because opening it takes longer than a frame. Changing the size takes almost
// no time.
class Face {
public:
  explicit Face(const Font::File& file) {
    static std::mutex oneAtATime;  // the library can't open two fonts at the same time
    const std::lock_guard lock(oneAtATime);
    if (!TTF_WasInit()) TTF_Init();
    const auto open = [&](int index) { font_.reset(TTF_OpenFontIndexRW(mapped(file.path), 1, size_, index)); };
    // A file can contain several fonts. If the third one is for simplified Chinese, as in Noto, it is used, otherwise the first.
    open(2);
    const char* const family = font_ ? TTF_FontFaceFamilyName(font_.get()) : nullptr;
    if (!family || !std::string_view(family).ends_with(" SC")) open(0);
    if (!font_) return;
    TTF_SetFontHinting(font_.get(), TTF_HINTING_LIGHT);
    if (file.embolden) TTF_SetFontStyle(font_.get(), TTF_STYLE_BOLD);
  }
  TTF_Font* at(int pixels) {
    if (font_ && size_ != pixels) TTF_SetFontSize(font_.get(), size_ = pixels);
    return font_.get();
  }

private:
  int size_ = 24;
  Owned<TTF_Font, TTF_CloseFont> font_;
};

// The open font files of one thread, because two threads can't use the same font.
class Faces {
public:
  TTF_Font* at(const Font::File& file, int pixels) {
    const auto [face, isNew] = faces_.try_emplace(file, file);
    TTF_Font* const font = face->second.at(pixels);
    if (!font)
      logs::once(logs::Kind::Error, "no texts can be shown: can't read the font " + file.path + "; install fonts-noto-cjk");
    return font;
  }

private:
  std::map<Font::File, Face> faces_;
};

Faces& measuring() {
  static Faces faces = [] {
    Faces opened;
    for (const auto& file : filesInUse()) opened.at(file, 24);
    return opened;
  }();
  return faces;
}

// Places letters in rows on square textures.
class Pages {
public:
  Glyph place(const Font::Drawn& letter) {
    const int gap = 1;
    if (at_.x + letter.size.x + gap > pageSize) at_ = {gap, at_.y + rowHeight_ + gap}, rowHeight_ = 0;
    if (pages_.empty() || at_.y + letter.size.y + gap > pageSize) {
      pages_.push_back(std::make_unique<Texture>(glm::ivec2(pageSize)));
      at_ = {gap, gap};
      rowHeight_ = 0;
    }
    Texture& page = *pages_.back();
    auto& pixels = page.edit(at_, at_ + letter.size);
    auto alpha = letter.alphas.begin();
    for (int y = 0; y < letter.size.y; ++y)
      for (int x = 0; x < letter.size.x; ++x) pixels[std::size_t((at_.y + y) * pageSize + at_.x + x)].a = *alpha++;
    const Glyph placed{.texture = &page, .at = at_, .size = letter.size, .offset = letter.offset};
    at_.x += letter.size.x + gap;
    rowHeight_ = std::max(rowHeight_, letter.size.y);
    return placed;
  }

private:
  std::vector<std::unique_ptr<Texture>> pages_;
  glm::ivec2 at_{0};
  int rowHeight_ = 0;
};

Pages& pages() {
  static Pages all;
  return all;
}

std::uint8_t alphaAt(const SDL_Surface& letter, int x, int y) {
  const auto* row = static_cast<const char*>(letter.pixels) + y * letter.pitch;
  return std::uint8_t(reinterpret_cast<const std::uint32_t*>(row)[x] >> 24);  // SDL_ttf returns ARGB
}

SDL_Rect visiblePart(const SDL_Surface& letter) {
  int left = letter.w, right = 0, top = letter.h, bottom = 0;
  for (int y = 0; y < letter.h; ++y)
    for (int x = 0; x < letter.w; ++x)
      if (alphaAt(letter, x, y)) {
        left = std::min(left, x);
        right = std::max(right, x + 1);
        top = std::min(top, y);
        bottom = std::max(bottom, y + 1);
      }
  return {left, top, std::max(0, right - left), std::max(0, bottom - top)};
}

Font::Drawn drawLetter(TTF_Font* face, char32_t letter, int outline) {
  if (!face) return {};
  TTF_SetFontOutline(face, 0);
  int left = 0;
  const int ascent = TTF_FontAscent(face);  // read before the outline is set, because an outline increases the ascent
  if (TTF_GlyphMetrics32(face, letter, &left, nullptr, nullptr, nullptr, nullptr) != 0) return {};
  TTF_SetFontOutline(face, outline);
  const Owned<SDL_Surface, SDL_FreeSurface> image(TTF_RenderGlyph32_Blended(face, letter, {255, 255, 255, 255}));
  const SDL_Rect part = image ? visiblePart(*image) : SDL_Rect{};
  const glm::ivec2 written(std::max(0, -left) + outline, ascent + outline);
  Font::Drawn drawn{{part.w, part.h}, {part.x - written.x, written.y - part.y}, {}};
  for (int y = 0; y < part.h; ++y)
    for (int x = 0; x < part.w; ++x) drawn.alphas.push_back(alphaAt(*image, part.x + x, part.y + y));
  return drawn;
}

std::future<Font::Drawn> drawInBackground(const Font::File& file, int pixels, char32_t letter, int outline) {
  static Workers letterThread(1);
  return letterThread.begin([=] {
    thread_local Faces faces;
    return drawLetter(faces.at(file, pixels), letter, outline);
  });
}

}  // namespace

void Font::openInBackground() {
  filesInUse();  // finds the files on this thread, because updates can change while the other thread runs
  static const auto opening = std::async(std::launch::async, [] { measuring(); });
}

void Font::useNewestFiles() {
  measuring();  // waits until the other thread has opened the current files
  filesInUse() = newestFiles();
}

std::u32string Font::missingLetters(const std::string& file, const std::u32string& letters) {
  Face face({.path = file});
  TTF_Font* const font = face.at(24);
  if (!font) throw std::runtime_error(file + " can't be read as a font. Export it as .ttf or .otf");
  std::u32string missing;
  std::ranges::copy_if(letters, std::back_inserter(missing), [&](char32_t each) { return !TTF_GlyphIsProvided32(font, each); });
  return missing;
}

bool Font::has(char32_t letter) {
  TTF_Font* const font = measuring().at(filesInUse().front(), 24);
  return !font || TTF_GlyphIsProvided32(font, letter);
}

Font& Font::of(int pixels, bool bold) {
  static std::map<std::pair<int, File>, std::unique_ptr<Font>> fonts;
  const File& file = filesInUse()[bold];
  auto& font = fonts[{pixels, file}];
  if (!font) font.reset(new Font(std::max(pixels, 1), file));
  return *font;
}

int Font::advance(char32_t letter) {
  if (const auto known = advances_.find(letter); known != advances_.end()) return known->second;
  int advance = pixels_;
  // Chinese characters are square, so they aren't measured. Measuring a letter takes as long as drawing it.
  const bool ideograph = letter >= 0x4e00 && letter < 0xa000;
  if (auto* const face = ideograph ? nullptr : measuring().at(file_, pixels_)) {
    TTF_SetFontOutline(face, 0);
    TTF_GlyphMetrics32(face, letter, nullptr, nullptr, nullptr, nullptr, &advance);
  }
  return advances_[letter] = advance;
}

void Font::expect(char32_t letter, int outline) {
  const std::pair key(letter, outline);
  if (!glyphs_.contains(key) && !expected_.contains(key))
    expected_.emplace(key, drawInBackground(file_, pixels_, letter, outline));
}

const Glyph* Font::glyphIfReady(char32_t letter, int outline) {
  expect(letter, outline);
  const auto expected = expected_.find({letter, outline});
  return expected == expected_.end() || isReadyInFrame(expected->second) ? &glyph(letter, outline) : nullptr;
}

const Glyph& Font::glyph(char32_t letter, int outline) {
  expect(letter, outline);
  Glyph& glyph = glyphs_[{letter, outline}];
  if (auto expected = expected_.extract({letter, outline}))
    if (const Drawn drawn = expected.mapped().get(); drawn.size.x > 0) glyph = pages().place(drawn);
  return glyph;
}
