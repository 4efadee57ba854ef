#pragma once
// Prompts with a message and up to two buttons. After a tap on a button, the prompt closes before the button's callback runs, so
// that the callback can open the next prompt. Only a prompt of type TypeGoto stays open after OK.
#include "layouts/Page_popUpShop.h"
#include "ui/PopUpData.h"

class BattleManager;

class PromptPage : public UIRefreshed<PopUpData> {
public:
  const PopUpData& request() const { return popData; }
  void OnColseClick();
  bool back() override;

protected:
  void OnLoadedUIObj() override;
  void refresh(const PopUpData& request) override;
  void onDisable() override;

  void closeThen(std::function<void()> action);

  Text Txt_desc{this, "Txt_desc"};

private:
  Button Btn_close{this, "Btn_close"};
  Tran Tran_typeOKCancel{this, "Tran_typeOKCancel"};
  Button Btn_OK_1{this, "Tran_typeOKCancel/Btn_OK_1"}, Btn_calcel_1{this, "Tran_typeOKCancel/Btn_calcel_1"};
  Text Txt_100{this, "Tran_typeOKCancel/Btn_OK_1/Txt_100"};
  Text Txt_101{this, "Tran_typeOKCancel/Btn_calcel_1/Txt_101"};
  Tran Tran_typeCancelOK{this, "Tran_typeCancelOK"};
  Button Btn_OK_2{this, "Tran_typeCancelOK/Btn_OK_2"}, Btn_calcel_2{this, "Tran_typeCancelOK/Btn_calcel_2"};
  Text Txt_102{this, "Tran_typeCancelOK/Btn_OK_2/Txt_102"}, Txt_103{this, "Tran_typeCancelOK/Btn_calcel_2/Txt_103"};
  Tran Tran_typeOK{this, "Tran_typeOK"};
  Button Btn_OK_3{this, "Tran_typeOK/Btn_OK_3"};
  Text Txt_104{this, "Tran_typeOK/Btn_OK_3/Txt_104"};
  Tran Tran_typeCancel{this, "Tran_typeCancel"};
  Button Btn_calcel_3{this, "Tran_typeCancel/Btn_calcel_3"};
  Text Txt_105{this, "Tran_typeCancel/Btn_calcel_3/Txt_105"};

  PopUpData popData;
  Ref<BattleManager> pausedBattle_;

  void OnOkClick();
  void OnCancelClick();
};

// A prompt that can have a link after its message.
class PromptPageWithLink : public PromptPage {
protected:
  void OnLoadedUIObj() override;
  void refresh(const PopUpData& request) override;

private:
  Button Btn_Goenter{this, "Txt_desc/Btn_Goenter"};
  Text Txt_Goenter{this, "Txt_desc/Btn_Goenter/Txt_Goenter"};

  void OnGoenterClick();
};

class Page_popUp : public PromptPageWithLink {};

class Page_popUpBig : public PromptPageWithLink {};

class Page_popUpShop : public layout::Page_popUpShop<PromptPage> {
protected:
  void refresh(const PopUpData& request) override;
};
