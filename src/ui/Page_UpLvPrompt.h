#pragma once
// A warning with the checkbox "don't warn again".
#include "layouts/Page_UpLvPrompt.h"

struct PopUpLvData {
  // The question, an optional explanation, and the checkbox's label: texts or text keys. If the question or the label is empty,
  // a default text is shown.
  std::string Title, Content, Tips;
  std::function<void(int warnAgain)> ChooseButtonClick;  // runs after OK; warnAgain is 0 if the checkbox is ticked, otherwise 1
};

class Page_UpLvPrompt : public layout::Page_UpLvPrompt<UIRefreshed<PopUpLvData>> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const PopUpLvData& request) override;

private:
  PopUpLvData popData;

  void OnColseClick();
  void OnOkClick();
};
