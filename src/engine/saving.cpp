#include "engine/saving.h"

#include <map>
#include <utility>

#include "engine/log.h"
#include "engine/workers.h"

namespace files {

namespace {

struct File {
  std::string content;
  Readers readers;
  mutable bool isErrorLogged = false;  // mutable because std::erase_if() passes constant entries
};

struct Writer {
  std::map<std::filesystem::path, File> unsaved;  // files that aren't on the disk yet; only the writing thread uses this map
  Workers thread{1};
  ~Writer() { finish(); }
  void finish() {
    thread.begin([this] { save(); }).wait();  // when this task ends, all earlier tasks have ended, too
  }
  void save() {
    std::erase_if(unsaved, [](const auto& entry) {
      const auto& [path, file] = entry;
      try {
        Draft draft(path, file.readers);
        draft.write(file.content);
        draft.finish();
        return true;
      } catch (const std::exception& error) {
        if (!std::exchange(file.isErrorLogged, true)) logs::error("saving {}: {}", path.filename().string(), error.what());
        return false;
      }
    });
  }
};

Writer& writer() {
  static Writer only;
  return only;
}

}  // namespace

void writeInBackground(std::string_view name, std::string content, Readers readers) {
  writer().thread.begin([path = at(name), file = File{std::move(content), readers}] {
    writer().unsaved.insert_or_assign(path, file);
    writer().save();
  });
}

void finishWriting() { writer().finish(); }

}  // namespace files
