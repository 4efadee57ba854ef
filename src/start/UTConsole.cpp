/*
 * Keeps recent log entries, measures the frame rate, and offers a console window and shortcut keys
 * outside release mode. The log system calls HandleLog(), which passes the entry to entryAdded,
 * stores it and marks an open window as changed; the window then rebuilds its rows from entries()
 * in its own update. AppMain's onUpdate signal drives update(), which handles the keys and hands
 * the frame rate to the window.
 */
#include "start/UTConsole.h"

#include <map>

#include "app/AppMain.h"
#include "app/MessageDispatcher.h"
#include "data/GeneralAwardData.h"
#include "data/UserDataManagerServer.h"
#include "engine/engine.h"
#include "engine/heap.h"
#include "engine/input.h"
#include "engine/ui/button.h"
#include "engine/ui/canvas.h"
#include "engine/ui/layouts.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"
#include "features/guide/GuideManager.h"
#include "features/guide/SystemGuideManager.h"
#include "ui/UIManager.h"

UTConsole& MainManager::UTConsole() { return UTConsole::Instance(); }

// Averages over an interval longer than calcRate, so that a single slow frame doesn't make the
// number flicker: 31 frames in 0.52 seconds would give 59.6, stored as 59.
void UTFPS::update(double frameSeconds) {
  ++frameCount;
  rateDuration += frameSeconds;
  if (rateDuration <= calcRate) return;
  fps = int(frameCount / rateDuration);
  frameCount = 0;
  rateDuration = 0;
}

namespace {

Color colorOf(logs::Kind kind) {
  switch (kind) {
    case logs::Kind::Error:
    case logs::Kind::Exception: return {255, 110, 100, 255};
    case logs::Kind::Warning: return {255, 220, 90, 255};
    default: return Color::white;
  }
}

// Counts a megabyte as 1,000,000 bytes, so 1,500,000 bytes are shown as 1.5M.
std::string memoryInUse() {
  const auto [used, free, total] = heapSize();
  const auto mega = [](std::size_t bytes) { return double(bytes) * 0.000001; };
  return fmt::format("Alloc Memory : {:.1f}M\nReserved Memory : {:.1f}M\nUnused Reserved: {:.1f}M", mega(used), mega(total),
                     mega(free));
}

// Shows the entries as copies of one hidden row. refresh() only sets a flag, so many entries in
// one frame cost a single rebuild.
class ConsoleWindow : public Behaviour {
  bool collapse = false, scrollToBottom = true, changed_ = true;
  Ref<ui::ScrollView> list_;
  Ref<ui::Text> state_, row_;

  void onCreate() override {
    node().setRect(Rect::fill());
    node().add<ui::Canvas>().setOrder(20000);
    ui::layouts().build("UTConsole", node());
    list_ = node().getBelow<ui::ScrollView>();
    state_ = node().findDeep("Txt_state")->get<ui::Text>();
    row_ = node().findDeep("Txt_entry")->get<ui::Text>();
    row_->node().setActive(false);
    node().findDeep("Btn_clear")->get<ui::Button>()->clicked.add(scope(), [] { UTConsole::Instance().clear(); });
    for (const auto& [name, option] : {std::pair("Tog_collapse", &collapse), std::pair("Tog_bottom", &scrollToBottom)})
      node().findDeep(name)->get<ui::Toggle>()->changed.add(scope(), [this, option](bool on) {
        *option = on;
        changed_ = true;
      });
  }

public:
  int fps = 0;
  void refresh() { changed_ = true; }

private:
  void onUpdate() override {
    state_->setText(fmt::format("fps:{}\n{}", fps, memoryInUse()));
    // Repeated every frame, so the list follows new rows, and the player can't scroll away while
    // this option is on.
    if (scrollToBottom) list_->setVerticalPosition(0);
    if (!std::exchange(changed_, false)) return;
    Node& rows = *row_->node().parent();
    // Deletes from the back and spares child 0, which must be the hidden template row: with 4
    // children, i takes the values 3, 2 and 1.
    for (std::size_t i = rows.children().size(); i-- > 1;) rows.children()[i]->destroy();
    const logs::Entry* before = nullptr;
    for (const auto& entry : UTConsole::Instance().entries()) {
      // Only neighbours are compared, so with collapse on, the texts A, A, B, A are shown as A, B,
      // A.
      const bool repeated = before && before->text == entry.text;
      before = &entry;
      if (collapse && repeated) continue;
      auto& row = *row_->node().copy(rows).get<ui::Text>();
      row.setPlain(entry.kind == logs::Kind::Exception ? entry.text + " || " + entry.where : entry.text);
      row.setColor(colorOf(entry.kind));
      row.node().setActive(true);
    }
  }
};

}  // namespace

