#include "engine/texture.h"

#include <SDL_image.h>

#include <cmath>
#include <cstring>
#include <fstream>
#include <future>
#include <glm/common.hpp>
#include <sstream>

#include "engine/log.h"

namespace {

struct FreeSurface {
  void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, FreeSurface>;

struct CloseReader {
  void operator()(SDL_RWops* reader) const { SDL_RWclose(reader); }
};

Surface decoded(const std::string& bytes, float density) {
  const std::unique_ptr<SDL_RWops, CloseReader> reader(SDL_RWFromConstMem(bytes.data(), int(bytes.size())));
  Surface plain(reader ? IMG_Load_RW(reader.get(), 0) : nullptr);
  const bool svg = bytes.substr(0, 512).find("<svg") != bytes.npos;
  if (!plain || !svg || density == 1) return plain;
  SDL_RWseek(reader.get(), 0, RW_SEEK_SET);
  const auto larger = [density](int size) { return int(std::lround(float(size) * density)); };
  return Surface(IMG_LoadSizedSVG_RW(reader.get(), larger(plain->w), larger(plain->h)));
}

}  // namespace

Texture::Texture(glm::ivec2 size, Color fill)
    : Texture(size, std::vector<Color>(std::size_t(size.x) * std::size_t(size.y), fill)) {}

Texture::Texture(glm::ivec2 size, std::vector<Color> pixels) : size_(size), pixels_(std::move(pixels)), changedMax_(size) {}

std::shared_ptr<Texture> Texture::load(const std::string& file, float density) {
  std::ifstream stream(file, std::ios::binary);
  std::ostringstream bytes;
  if (stream) bytes << stream.rdbuf();
  if (!stream) {
    logs::once(logs::Kind::Error, fmt::format("can't read the image {}", file));
    return nullptr;
  }
  return decode(bytes.str(), file, density);
}

struct Texture::Decoding {
  std::future<void> done;
};

void Texture::finishDecoding() const { decoding_->done.wait(); }

std::shared_ptr<Texture> Texture::loadAhead(const std::string& file) {
  char beginning[4]{};
  if (!std::ifstream(file, std::ios::binary).read(beginning, 4) || std::string_view(beginning, 4) != "\x89PNG") return load(file);
  IMG_Init(IMG_INIT_PNG | IMG_INIT_JPG);  // once, before the threads need it
  const auto texture = std::make_shared<Texture>(glm::ivec2(1));
  const auto decode = [file, to = texture.get()] {
    const auto loaded = load(file);
    if (!loaded) return;
    to->size_ = to->changedMax_ = loaded->size_;
    to->pixels_ = std::move(loaded->pixels_);
  };
  texture->decoding_ = std::make_shared<Decoding>(std::async(std::launch::async, decode));
  return texture;
}

std::shared_ptr<Texture> Texture::decode(const std::string& bytes, const std::string& name, float density) {
  const Surface loaded = decoded(bytes, density);
  const Surface surface(loaded ? SDL_ConvertSurfaceFormat(loaded.get(), SDL_PIXELFORMAT_RGBA32, 0) : nullptr);
  if (!surface) {
    logs::once(logs::Kind::Error, fmt::format("can't read the image {}: {}", name, SDL_GetError()));
    return nullptr;
  }
  std::vector<Color> pixels(std::size_t(surface->w) * std::size_t(surface->h));
  for (int y = 0; y < surface->h; ++y)
    std::memcpy(&pixels[std::size_t(y) * std::size_t(surface->w)], static_cast<char*>(surface->pixels) + y * surface->pitch,
                std::size_t(surface->w) * sizeof(Color));
  return std::make_shared<Texture>(glm::ivec2(surface->w, surface->h), std::move(pixels));
}

bool Texture::savePng(const std::string& file) const {
  auto* colors = const_cast<Color*>(pixels().data());  // only read
  const Surface surface(SDL_CreateRGBSurfaceWithFormatFrom(colors, size_.x, size_.y, 32, size_.x * 4, SDL_PIXELFORMAT_RGBA32));
  if (surface && IMG_SavePNG(surface.get(), file.c_str()) == 0) return true;
  logs::error("can't write {}: {}", file, SDL_GetError());
  return false;
}

std::vector<Color>& Texture::edit(glm::ivec2 min, glm::ivec2 max) {
  wait();
  const bool clean = changedMin_ == changedMax_;
  changedMin_ = clean ? min : glm::min(changedMin_, min);
  changedMax_ = clean ? max : glm::max(changedMax_, max);
  return pixels_;
}
