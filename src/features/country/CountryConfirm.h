#pragma once
// Dialog of the country screen: a question, or a message with one button.
#include "layouts/Page_Country.h"

class CountryConfirm : public layout::CountryConfirm<> {
public:
  using Action = std::function<void()>;

  void ShowWaring(std::string_view question, Action ok);  // `ok` runs when the player confirms; null: no cancel button
  void tell(std::string_view message);
  void CloseConfim();

protected:
  void OnLoadedUIObj() override;

private:
  Action GotoBack;
};

// Base class for parts of the country screen that use its dialog.
class CountryPanel : public UIBase {
protected:
  CountryConfirm& dialog() const;
};
