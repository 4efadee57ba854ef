#pragma once
// Shows the rules of a feature from the table ConfigHelp: the rows <helpKey>01, <helpKey>02 and so on. If there are none, shows
// the row <helpKey>.
#include "layouts/Page_help.h"
#include "ui/UIBase.h"

class SolhelpItem : public layout::SolhelpItem<> {
public:
  void show(const std::string& title, const std::string& description);
};

class Page_help : public layout::Page_help<UIRefreshed<std::string>> {
public:
  static void Open(const std::string& helpKey, std::function<void()> closed = {});

protected:
  void OnLoadedUIObj() override;
  void refresh(const std::string& helpKey) override;

private:
  std::function<void()> _handleCloseHelpWindow;

  void close();
};
