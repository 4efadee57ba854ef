#pragma once
// A warning with the checkbox "don't warn again".
#include "layouts/Page_UpLvPrompt.h"

struct PopUpLvData {
  // Texts or text keys of the question, an explanation, and the checkbox. If one is empty, the default text stays.
  std::string Title, Content, Tips;
  std::function<void(int warnAgain)> ChooseButtonClick;  // 0: the player has ticked the checkbox; 1: warn him again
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
