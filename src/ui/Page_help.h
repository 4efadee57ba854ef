#pragma once
// The rules of a feature. Its help key names one entry of the help table, or the group of those that continue it: 01, 02 ...
#include "ui/UIBase.h"

class SolhelpItem : public UIBase {
public:
  void show(const std::string& title, const std::string& description);

private:
  Text Txt_helpTitle{this, "Txt_helpTitle"}, Txt_helpDesc{this, "Txt_helpDesc"};
};

class Page_help : public UIRefreshed<std::string> {
public:
  static void Open(const std::string& helpKey, std::function<void()> closed = {});

  bool back() override { return close(), true; }

protected:
  void OnLoadedUIObj() override;
  void refresh(const std::string& helpKey) override;

private:
  Tran Tran_ErJi{this, "Tran_ErJi"};  // the title's place
  ScrollRect Scrr_helpScroll{this, "RImg_rect/Scrr_helpScroll"};
  RowTemplate<SolhelpItem> Sol_helpItem{this, "RImg_rect/Scrr_helpScroll/Viewport/Sol_helpItem"};
  Button Btn_close{this, "Btn_close"};
  Text Txt_100{this, "Btn_close/Txt_100"};

  std::function<void()> _handleCloseHelpWindow;

  void close();
};
