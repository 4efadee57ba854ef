#pragma once
// Asks the player which qualities of equipment he wants to take apart.
#include <functional>
#include <vector>

#include "layouts/Page_BatchResolve.h"

class Page_BatchResolve : public layout::Page_BatchResolve<UIRefreshed<std::function<void(std::vector<std::int32_t>)>>> {
public:
  using Confirm = std::function<void(std::vector<std::int32_t> qualities)>;
  static void open(Confirm confirm);

protected:
  void OnLoadedUIObj() override;
  void refresh(const Confirm& confirm) override { HandleConfirm = confirm; }

private:
  Toggle qualities_[4]{// in ascending order of quality
                       {this, "Tran_Quality/Toggle_0"},
                       {this, "Tran_Quality/Toggle_1"},
                       {this, "Tran_Quality/Toggle_2"},
                       {this, "Tran_Quality/Toggle_3"}};

  Confirm HandleConfirm;

  std::vector<std::int32_t> chosen() const;
  void OnConfirmBtnClick();
};
