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
  // Shows the message in the title bar. In the city and on maps, shows it lower, because the player's resources are at the top.
  const float top = MainManager::UI().topScreen().empty() ? -120 : -14;
  Tran_HurryTemplate->changeRect([top](Rect& rect) { rect.anchoredPosition.y = top; });
  auto& row = Sol_HurryTemplate.make(*Tran_HurryTemplate);
  mHurryHintOB.push_back(row);
  row.show(text);
  (void)wait(row);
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
}
