#pragma once
// A warning that the player can switch off by a tick.
#include "ui/UIBase.h"

struct PopUpLvData {
  // The question, what follows from it, what the tick says: texts, or their keys. An empty one changes nothing.
  std::string Title, Content, Tips;
  std::function<void(int warnAgain)> ChooseButtonClick;  // 1: yes; 0: the player has ticked the box
};

class Page_UpLvPrompt : public UIRefreshed<PopUpLvData> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const PopUpLvData& request) override;

private:
  Button Btn_close{this, "ImageBgD/Btn_close"};
  Button Btn_OK{this, "Tran_Choose/Btn_OK"}, Btn_Calcel{this, "Tran_Choose/Btn_Calcel"};
  Text Txt_100{this, "Tran_Choose/Btn_OK/Txt_100"}, Txt_101{this, "Tran_Choose/Btn_Calcel/Txt_101"};
  Text Txt_desc{this, "Tran_Choose/Txt_desc"}, Txt_desctwo{this, "Tran_Choose/Txt_desctwo"};
  Toggle Tog_sc{this, "Tran_Choose/Tog_sc"};
  Text Txt_msg{this, "Tran_Choose/Tog_sc/Txt_msg"};

  PopUpLvData popData;

  void OnColseClick();
  void OnOkClick();
};
