#pragma once
// A warning with a checkbox that switches this warning off.
#include "layouts/Page_UpLvPrompt.h"

struct PopUpLvData {
  // Texts or their keys: the question, an explanation, the caption of the box. An empty one keeps the layout's text.
  std::string Title, Content, Tips;
  std::function<void(int warnAgain)> ChooseButtonClick;  // 1: warn again; 0: the player has ticked the box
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
