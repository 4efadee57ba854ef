#pragma once
// A warning with the checkbox "don't warn again".
#include "layouts/Page_UpLvPrompt.h"

struct PopUpLvData {
  // Texts or text keys of the question, an explanation, and the checkbox. If one is empty, the default text stays.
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
