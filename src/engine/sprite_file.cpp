#include "engine/sprite_file.h"

#include <fmt/format.h>
#include <zlib.h>

#include <algorithm>
#include <cctype>
#include <cstdlib>
#include <fstream>
#include <iterator>
#include <pugixml.hpp>
#include <set>
#include <stdexcept>

#include "engine/format.h"
#include "engine/log.h"

namespace {

constexpr float svgDensity = 2;  // default number of pixels per SVG unit; sharp enough for most phones

[[noreturn]] void complain(const std::filesystem::path& file, std::string_view problem) {
  throw std::runtime_error(fmt::format("{}: {}", file.string(), problem));
}

bool isUsable(float density) { return density >= 0.1f && density <= 10; }

// Reads two attributes of an SVG file. data-border is the width of the edges that aren't stretched, in SVG units: "12", or "12 0"
// for the left and right edges only. data-density is the number of pixels per SVG unit. It is low in large images, so that they
// load faster.
void readAttributes(const std::filesystem::path& svg, Sprite& sprite) {
  pugi::xml_document document;
  document.load_file(svg.c_str());
  const auto root = document.document_element();
  sprite.density = root.attribute("data-density").as_float(svgDensity);
  if (!isUsable(sprite.density)) complain(svg, "data-density must be a number from 0.1 to 10, such as 2");
  const char* text = root.attribute("data-border").value();
  char* rest = nullptr;
  const float across = std::strtof(text, &rest) * sprite.density;
  const float along = *rest ? std::strtof(rest, nullptr) * sprite.density : across;
  sprite.border = {across, along, across, along};

  for (const char* element : {"text", "image", "use", "pattern", "mask", "clipPath", "filter"})
    if (!document.select_nodes(fmt::format("//{}", element).c_str()).empty())
      logs::warning("{}: the game ignores <{}>. If the sprite looks wrong, export it as PNG", svg.string(), element);
}

// Returns 2 for "@2x", 1 for an empty text, and 0 if the text is invalid.
float densityOf(std::string_view text) {
  if (text.empty()) return 1;
  const bool isValid = text.size() > 2 && text.starts_with('@') && text.ends_with('x');
  const float density = isValid ? parseFloat(text.substr(1, text.size() - 2)).value_or(0) : 0;
  return isUsable(density) ? density : 0;
}

// True if a PNG's colour profile (ICC) or gamma says that its colours aren't sRGB.
bool hasOtherColors(const std::filesystem::path& png) {
  std::ifstream file(png, std::ios::binary);
  std::string header(std::istreambuf_iterator(file), {});
  header.resize(std::min(header.find("IDAT"), header.size()));
  const auto gamma = header.find("gAMA"), icc = header.find("iCCP");
  if (icc == header.npos)
    return gamma != header.npos && header.substr(gamma + 4, 3) != std::string_view("\0\0\xb1", 3);  // 1 / 2.2
  const auto packed = header.substr(std::min(header.find('\0', icc) + 2, header.size()));           // without the profile's name
  std::string profile(1 << 20, 0);
  uLongf size = profile.size();
  uncompress(reinterpret_cast<Bytef*>(profile.data()), &size, reinterpret_cast<const Bytef*>(packed.data()), packed.size());
  std::erase(profile, '\0');  // its texts can be UTF-16
  return !profile.contains("sRGB") || profile.contains("Linear");
}

// Gives transparent pixels the colour of their visible neighbours. Image editors save them as black, and a scaled image mixes the
// colours of neighbours, so it would have dark edges.
void colorTransparentPixels(Texture& texture) {
  const glm::ivec2 size = texture.size();
  auto& pixels = texture.edit();
  const auto at = [&](int x, int y) -> Color& { return pixels[std::size_t(y) * std::size_t(size.x) + std::size_t(x)]; };
  for (int y = 0; y < size.y; ++y)
    for (int x = 0; x < size.x; ++x) {
      if (at(x, y).a != 0) continue;
      int red = 0, green = 0, blue = 0, count = 0;
      for (int v = std::max(y - 1, 0); v <= std::min(y + 1, size.y - 1); ++v)
        for (int u = std::max(x - 1, 0); u <= std::min(x + 1, size.x - 1); ++u)
          if (const Color next = at(u, v); next.a != 0) red += next.r, green += next.g, blue += next.b, ++count;
      if (count > 0) at(x, y) = {std::uint8_t(red / count), std::uint8_t(green / count), std::uint8_t(blue / count), 0};
    }
}

// Reads the border from the outermost pixels of a nine-patch, and returns the image without them. The last row and column may
// have marks, too, for the text inside the image, but the game doesn't use them.
std::shared_ptr<Texture> cutOut(const std::filesystem::path& file, const Texture& marked, Sprite::Border& border) {
  const glm::ivec2 size = marked.size() - 2;
  if (std::min(size.x, size.y) < 1) complain(file, "a nine-patch has at least 3 x 3 pixels");

  const auto check = [&](int x, int y) {
    constexpr Color red{255, 0, 0, 255};  // marks of some programs for shadows
    const Color color = marked.at({x, y});
    if (color.a != 0 && color != Color::black && color != Color::white && color != red)
      complain(file,
               fmt::format("the outermost pixels of a nine-patch may only be black or transparent, but the pixel {}, {} has "
                           "the colour {}. Add an empty pixel on each side, and mark the part that is stretched in black. "
                           "If you scale the image, draw the marks afterwards",
                           x, y, color.hex()));
  };
  for (int x = 0; x < marked.size().x; ++x) check(x, 0), check(x, size.y + 1);
  for (int y = 0; y < marked.size().y; ++y) check(0, y), check(size.x + 1, y);

  // Returns the widths of the edges before and after the marked part.
  const auto edges = [&](const char* place, int length, glm::ivec2 step) {
    const auto isMarked = [&](int i) { return marked.at(step * (i + 1)) == Color::black; };
    int first = 0, end = length;
    while (first < length && !isMarked(first)) ++first;
    while (end > first && !isMarked(end - 1)) --end;
    if (first == end) complain(file, fmt::format("the {} has no black pixels. Mark the part that is stretched", place));
    for (int i = first; i < end; ++i)
      if (!isMarked(i)) complain(file, fmt::format("the {} marks several parts, but the game can stretch only one", place));
    return glm::vec2(first, length - end);
  };
  const auto across = edges("first row", size.x, {1, 0}), along = edges("first column", size.y, {0, 1});
  border = {.left = across.x, .bottom = along.y, .right = across.y, .top = along.x};

  std::vector<Color> pixels;
  pixels.reserve(std::size_t(size.x) * std::size_t(size.y));
  for (int y = 1; y <= size.y; ++y) {
    const auto row = marked.pixels().begin() + std::ptrdiff_t(y) * marked.size().x + 1;
    pixels.insert(pixels.end(), row, row + size.x);
  }
  return std::make_shared<Texture>(size, std::move(pixels));
}

}  // namespace

