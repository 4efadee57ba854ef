#include "ui/Page_HorseLamp.h"

#include <algorithm>
#include <utility>

#include "app/DispatcherName.h"
#include "data/LanguageManager.h"
#include "engine/format.h"
#include "engine/tween.h"
#include "engine/ui/exit.h"
#include "engine/ui/fit.h"
#include "ui/UIManager.h"

static const Screen<Page_HorseLamp> screen;

constexpr float speed = 150;  // in points per second

// Returns true if a window or menu of the screen is open.
static bool hasOpenPanel(const UIBase& screen) {
  return std::ranges::any_of(ui::exits(), [&screen](const Ref<ui::Exit>& exit) {
    return &exit->node() != &screen.node() && exit->node().isBelow(screen.node());
  });
}

// The main screens of the contests leave room for the marquee. So only their own windows, such as the ranking, cover it.
static bool coversMarquee(const UIBase& screen) {
  return (screen.mPfbName != "Page_KingdomBattleUI" && screen.mPfbName != "Page_MetroPvpState") || hasOpenPanel(screen);
}

Page_HorseLamp::Page_HorseLamp()
    : notices_{{this, "Tran_Line"},
               {this, "Tran_Line/Tran_Mask"},
               {this, "Tran_Line/Tran_Mask/Txt_Content"},
               30,
               &ChatStore::mNoticeHorseLamp},
      players_{{this, "Tran_Line_Player"},
               {this, "Tran_Line_Player/Tran_Mask_Player"},
               {this, "Tran_Line_Player/Tran_Mask_Player/Txt_Content_Player"},
               0,
               &ChatStore::mPlayerHorseLamp} {}

void Page_HorseLamp::OnLoadedUIObj() {
  usualPlace_ = *notices_.row->rect();
  listen(DispatcherName::UI_PlayerHorseLamp_Event, [this] { restart(); });
}

void Page_HorseLamp::refresh(const HorseLampDATA& line) {
  const auto text = formatText(LanguageManager::GetTextByKey(line.text));
  switch (line.type) {
    case HorseLampDATA::Player: return add(players_, text, 1);
    case HorseLampDATA::Notice: return add(notices_, text, 1);
    case HorseLampDATA::RepeatedNotice:
    case HorseLampDATA::ActivityNotice: return add(notices_, text, line.Count);
  }
}

void Page_HorseLamp::add(Lane& lane, const std::string& text, int times) {
  if (times < 1) return;
  lane.waiting().insert(lane.waiting().end(), times, text);
  if (!lane.running) start(lane, text);
}

// When a window opens, moves the notices to the upper edge of the screen, and hides the texts about players until the window
// closes. If a hidden text had moved less than half of its way, it is shown again.
void Page_HorseLamp::onUpdate() {
  auto& ui = MainManager::UI();
  // PanelWindow() contains windows that GetTopUI() doesn't return, such as purchase windows.
  const auto* top = ui.GetTopUI();
  const bool covered = (top && coversMarquee(*top)) || !ui.PanelWindow().children().empty();
  if (!isShowUILoaded()) return;
  // Texts about players could cover the open menu of a city, so they stay invisible until it closes.
  if (players_.row->activeSelf()) {
    const auto* menus = ui.GetTargetUI("Page_BuildInfoUI");
    players_.row->setScale(glm::vec3(menus && hasOpenPanel(*menus) ? 0 : 1));
  }
  if (covered == std::exchange(covered_, covered)) return;
  notices_.row->changeRect([this](Rect& rect) {
    rect = usualPlace_;
    if (!*covered_) return;
    // This place is between a window's title and its close button.
    rect.anchorMin = rect.anchorMax = {0.5f, 1};
    rect.anchoredPosition = {176, 0};
  });
  if (!covered) return restart();
  if (!players_.row->activeSelf()) return;
  if (players_.content.node().rect()->anchoredPosition.x > 0) players_.waiting().push_front(players_.content->text());
  tween::kill(players_.content.node());
  players_.row.setActive(false);
  players_.running = false;
}

void Page_HorseLamp::start(Lane& lane, const std::string& line) {
  if (&lane == &players_ && covered_.value_or(true)) {
    lane.running = lane.ended = false;
    return;
  }
  const auto next = std::ranges::find(lane.waiting(), line);
  if (next == lane.waiting().end()) return end(lane);
  lane.waiting().erase(next);
  lane.running = true;
  lane.ended = false;
  lane.row.setActive(true);
  lane.content->setText(line);
  lane.content.node().getOrAdd<ui::Fit>().arrange();
  Node& text = lane.content.node();
  const float way = text.size().x + lane.mask->size().x;
  text.changeRect([way](Rect& rect) { rect.anchoredPosition = {way / 2, 0}; });
  tween::anchoredMove(scope(), text, {-way / 2, 0}, way / speed).ease(Ease::Linear).onDone([this, &lane] { end(lane); });
}

void Page_HorseLamp::end(Lane& lane) {
  const auto& other = &lane == &notices_ ? players_ : notices_;
  // Shows a text again that ended while a menu hid it.
  if (lane.row->scale().x == 0) lane.waiting().push_front(lane.content->text());
  lane.row.setActive(false);
  lane.running = !lane.waiting().empty();
  if (lane.running) return delay(lane.pause, [this, &lane, text = lane.waiting().front()] { start(lane, text); });
  lane.ended = true;
  if (other.ended) MainManager::UI().CloseUI(*this);
}

void Page_HorseLamp::startWaiting() {
  for (auto* lane : {&notices_, &players_})
    if (!lane->running && !lane->waiting().empty()) start(*lane, std::string(lane->waiting().front()));
}

void Page_HorseLamp::restart() {
  startWaiting();
  if (covered_.value_or(true)) return;
  if (!notices_.running && !players_.running) MainManager::UI().CloseUI(*this);
}
