/*
 * Buffers each log entry in add(), which the console's entryAdded signal calls, and appends the
 * buffer to the file once per frame in onUpdate(). Errors and exceptions also enter a list of the
 * latest 21, from which the text on the screen is rebuilt.
 */
#include "start/OutLog.h"

#include "engine/files.h"
#include "engine/ui/canvas.h"
#include "engine/ui/text.h"
#include "start/UTConsole.h"

void OutLog::onCreate() {
  guarded("deleting the old log", [] { files::remove(file); });
  UTConsole::Instance().entryAdded.add(scope(), [this](const logs::Entry& entry) { add(entry); });
}

void OutLog::add(const logs::Entry& entry) {
  unwritten_ += entry.text + (entry.where.empty() ? "" : ", " + entry.where) + '\n';
  if (entry.kind != logs::Kind::Error && entry.kind != logs::Kind::Exception) return;
  lines_.push_back(entry.text);
  if (lines_.size() > mostLines) lines_.pop_front();

  // The canvas is made only at the first error. Its order is lower than the 20000 of the console
  // window.
  if (!shown_) {
    Node& canvas = node().addChild("OutLog");
    canvas.setRect(Rect::fill());
    canvas.add<ui::Canvas>().setOrder(19000);
    Node& text = canvas.addChild("errors");
    text.setRect(Rect::fill());
    shown_ = text.add<ui::Text>();
    shown_->setFontSize(12);
    shown_->setColor({255, 60, 50, 255});
  }
  std::string all;
  for (const auto& line : lines_) all += line + '\n';
  shown_->setPlain(std::move(all));
}

void OutLog::onUpdate() {
  if (unwritten_.empty()) return;
  try {
    // The buffer is emptied before the write, so text that can't be written is dropped instead of
    // piling up.
    files::append(file, std::exchange(unwritten_, ""));
  } catch (const files::Error& error) {
    // Logs the error only once, because each log entry would cause the same error again.
    logs::once(logs::Kind::Error, error.what());
  }
}
