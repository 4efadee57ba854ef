#include "engine/saving.h"

#include "engine/log.h"
#include "engine/workers.h"

namespace files {

namespace {

struct Writer {
  Workers thread{1};
  ~Writer() { finish(); }
  void finish() {
    thread.begin([] {}).wait();  // an empty task: when it ends, all earlier tasks have ended, too
  }
};

Writer& writer() {
  static Writer only;
  return only;
}

}  // namespace

void writeInBackground(std::string_view name, std::string content, Readers readers) {
  writer().thread.begin([path = at(name), content = std::move(content), readers] {
    guarded("saving " + path.filename().string(), [&] {
      Draft draft(path, readers);
      draft.write(content);
      draft.finish();
    });
  });
}

void finishWriting() { writer().finish(); }

}  // namespace files