UTConsole::UTConsole() {
  AppMain::Instance().onUpdate.add(scope(), [this] { update(); });
  logs::listenOnMainThread([this](const logs::Entry& entry) { HandleLog(entry); });
}

// The listener captures this object, so it must be removed before the object is gone.
UTConsole::~UTConsole() { logs::listenOnMainThread(nullptr); }

// Stores a new log entry. In release mode, deletes all entries instead, because some were stored before the mode was known.
void UTConsole::HandleLog(const logs::Entry& entry) {
  // Goes out before the mode is checked, so subscribers get entries in release mode too.
  entryAdded(entry);
  if (AppMain::mode == AppMode::Release) return clear();
  entries_.push_back(entry);
  if (entries_.size() > mostEntries) entries_.pop_front();
  if (window_) window_->get<ConsoleWindow>()->refresh();
}

void UTConsole::clear() {
  entries_.clear();
  if (window_) window_->get<ConsoleWindow>()->refresh();
}

// Does nothing if the window is already in the wanted state.
void UTConsole::show(bool show) {
  if (!show && window_) window_->destroy();
  if (!show || window_) return;
  window_ = AppMain::Instance().node().addChild("UTConsole");
  window_->add<ConsoleWindow>();
}

namespace {

constexpr int CCCurNewbieIndex = 1, CCCurLockLevel = 2;

const std::map<Key, void (*)()> developerKeys{
    // These keys only work together with the shift key.
    {Key::A, [] { MainManager::UI().OnDeviceBackClick(); }},
    {Key::Home,
     [] {
       GuideManager::Instance().EndGuide();
       if (MainManager::UI().GetTargetUI("Page_BattleUI")) MessageDispatcher::SendMessage("Page_BattleUI_EndGuide");
     }},
    {Key::PageUp, [] { GuideManager::Instance().GoGuide(CCCurNewbieIndex); }},
    {Key::PageDown, [] { GuideManager::Instance().GoGuide(-1); }},
    {Key::P, [] { SystemGuideManager::Instance().DoGuide(220); }},
    {Key::O, [] { SystemGuideManager::Instance().DoGuide(221); }},
    {Key::G,
     [] {
       auto& guide = SystemGuideManager::Instance();
       guide.mCurGuideType = 113;
       guide.mIsSysGuide = true;
       guide.mSystemGuideId = 113012;
       guide.GoNext();
     }},
    {Key::End,
     [] {  // simulates that the player has reached level 2
       MainManager::UI().open("Page_General_Award");
       MainManager::UI().refreshUI("Page_General_Award",
                                   GeneralAwardData{.AwardType = AwardType::LevelUp, .AfterLevel = CCCurLockLevel});
       UserDataManagerServer::SetUserLive(CCCurLockLevel);
       UserDataManagerServer::SetUserExp(100);
     }},
};

}  // namespace

// The Back key and the frame rate work in every mode. The rest is skipped in release mode and
// while a text field is in use, because typing a capital A or G would otherwise trigger a
// developer key.
void UTConsole::update() {
  if (input().keyUp(Key::Back)) MainManager::UI().OnDeviceBackClick();
  fpsCounter.update(engine().deltaTime());
  if (window_) window_->get<ConsoleWindow>()->fps = fpsCounter.fps;
  if (AppMain::mode == AppMode::Release || input().textField) return;
  if (input().keyDown(Key::BackQuote)) show(!window_);
  // The back quote key is tested above this line, so it opens and closes the window without shift.
  if (!input().keyHeld(Key::Shift)) return;
  for (const auto& [key, act] : developerKeys)
    if (input().keyDown(key)) act();
}
