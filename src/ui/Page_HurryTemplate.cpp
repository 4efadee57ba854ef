#include "ui/Page_HurryTemplate.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/LanguageManager.h"
#include "engine/task.h"
#include "engine/ui/alpha_group.h"
#include "ui/UIManager.h"

static const Screen<Page_HurryTemplate> screen{EUIOderType::TopUI};

void prompt(std::string_view text) { MainManager::UI().setHurryPrompt(text); }

void SolHurryTemplate::show(const std::string& text) {
  Txt_Hurry.show(text);
  node().getOrAdd<ui::AlphaGroup>().setAlpha(0);
  fade(1, 0.3);
}

void SolHurryTemplate::onVary() { fade(0, 0.5); }

void SolHurryTemplate::fade(float alpha, double seconds) {
  auto& look = node().getOrAdd<ui::AlphaGroup>();
  tween::kill(look);
  tween::fade(scope(), look, alpha, seconds);
}

void Page_HurryTemplate::refresh(const std::string& textOrKey) {
  const auto text = LanguageManager::GetTextByKey(textOrKey);
  if (text.empty()) return;
  if (mHurryHintOB.size() >= HurryTemplateMax) RemoveHurry(mHurryHintOB.front());
  auto& row = Sol_HurryTemplate.make(*Tran_HurryTemplate);
  mHurryHintOB.push_back(row);
  row.show(text);
  arrange();
  (void)wait(row);
}

// Shows the messages in the title bar. If there are several, each is lower, so that all fit. The city, maps and battles have no
// title bar: shows the messages below the player's resources or the armies' strengths, which are at the top.
void Page_HurryTemplate::arrange() {
  constexpr float bar = 80, gap = 3, usual = 48;
  const auto count = float(mHurryHintOB.size());
  const auto screen = MainManager::UI().topScreen();
  const bool inTitleBar = !screen.empty() && screen != "Page_BattleUI";
  const float height = inTitleBar ? std::min(usual, (bar - gap) / count - gap) : usual;
  const float top = inTitleBar ? (bar - count * (height + gap) + gap) / 2 : 120;
  Tran_HurryTemplate->changeRect([top](Rect& rect) { rect.anchoredPosition.y = -top; });
  for (const auto& row : mHurryHintOB) row->node().changeRect([height](Rect& rect) { rect.sizeDelta.y = height; });
}

Task<> Page_HurryTemplate::wait(Ref<SolHurryTemplate> row) {
  co_await seconds(1);
  if (row) row->onVary();
  co_await seconds(0.5);
  RemoveHurry(row);
  if (mHurryHintOB.empty()) MainManager::UI().CloseUI(*this);
}

void Page_HurryTemplate::RemoveHurry(Ref<SolHurryTemplate> row) {
  if (!row) return;  // a newer message has already replaced this message
  std::erase(mHurryHintOB, row);
  row->node().destroy();
  if (!mHurryHintOB.empty()) arrange();
}
