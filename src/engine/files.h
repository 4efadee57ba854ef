#pragma once
// The data folder is the only place that the client writes to. Names are relative to it, or absolute and inside it; one
// that leads out of it throws, wherever it came from. What goes wrong throws too, in words that a player can act on.
#include <filesystem>
#include <functional>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>

namespace files {

struct Error : std::runtime_error {
  using std::runtime_error::runtime_error;
};

void useFolder(const std::filesystem::path& folder);  // --data DIR; without it the user's own place for application data
const std::filesystem::path& folder();
std::filesystem::path at(std::string_view name);

// What each of the games that run at once keeps for itself: "name" for the first, "name.2" for the next one.
std::string ofThisRun(std::string_view name);

bool exists(std::string_view name);
void createFolder(std::string_view name);  // and those above it
void remove(std::string_view name);        // a folder with all that is in it; a missing one is no error

enum class Readers { Everyone, OwnerOnly };

std::optional<std::string> read(std::string_view name);  // none where there is no such file
// Renames a damaged file to NAME.broken, in place of an older one, so that a new file can be written. Logs the problem.
void setAside(const std::filesystem::path& path, std::string_view problem);
// Returns what a file holds that the program can start without. If it can't be read, it is set aside.
std::optional<std::string> readOrSetAside(const std::filesystem::path& path);
// The old content stays until the new one is on the disk as a whole. Missing folders are made.
void write(std::string_view name, std::string_view content, Readers readers = Readers::Everyone);
void append(std::string_view name, std::string_view content);

// The same for a file that comes in pieces, on any thread. Without finish() nothing has changed.
class Draft {
public:
  explicit Draft(std::filesystem::path path, Readers readers = Readers::Everyone);  // as at() gives it
  ~Draft();
  Draft(const Draft&) = delete;
  Draft& operator=(const Draft&) = delete;

  void write(std::string_view content);
  void finish();

private:
  std::filesystem::path path_, fresh_;
  int file_;
};

// What the game ships: read only.
void useContent(const std::filesystem::path& folder);
std::filesystem::path content(std::string_view name);
std::optional<std::string> readContent(std::string_view name);  // none where there is no such file

// The same for what updates may replace: `find` gives the copy that an update brought, and none where there is no sound one.
// Keys, addresses and other settings are no such files: they come from content() alone.
using Updates = std::function<std::optional<std::filesystem::path>(const std::string& name)>;
void useUpdates(Updates find);
std::filesystem::path newest(std::string_view name);
std::optional<std::string> readNewest(std::string_view name);

}  // namespace files
