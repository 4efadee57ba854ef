#pragma once
// Reads and writes files in the client's data folder. Names are relative to this folder, or absolute paths inside it. Functions
// that take a name throw files::Error if the name leads out of the folder, or if the operation fails.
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

void useFolder(const std::filesystem::path& folder);  // set by --data DIR; the default is the user's folder for application data
const std::filesystem::path& folder();
std::filesystem::path at(std::string_view name);

// Returns a file name that no other running instance of the game uses: "name" for the first instance, "name.2" for the second.
std::string nameForThisRun(std::string_view name);

bool exists(std::string_view name);
void createFolder(std::string_view name);  // also creates missing parent folders
void remove(std::string_view name);        // deletes a file, or a folder with its content; does nothing if the name doesn't exist

enum class Readers { Everyone, OwnerOnly };

std::optional<std::string> read(std::string_view name);  // returns nothing if the file doesn't exist
// Renames a damaged file to NAME.broken and logs the problem, so that a new file can be written. Replaces an older NAME.broken.
void setAside(const std::filesystem::path& path, std::string_view problem);
// Like read(), but if the file can't be read, calls setAside() and returns nothing. So the game can start without the file.
std::optional<std::string> readOrSetAside(const std::filesystem::path& path);
// Writes a file and creates missing folders. If the program crashes meanwhile, the file has either its complete old or its
// complete new content.
void write(std::string_view name, std::string_view content, Readers readers = Readers::Everyone);
void append(std::string_view name, std::string_view content);

// Writes a file with several calls of write(), on any thread. The file changes only when finish() is called.
class Draft {
public:
  explicit Draft(std::filesystem::path path, Readers readers = Readers::Everyone);  // `path`: the full path, such as at(name)
  ~Draft();
  Draft(const Draft&) = delete;
  Draft& operator=(const Draft&) = delete;

  void write(std::string_view content);
  void finish();

private:
  std::filesystem::path path_, fresh_;
  int file_;
};

// The content folder, which is installed with the game. It contains tables, images and other files, and is read-only.
void useContent(const std::filesystem::path& folder);
std::filesystem::path content(std::string_view name);
std::optional<std::string> readContent(std::string_view name);  // returns nothing if the file doesn't exist

// Downloaded updates can replace content files. newest() returns the path of the updated file if there is a valid update,
// otherwise the path of the original. useUpdates() sets the function that finds updated files. Read keys, addresses and other
// settings with content(), which ignores updates.
using Updates = std::function<std::optional<std::filesystem::path>(const std::string& name)>;
void useUpdates(Updates find);
std::filesystem::path newest(std::string_view name);
std::optional<std::string> readNewest(std::string_view name);

}  // namespace files
