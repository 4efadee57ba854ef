#include "ui/Page_UpLvPrompt.h"

#include "app/CommonTool.h"
#include "ui/UIManager.h"

static const Screen<Page_UpLvPrompt> screen;

void Page_UpLvPrompt::OnLoadedUIObj() {
  setOnClick([this] { OnColseClick(); }, Btn_close);
  setOnClick([this] { OnColseClick(); }, Btn_Calcel);
  setOnClick([this] { OnOkClick(); }, Btn_OK);
  Txt_desc->setText("含有<color=#E56BFF>稀有</color>武将是否进行升级？");
  CommonTool::SetString(*Txt_101, "LangIns20190521_104");
  CommonTool::SetString(*Txt_100, "LangIns20190521_105");
  Txt_desctwo->setText("");
}

void Page_UpLvPrompt::refresh(const PopUpLvData& request) {
  popData = request;
  if (!request.Title.empty()) CommonTool::SetString(*Txt_desc, request.Title);
  if (!request.Content.empty()) CommonTool::SetString(*Txt_desctwo, request.Content);
  if (!request.Tips.empty()) CommonTool::SetString(*Txt_msg, request.Tips);
}

void Page_UpLvPrompt::OnColseClick() { MainManager::UI().CloseUI(*this); }

void Page_UpLvPrompt::OnOkClick() {
  const int warnAgain = Tog_sc->on() ? 0 : 1;
  const auto chosen = popData.ChooseButtonClick;
  MainManager::UI().CloseUI(*this);
  if (chosen) chosen(warnAgain);
}
