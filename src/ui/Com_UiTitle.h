#pragma once
// The title bar of a full screen, with a back button, a help button and a close button. Screens create it with
// UIBase::ShowTitle().
#include "layouts/Com_UiTitle.h"

class Com_UiTitle : public layout::Com_UiTitle<> {
public:
  using Action = std::function<void()>;

  void SetData(std::string_view titelName, Action backFunc, Action helpFunc, Action closeFunc);
  void SetUIBase(UIBase& screen) { mUIBase = screen; }  // without a `backFunc`, the back button closes `screen`
  void ChangeTitleName(std::string_view titelName);
  bool back() override;  // leaves the screen; returns false if neither `backFunc` nor SetUIBase() was set
  const std::string& GetTitleName() const { return Txt_TitleName->text(); }

protected:
  void OnLoadedUIObj() override;

private:
  Action backFunc, closeFunc, helpFunc;
  Ref<UIBase> mUIBase;

  void BackCallBack();
  void CloseCallBack();
};
