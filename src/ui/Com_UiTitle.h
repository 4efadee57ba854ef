#pragma once
// The title bar of a full screen: back, title, help, close. Screens make it with UIBase::ShowTitle.
#include "ui/UIBase.h"

class Com_UiTitle : public UIBase {
public:
  using Action = std::function<void()>;

  void SetData(std::string_view titelName, Action backFunc, Action helpFunc, Action closeFunc);
  void SetUIBase(UIBase& screen) { mUIBase = screen; }  // closed by the back button where no other action is given
  void ChangeTitleName(std::string_view titelName);
  bool back() override;
  const std::string& GetTitleName() const { return Txt_TitleName->text(); }

  Button Btn_Help{this, "Tran_Bar/Btn_Help"};  // some screens offer help on a few of their tabs only

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_BackBtn{this, "Tran_Bar/Btn_BackBtn/Img_BackBtn"}, Img_CloseBtn{this, "Tran_Bar/Btn_CloseBtn/Img_CloseBtn"};
  Image Img_Help{this, "Tran_Bar/Btn_Help/Img_Help"};
  Text Txt_TitleName{this, "Tran_Bar/Txt_TitleName"};

  Action backFunc, closeFunc, helpFunc;
  Ref<UIBase> mUIBase;

  void CloseCallBack();
};
