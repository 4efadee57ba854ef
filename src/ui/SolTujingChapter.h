#pragma once
// Row of a list: names a level or feature in which the player can get an item. A button opens this level or feature.
#include "layouts/SolTujingChapter.h"
#include "ui/LinkData.h"
#include "ui/RowAction.h"

class SolTujingChapter : public layout::SolTujingChapter<> {
public:
  void SetData(const LinkData& data);

  RowAction<LinkData, std::string> ClickEnter;  // runs after a tap on the button, with the row's data and a GameGotoManager link

protected:
  void OnLoadedUIObj() override;

private:
  LinkData mData;
  std::string GotoString;

  void SetStationLink(const std::string& stationId);
  void SetSysLink(const std::string& link);
};