bool isSpriteFile(const std::filesystem::path& file) {
  // Also contains types that the game can't read, so that it can say so.
  static const std::set<std::string> types{".svg",  ".png", ".jpg", ".jpeg", ".jpe", ".jfif", ".jif", ".gif", ".tif", ".tiff",
                                           ".webp", ".bmp", ".dib", ".tga",  ".ico", ".cur",  ".pcx", ".lbm", ".pnm", ".pbm",
                                           ".pgm",  ".ppm", ".xpm", ".xv",   ".qoi", ".avif", ".jxl", ".heic"};
  return types.contains(fileTypeOf(file)) && !spriteNameOf(file).empty();
}

std::string fileTypeOf(const std::filesystem::path& file) {
  auto type = file.extension().string();
  std::ranges::transform(type, type.begin(), [](unsigned char letter) { return char(std::tolower(letter)); });
  return type;
}

std::string spriteNameOf(const std::filesystem::path& file) {
  const auto name = file.filename().string();
  return name.substr(0, name.find_first_of("@."));
}

std::map<std::string, std::string> readOtherNames(const std::filesystem::path& list) {
  std::map<std::string, std::string> names;
  std::ifstream file(list);
  for (std::string line; std::getline(file, line);) {
    if (line.ends_with('\r')) line.pop_back();
    if (line.empty() || line.contains('#')) continue;
    const auto equals = std::min(line.find('='), line.size() - 1);
    names.emplace(line.substr(0, equals), line.substr(equals + 1));
  }
  return names;
}

SpriteRef readSprite(const std::filesystem::path& file, std::string_view name) {
  Sprite sprite{.name = std::string(name)};
  auto ending = file.stem().string().substr(spriteNameOf(file).size());  // such as "@2x.9"
  const bool isSvg = file.extension() == ".svg" || file.extension() == ".SVG", isNinePatch = ending.ends_with(".9");
  if (isNinePatch) ending.resize(ending.size() - 2);
  sprite.density = densityOf(ending);
  if (sprite.density == 0 || sprite.name.contains(',') || (isSvg && file.stem() != spriteNameOf(file)))
    complain(file,
             "the file's name is invalid. Valid names are NAME.svg, NAME.png, NAME@2x.png for 2 pixels per point (0.1 to 10), "
             "and NAME.9.png or NAME@2x.9.png for a nine-patch. NAME can't contain dots, commas or @");
  if (isSvg) readAttributes(file, sprite);
  auto texture = Texture::load(file, isSvg ? sprite.density : 1);
  if (!texture) complain(file, "the image can't be read. Export it as PNG or SVG");
  if (isNinePatch) texture = cutOut(file, *texture, sprite.border);
  if (!isSvg && hasOtherColors(file))
    logs::warning("{}: the game ignores the image's colour profile and gamma. If it looks pale or dark, convert it to sRGB",
                  file.string());
  if (!isSvg) colorTransparentPixels(*texture);
  sprite.size = texture->size();
  sprite.texture = std::move(texture);
  return std::make_shared<Sprite>(std::move(sprite));
}
