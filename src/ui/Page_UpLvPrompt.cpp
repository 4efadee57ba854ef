/*
 * Asks the player to confirm something and reports whether the warning should appear again.
 * Default texts are set on loading, and refresh() then overwrites those for which the request has
 * its own. Only OK runs the callback.
 */
#include "ui/Page_UpLvPrompt.h"

#include "ui/UIManager.h"

static const Screen<Page_UpLvPrompt> screen{EUIOderType::TopUI};

void Page_UpLvPrompt::OnLoadedUIObj() {
  setOnClick([this] { OnColseClick(); }, Btn_close);
  setOnClick([this] { OnColseClick(); }, Btn_Calcel);
  setOnClick([this] { OnOkClick(); }, Btn_OK);
  Txt_desc.say("Warrior_rareMaterial");
  Txt_101.say("LangIns20190521_104");
  Txt_100.say("LangIns20190521_105");
  Txt_desctwo.show("");
}

void Page_UpLvPrompt::refresh(const PopUpLvData& request) {
  popData = request;
  if (!request.Title.empty()) Txt_desc.say(request.Title);
  if (!request.Content.empty()) Txt_desctwo.say(request.Content);
  if (!request.Tips.empty()) Txt_msg.say(request.Tips);
}

void Page_UpLvPrompt::OnColseClick() { MainManager::UI().CloseUI(*this); }

void Page_UpLvPrompt::OnOkClick() {
  // The checkbox and the callback are read before closing, so nothing depends on the page
  // afterwards.
  const int warnAgain = Tog_sc->on() ? 0 : 1;
  const auto chosen = popData.ChooseButtonClick;
  MainManager::UI().CloseUI(*this);
  if (chosen) chosen(warnAgain);
}
