#pragma once
// The country screen's own dialog: a question, or a message with one button.
#include "layouts/Page_Country.h"

class CountryConfirm : public layout::CountryConfirm<> {
public:
  using Action = std::function<void()>;

  void ShowWaring(std::string_view question, Action ok);  // it can be cancelled
  void tell(std::string_view message);
  void CloseConfim();

protected:
  void OnLoadedUIObj() override;

private:
  Action GotoBack;
};

// A part of the country screen.
class CountryPanel : public UIBase {
protected:
  CountryConfirm& dialog() const;
};
