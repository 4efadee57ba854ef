#pragma once
// A warning that the player can switch off by a tick.
#include "layouts/Page_UpLvPrompt.h"

struct PopUpLvData {
  // The question, what follows from it, what the tick says: texts, or their keys. An empty one changes nothing.
  std::string Title, Content, Tips;
  std::function<void(int warnAgain)> ChooseButtonClick;  // 1: yes; 0: the player has ticked the box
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
