/*
 * Turns names into checked paths under a data folder or a content folder, then reads and writes
 * there with POSIX calls. Names pass through inside(), which throws if the path leaves its folder.
 * Both folders and the update lookup are state shared by the whole namespace; the data folder is
 * chosen at the first use unless useFolder() ran before. Whole-file writes go through a Draft,
 * which fills a temporary file and renames it over the target. System errors become Error through
 * fail(), while a missing file is an empty optional.
 */
#include "engine/files.h"

#include <SDL_filesystem.h>
#include <SDL_stdinc.h>
#include <fcntl.h>
#include <fmt/format.h>
#include <sys/file.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <cerrno>
#include <system_error>
#include <utility>

#include "engine/log.h"
#include "engine/owned.h"

namespace fs = std::filesystem;

namespace files {

namespace {

fs::path dataFolder, contentFolder = PACKAGE_DIR;
Updates updates;

[[noreturn]] void fail(std::string_view what, const fs::path& path, int error) {
  throw Error(fmt::format("can't {} {}: {}", what, path.string(), std::generic_category().message(error)));
}

fs::path userFolder() {
  const Owned<char, SDL_free> path(SDL_GetPrefPath(nullptr, "three-kingdoms-client"));
  if (!path) throw Error("no folder for the client's data: name one with --data DIR");
  return path.get();
}

// Compares paths as text, so `folder` must already be normalized. With the folder /d, the name
// "a/../../x" becomes /x, which is "../x" relative to /d, and throws. The folder itself passes as
// ".".
fs::path inside(const fs::path& folder, std::string_view name) {
  fs::path path = (folder / name).lexically_normal();
  if (!path.has_filename()) path = path.parent_path();  // "sounds/" becomes "sounds"
  if (*path.lexically_relative(folder).begin() == "..") throw Error(fmt::format("{} is outside of {}", name, folder.string()));
  return path;
}

// O_CLOEXEC keeps child programs from inheriting the descriptor.
int open(const fs::path& path, int flags, mode_t mode = 0644) {
  const int file = ::open(path.c_str(), flags | O_CLOEXEC, mode);
  if (file < 0) fail("write", path, errno);
  return file;
}

// One call may write only a part, so the loop drops what was written and continues. EINTR means
// that a signal came first, and the call is repeated.
void writeAll(int file, const fs::path& path, std::string_view content) {
  while (!content.empty()) {
    const auto written = ::write(file, content.data(), content.size());
    if (written >= 0) content.remove_prefix(std::size_t(written));
    else if (errno != EINTR) fail("write", path, errno);
  }
}

// Reads until read() returns 0, without asking for the file's size. The buffer has room for 65536
// bytes at first, then doubles once it is full: 131072, 262144. After EINTR, `size` is unchanged
// and the loop tries again.
std::string readAll(int file, const fs::path& path) {
  std::string content;
  for (std::size_t size = 0;;) {
    content.resize(size + std::max<std::size_t>(size, 65536));
    const auto got = ::read(file, content.data() + size, content.size() - size);
    if (got < 0 && errno != EINTR) fail("read", path, errno);
    if (got > 0) size += std::size_t(got);
    content.resize(size);
    if (got == 0) return content;
  }
}

struct Closer {
  int file;
  ~Closer() { ::close(file); }
};

void makeFolder(const fs::path& path) {
  std::error_code error;
  fs::create_directories(path, error);
  if (error) fail("create the folder", path, error.value());
}

std::optional<std::string> readFile(const fs::path& path) {
  const int file = ::open(path.c_str(), O_RDONLY | O_CLOEXEC);
  // ENOTDIR means that a parent in the path is a file, so the file can't exist either. An existing
  // empty file gives an empty string instead.
  if (file < 0 && (errno == ENOENT || errno == ENOTDIR)) return {};
  if (file < 0) fail("read", path, errno);
  const Closer closer{file};
  return readAll(file, path);
}

}  // namespace

void useFolder(const fs::path& folder) {
  makeFolder(folder);
  // canonical() needs an existing folder, so makeFolder() comes first.
  dataFolder = fs::canonical(folder);
}

const fs::path& folder() {
  if (dataFolder.empty()) useFolder(userFolder());
  return dataFolder;
}

fs::path at(std::string_view name) { return inside(folder(), name); }

std::string nameForThisRun(std::string_view name) {
  struct Place {
    fs::path folder;
    int number = 0, lock = -1;  // `lock` is the descriptor of a file that stays locked while the game runs
  };
  static Place place;
  // Choosing another data folder gives up the old lock and counts from 1 again.
  if (place.folder != folder()) {
    if (place.lock >= 0) ::close(place.lock);
    place = {.folder = folder()};
    do {
      if (place.lock >= 0) ::close(place.lock);
      const auto path = at(fmt::format("run.{}", ++place.number));
      // Only the side effect matters here: something unreadable at this path, such as a folder, is
      // renamed so that the lock file can be created.
      readOrSetAside(path);
      // The system drops the lock when the process ends, even after a crash, so the number becomes
      // free again. If another instance holds run.1, flock() reports EWOULDBLOCK and the loop
      // tries run.2.
      place.lock = ::open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);  // if this fails, the game runs without a lock
    } while (::flock(place.lock, LOCK_EX | LOCK_NB) != 0 && errno == EWOULDBLOCK);
  }
  return place.number == 1 ? std::string(name) : fmt::format("{}.{}", name, place.number);
}

