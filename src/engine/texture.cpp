/*
 * Decodes images with SDL_image into RGBA pixels, and frees pixels that can be read from a file
 * again. A texture made from a file owns a File, which decodes on worker threads, and is listed in
 * `readables`, where freeUnseenPixels() finds it. Freed pixels come back through read(), which
 * pixels() and ready() call. Ages are measured with now_, which changes only in
 * beginTextureFrame(), so that call has to come before the frame's drawing.
 */
#include "engine/texture.h"

#include <SDL_image.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <cstring>
#include <fstream>
#include <future>
#include <optional>
#include <sstream>

#include "engine/engine.h"
#include "engine/frame_budget.h"
#include "engine/log.h"
#include "engine/memory_screen.h"
#include "engine/owned.h"
#include "engine/workers.h"

namespace {

using Surface = Owned<SDL_Surface, SDL_FreeSurface>;

// An SVG is decoded twice if the density isn't 1: first to learn its own size, then at the scaled
// size. For a width of 25 and a density of 1.5, larger() rounds 37.5 to 38. The reader doesn't
// copy `bytes`, so they must outlive it.
Surface decoded(const std::string& bytes, float density) {
  const Owned<SDL_RWops, SDL_RWclose> reader(SDL_RWFromConstMem(bytes.data(), int(bytes.size())));
  Surface plain(reader ? IMG_Load_RW(reader.get(), 0) : nullptr);
  if (!plain || density == 1 || !bytes.contains("<svg")) return plain;
  // The first decoding has moved the read position, so the second one must start from the
  // beginning again.
  SDL_RWseek(reader.get(), 0, RW_SEEK_SET);
  const auto larger = [density](int size) { return int(std::lround(float(size) * density)); };
  return Surface(IMG_LoadSizedSVG_RW(reader.get(), larger(plain->w), larger(plain->h)));
}

struct Image {
  glm::ivec2 size{0};
  std::vector<Color> pixels;
};

// Decodes an image. If that fails, returns an empty image and logs the error once.
Image imageIn(const std::string& bytes, const std::string& name, float density) {
  Surface surface = decoded(bytes, density);
  if (surface && surface->format->format != SDL_PIXELFORMAT_RGBA32)
    surface.reset(SDL_ConvertSurfaceFormat(surface.get(), SDL_PIXELFORMAT_RGBA32, 0));
  // Covers both a failed decoding and a failed conversion, because either leaves `surface` null.
  if (!surface) {
    logs::once(logs::Kind::Error, fmt::format("can't read the image {}: {}", name, SDL_GetError()));
    return {};
  }
  Image image{{surface->w, surface->h}, {}};
  image.pixels.reserve(std::size_t(surface->w) * std::size_t(surface->h));
  // Copies row by row, because `pitch`, the bytes from one row to the next, may include padding
  // after the last pixel.
  for (int y = 0; y < surface->h; ++y) {
    const auto* const row = reinterpret_cast<const Color*>(static_cast<const char*>(surface->pixels) + y * surface->pitch);
    image.pixels.insert(image.pixels.end(), row, row + surface->w);
  }
  return image;
}

// An empty file passes both stream checks, and its error is then logged by imageIn().
Image readImage(const std::string& file, float density) {
  std::ifstream stream(file, std::ios::binary);
  std::ostringstream bytes;
  if (stream) bytes << stream.rdbuf();
  if (stream) return imageIn(bytes.str(), file, density);
  logs::once(logs::Kind::Error, fmt::format("can't read the image {}", file));
  return {};
}

// Reads the size from the first bytes of a PNG.
std::optional<glm::ivec2> sizeOfPng(const std::string& file) {
  std::string head(24, 0);
  if (!std::ifstream(file, std::ios::binary).read(head.data(), 24) || !head.starts_with("\x89PNG")) return std::nullopt;
  // PNG stores numbers with the highest byte first: the bytes 0, 0, 2, 128 give 2 * 256 + 128 =
  // 640. The cast keeps bytes above 127 from becoming negative and setting all higher bits.
  const auto number = [&](std::size_t at) {
    int value = 0;
    for (const char byte : head.substr(at, 4)) value = value << 8 | std::uint8_t(byte);
    return value;
  };
  const glm::ivec2 size(number(16), number(20));
  constexpr int largest = 1 << 14;
  return std::min(size.x, size.y) > 0 && std::max(size.x, size.y) <= largest ? std::optional(size) : std::nullopt;
}

// Weak pointers, so that this list doesn't keep textures alive. freeUnseenPixels() removes the
// entries of destroyed textures.
std::vector<std::weak_ptr<const Texture>> readables;

}  // namespace

struct Texture::File {
  std::string name;
  float density;
  double lastNeeded;  // time of the last call of read() or ready(), in seconds
  std::future<Image> reading;

