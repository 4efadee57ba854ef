#include "engine/files.h"

#include <SDL_filesystem.h>
#include <SDL_stdinc.h>
#include <fcntl.h>
#include <fmt/format.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <memory>
#include <system_error>

namespace fs = std::filesystem;

namespace files {

namespace {

fs::path dataFolder, contentFolder = fs::path(SOURCE_DIR) / "content";

[[noreturn]] void fail(std::string_view what, const fs::path& path, int error) {
  throw Error(fmt::format("can't {} {}: {}", what, path.string(), std::generic_category().message(error)));
}

fs::path userFolder() {
  const std::unique_ptr<char, void (*)(void*)> path(SDL_GetPrefPath(nullptr, "three-kingdoms-client"), SDL_free);
  if (!path) throw Error("no folder for the client's data: name one with --data DIR");
  return path.get();
}

fs::path inside(const fs::path& folder, std::string_view name) {
  fs::path path = (folder / name).lexically_normal();
  if (!path.has_filename()) path = path.parent_path();  // "sounds/" is the folder "sounds"
  if (*path.lexically_relative(folder).begin() == "..") throw Error(fmt::format("{} leads out of {}", name, folder.string()));
  return path;
}

struct File {
  const fs::path& path;
  int handle;

  File(const fs::path& path, int flags, mode_t mode = 0644) : path(path), handle(::open(path.c_str(), flags | O_CLOEXEC, mode)) {}
  ~File() {
    if (handle >= 0) ::close(handle);
  }

  void write(std::string_view content) const {
    if (handle < 0) fail("write", path, errno);
    while (!content.empty()) {
      const auto written = ::write(handle, content.data(), content.size());
      if (written >= 0) content.remove_prefix(std::size_t(written));
      else if (errno != EINTR) fail("write", path, errno);
    }
  }

  std::string read() const {
    std::string content;
    for (std::size_t size = 0;;) {
      content.resize(size + std::max<std::size_t>(size, 65536));
      const auto got = ::read(handle, content.data() + size, content.size() - size);
      if (got < 0 && errno != EINTR) fail("read", path, errno);
      if (got > 0) size += std::size_t(got);
      content.resize(size);
      if (got == 0) return content;
    }
  }
};

void makeFolder(const fs::path& path) {
  std::error_code error;
  fs::create_directories(path, error);
  if (error) fail("make the folder", path, error.value());
}

}  // namespace

void useFolder(const fs::path& folder) {
  makeFolder(folder);
  dataFolder = fs::canonical(folder);
}

const fs::path& folder() {
  if (dataFolder.empty()) useFolder(userFolder());
  return dataFolder;
}

fs::path at(std::string_view name) { return inside(folder(), name); }

bool exists(std::string_view name) {
  std::error_code unreadable;
  return fs::exists(at(name), unreadable);
}

void createFolder(std::string_view name) { makeFolder(at(name)); }

void remove(std::string_view name) {
  const auto path = at(name);
  if (path == folder()) throw Error("the data folder itself is never deleted");
  std::error_code error;
  fs::remove_all(path, error);
  if (error) fail("delete", path, error.value());
}

std::optional<std::string> read(std::string_view name) {
  const auto path = at(name);
  const File file(path, O_RDONLY);
  if (file.handle >= 0) return file.read();
  if (errno == ENOENT || errno == ENOTDIR) return {};
  fail("read", path, errno);
}

void write(std::string_view name, std::string_view content, Readers readers) {
  const auto path = at(name);
  const auto fresh = fs::path(path) += ".new";
  makeFolder(path.parent_path());
  ::unlink(fresh.c_str());  // left by a run that was cut off
  try {
    const File file(fresh, O_WRONLY | O_CREAT | O_EXCL, readers == Readers::OwnerOnly ? 0600 : 0644);
    file.write(content);
    if (::fsync(file.handle) != 0) fail("write", fresh, errno);
    if (::rename(fresh.c_str(), path.c_str()) != 0) fail("write", path, errno);
  } catch (const Error&) {
    ::unlink(fresh.c_str());
    throw;
  }
}

void append(std::string_view name, std::string_view content) {
  const auto path = at(name);
  makeFolder(path.parent_path());
  File(path, O_WRONLY | O_CREAT | O_APPEND).write(content);
}

void useContent(const fs::path& folder) { contentFolder = fs::absolute(folder).lexically_normal(); }
fs::path content(std::string_view name) { return inside(contentFolder, name); }

}  // namespace files