bool exists(std::string_view name) {
  std::error_code unreadable;
  return fs::exists(at(name), unreadable);
}

void createFolder(std::string_view name) { makeFolder(at(name)); }

void remove(std::string_view name) {
  const auto path = at(name);
  // inside() accepts names such as "." that lead to the folder itself, so this check is needed
  // before remove_all().
  if (path == folder()) throw Error("can't delete the data folder itself");
  std::error_code error;
  fs::remove_all(path, error);
  if (error) fail("delete", path, error.value());
}

std::optional<std::string> read(std::string_view name) { return readFile(at(name)); }

void setAside(const fs::path& path, std::string_view problem) {
  const auto broken = path.string() + ".broken";
  std::error_code error;
  // Removed first, because rename() can't replace a folder that has content.
  fs::remove_all(broken, error);
  fs::rename(path, broken, error);
  if (error) logs::error("{}. It can't be renamed either: {}", problem, error.message());
  else logs::error("{}. It was renamed to {}, and the game starts without it", problem, broken);
}

std::optional<std::string> readOrSetAside(const fs::path& path) {
  try {
    return readFile(path);
  } catch (const Error& error) {
    setAside(path, error.what());
    return {};
  }
}

void write(std::string_view name, std::string_view content, Readers readers) {
  Draft draft(at(name), readers);
  draft.write(content);
  draft.finish();
}

void append(std::string_view name, std::string_view content) {
  const auto path = at(name);
  makeFolder(path.parent_path());
  // O_APPEND puts each write at the current end of the file. There is no draft here, so a crash
  // can leave a part of `content`.
  const Closer file{open(path, O_WRONLY | O_CREAT | O_APPEND)};
  writeAll(file.file, path, content);
}

Draft::Draft(fs::path path, Readers readers) : path_(std::move(path)), fresh_(path_) {
  static std::atomic<int> last = 0;  // makes the names of temporary files unique, because a file can have several drafts
  // The temporary file is in the target's folder, because rename() can't move a file to another
  // file system.
  fresh_ += fmt::format(".new{}", ++last);
  makeFolder(path_.parent_path());
  ::unlink(fresh_.c_str());  // a run that was interrupted may have left this file
  file_ = open(fresh_, O_WRONLY | O_CREAT | O_EXCL, readers == Readers::OwnerOnly ? 0600 : 0644);
}

Draft::~Draft() {
  if (file_ < 0) return;
  ::close(file_);
  ::unlink(fresh_.c_str());
}

void Draft::write(std::string_view content) { writeAll(file_, fresh_, content); }

void Draft::finish() {
  // The content must be on the disk before the rename, or a power failure could leave the new name
  // with incomplete content. If either step throws, `file_` stays open and the destructor deletes
  // the temporary file.
  if (::fsync(file_) != 0) fail("write", fresh_, errno);
  if (::rename(fresh_.c_str(), path_.c_str()) != 0) fail("write", path_, errno);
  ::close(std::exchange(file_, -1));
}

// Made absolute and normalized because inside() compares text, and so that a later change of the
// working directory has no effect.
void useContent(const fs::path& folder) { contentFolder = fs::absolute(folder).lexically_normal(); }
fs::path content(std::string_view name) { return inside(contentFolder, name); }
std::optional<std::string> readContent(std::string_view name) { return readFile(content(name)); }

void useUpdates(Updates find) { updates = std::move(find); }
fs::path newest(std::string_view name) {
  const auto update = updates ? updates(std::string(name)) : std::nullopt;
  return update ? *update : content(name);
}
std::optional<std::string> readNewest(std::string_view name) { return readFile(newest(name)); }

}  // namespace files