  void begin() {
    // A valid future means that a read is under way or that its result wasn't fetched yet, so
    // repeated calls start no second read.
    if (reading.valid()) return;
    IMG_Init(IMG_INIT_PNG | IMG_INIT_JPG);  // initialises SDL_image before several threads use it
    static Workers readers(4);              // more threads would need much memory and slow down the frames
    // Captures copies instead of `this`, because the texture may be destroyed while a worker still
    // reads.
    reading = readers.begin([name = name, density = density] { return readImage(name, density); });
  }
  bool isDone() const { return reading.valid() && reading.wait_for(std::chrono::seconds(0)) == std::future_status::ready; }
};

Texture::Texture(glm::ivec2 size, Color fill)
    : Texture(size, std::vector<Color>(std::size_t(size.x) * std::size_t(size.y), fill)) {}

Texture::Texture(glm::ivec2 size, std::vector<Color> pixels) : size_(size), pixels_(std::move(pixels)) {}

Texture::~Texture() = default;

std::shared_ptr<Texture> Texture::readable(glm::ivec2 size, std::vector<Color> pixels, const std::string& file, float density) {
  auto texture = std::make_shared<Texture>(size, std::move(pixels));
  texture->file_ = std::make_unique<File>(file, density, now_);
  readables.push_back(texture);
  return texture;
}

std::shared_ptr<Texture> Texture::load(const std::string& file, float density) {
  auto [size, pixels] = readImage(file, density);
  return pixels.empty() ? nullptr : readable(size, std::move(pixels), file, density);
}

// The size comes from the file's header, so size() is right before the pixels exist. If decoding
// fails later, the texture becomes transparent, whereas load() returns null.
std::shared_ptr<Texture> Texture::loadInBackground(const std::string& file) {
  const auto size = sizeOfPng(file);
  if (!size) return load(file);
  auto texture = readable(*size, {}, file, 1);
  texture->file_->begin();
  return texture;
}

std::shared_ptr<Texture> Texture::decode(const std::string& bytes, const std::string& name, float density) {
  auto [size, pixels] = imageIn(bytes, name, density);
  return pixels.empty() ? nullptr : std::make_shared<Texture>(size, std::move(pixels));
}

void Texture::read() const {
  if (!file_) return;
  file_->lastNeeded = now_;
  file_->begin();
  // Blocks until the worker is done. get() also makes the future invalid, so that begin() can
  // start a new read after the pixels were freed.
  auto image = file_->reading.get();
  pixels_ = std::move(image.pixels);
  // makes the texture transparent if the file can't be read or the image now has another size
  if (image.size != size_) pixels_.assign(std::size_t(size_.x) * std::size_t(size_.y), Color::clear);
}

bool Texture::ready() const {
  if (!file_) return true;
  file_->lastNeeded = now_;
  if (!pixels_.empty()) return true;
  file_->begin();
  if (!isReadyInFrame(file_->reading)) return false;
  // Doesn't block, because the future already has its result.
  read();
  return true;
}

void Texture::beginTextureFrame(double now, double budget) {
  now_ = now;
  frameBudgetLeft = std::chrono::duration<double>(budget);
  isFrameIncomplete = false;
}

void Texture::freeUnseenPixels(double late) {
  // with a GPU, pixels are freed earlier, because the GPU has its own copy
  const double soon = MemoryScreen::current() ? late : 2;
  std::erase_if(readables, [late, soon](const auto& each) {
    const auto texture = each.lock();
    if (!texture || !texture->file_) return true;
    // With a GPU and `late` = 15, a texture that is still shown but was last read 3 seconds ago
    // loses its pixels and keeps copy_. Once it has been neither read nor shown for more than 15
    // seconds, copy_ goes too.
    File& file = *texture->file_;
    const double unread = now_ - file.lastNeeded, unseen = now_ - texture->shown_;
    const bool unused = std::min(unread, unseen) > late;
    if (unused) texture->copy_.reset();
    // A finished result that nobody fetched holds a whole image, so it is dropped as well. An
    // unfinished read is left to a later call.
    if (unused && file.isDone()) file.reading = {};
    // Swapping with an empty vector gives the memory back; clear() would keep it reserved.
    if (unused || (texture->copy_ && unread > soon)) std::vector<Color>().swap(texture->pixels_);
    return false;
  });
}

bool Texture::savePng(const std::string& file) const {
  auto* colors = const_cast<Color*>(pixels().data());  // safe, because SDL only reads the pixels here
  // The surface points to the texture's own pixels instead of copying them. Rows have no padding,
  // hence 4 bytes times the width.
  const Surface surface(SDL_CreateRGBSurfaceWithFormatFrom(colors, size_.x, size_.y, 32, size_.x * 4, SDL_PIXELFORMAT_RGBA32));
  if (surface && IMG_SavePNG(surface.get(), file.c_str()) == 0) return true;
  logs::error("can't write {}: {}", file, SDL_GetError());
  return false;
}

std::vector<Color>& Texture::edit(glm::ivec2 min, glm::ivec2 max) {
  // Must come before file_.reset(), because freed pixels can only be read again while the File
  // exists.
  pixels();
  file_.reset();  // the pixels will differ from the file, so they mustn't be read from it again
  if (copy_) changed_.push_back({min, max});
  return pixels_;
}
