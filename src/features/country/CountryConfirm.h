#pragma once
// The country screen's own dialog: a question, or a message with one button.
#include "ui/UIBase.h"

class CountryConfirm : public UIBase {
public:
  using Action = std::function<void()>;

  void ShowWaring(std::string_view question, Action ok);  // it can be cancelled
  void tell(std::string_view message);
  void CloseConfim();

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_Desc1{this, "Tran_Choose/Txt_Desc1"};
  Button Btn_OK{this, "Tran_Choose/Tran_Buttons/Btn_OK"}, Btn_Calcel{this, "Tran_Choose/Tran_Buttons/Btn_Calcel"};
  Action GotoBack;
};

// A part of the country screen.
class CountryPanel : public UIBase {
protected:
  CountryConfirm& dialog() const;
};
