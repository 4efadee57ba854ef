/*
 * Fills a prompt from its request, shows the button row for the request's type, and runs the
 * callback that belongs to the tapped button. Cancel, the link and most OK taps end in
 * closeThen(), which closes the prompt, reopens a covered one and then runs the callback. A battle
 * that refresh() has paused continues in onDisable().
 */
#include "ui/Page_popUp.h"

#include <utility>

#include "battle/control/BattleManager.h"
#include "data/LanguageManager.h"
#include "engine/engine.h"
#include "engine/ui/second_tap.h"
#include "ui/UIManager.h"

static const Screen<Page_popUp> prompt;
static const Screen<Page_popUpBig> bigPrompt;
static const Screen<Page_popUpShop> shopPrompt{EUIOderType::TopUI};

void PromptPage::OnLoadedUIObj() {
  // The cancel captions are set once, because a request can't change them. The OK captions follow
  // in each refresh().
  for (const auto* caption : {&Txt_101, &Txt_103, &Txt_105}) (*caption)->setText(LanguageManager::GetTextByKey("LangConfirm_02"));
  for (const auto* row : {&Tran_typeOKCancel, &Tran_typeCancelOK, &Tran_typeOK, &Tran_typeCancel}) row->setActive(false);
  for (const auto* ok : {&Btn_OK_1, &Btn_OK_2, &Btn_OK_3}) setOnClick([this] { OnOkClick(); }, *ok);
  for (const auto* cancel : {&Btn_calcel_1, &Btn_calcel_2, &Btn_calcel_3}) setOnClick([this] { OnCancelClick(); }, *cancel);
  setOnClick([this] { OnColseClick(); }, Btn_close);
}

void PromptPage::refresh(const PopUpData& request) {
  const auto& battle = BattleManager::Instance;
  // If a prompt on the layer NetUI appears in a battle against the computer, pauses the battle until the prompt closes.
  if (mUIOderTypeType == EUIOderType::NetUI && battle && battle->IsBattleIng() && !battle->gPvxCtr->rules.betweenPlayers &&
      engine().timeScale != 0) {
    // If time already stands still, this is skipped and pausedBattle_ stays as it is, so closing
    // the prompt doesn't end a pause that it didn't start.
    battle->TimeCtr.PauseBattle();
    pausedBattle_ = battle;
  }
  popData = request;
  ++node().getOrAdd<ui::TapContext>().version;  // a quick tap on the previous prompt must not answer this one
  const auto ok = LanguageManager::GetTextByKey(request.ButtonOk.empty() ? "LangConfirm_01" : request.ButtonOk);
  for (const auto* caption : {&Txt_100, &Txt_102, &Txt_104}) (*caption)->setText(ok);
  Txt_desc.say(request.Text);
  Btn_close.setActive(request.mCanBack);
  using enum ePopUpType;
  const auto type = request.PopType;
  // Both two-button types use this row, and Tran_typeOKCancel stays hidden. TypeNoButton shows no
  // row at all.
  Tran_typeCancelOK.setActive(type == TypeOKCancel || type == TypeCancelOK);
  Tran_typeOK.setActive(type == TypeOK || type == TypeGoto);
  Tran_typeCancel.setActive(type == TypeCancel);
}

void PromptPage::onDisable() {
  if (const auto battle = std::exchange(pausedBattle_, {})) battle->TimeCtr.ContinueBatle();
}

void PromptPage::closeThen(std::function<void()> action) {
  // Keeps the covered request alive by itself, because reopening it can replace popData if the
  // same prompt is used.
  const auto covered = popData.Covered;
  MainManager::UI().CloseUI(*this);
  if (covered) MainManager::UI().ShowPopUp(*covered, mUIOderTypeType);
  if (action) action();
}

void PromptPage::OnColseClick() { OnCancelClick(); }

bool PromptPage::back() {
  if (popData.mCanBack) OnColseClick();
  else MainManager::UI().DoQuitGameCheck();
  return true;
}

void PromptPage::OnCancelClick() { closeThen(std::exchange(popData.CancelButtonClick, {})); }

void PromptPage::OnOkClick() {
  // Takes the callback out before running it, so one request runs it at most once, even with
  // TypeGoto, where the prompt stays open.
  const auto action = std::exchange(popData.OKButtonClick, {});
  if (popData.PopType != ePopUpType::TypeGoto) closeThen(action);
  else if (action) action();  // the prompt stays open
}

void PromptPageWithLink::OnLoadedUIObj() {
  PromptPage::OnLoadedUIObj();
  Btn_Goenter.setActive(false);
  setOnClick([this] { OnGoenterClick(); }, Btn_Goenter);
}

void PromptPageWithLink::refresh(const PopUpData& request) {
  PromptPage::refresh(request);
  const bool link = bool(request.GoButtonClick);
  Txt_Goenter.say(request.GoString);
  Txt_desc->setAlignment(link ? ui::Align::Left : ui::Align::Center);
  Btn_Goenter.setActive(link);
}

// closeThen() takes its argument by value, so the callback survives a change of popData.
void PromptPageWithLink::OnGoenterClick() { closeThen(request().GoButtonClick); }

void Page_popUpShop::refresh(const PopUpData& request) {
  PromptPage::refresh(request);
  Txt_title.say(request.TextTitle);
  Img_title.setActive(!request.TextTitle.empty());
}
