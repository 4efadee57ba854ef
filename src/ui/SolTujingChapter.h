#pragma once
// Row of a list: names a place where the player can get an item, such as a level of the story. A button opens this place.
#include "layouts/SolTujingChapter.h"
#include "ui/LinkData.h"
#include "ui/RowAction.h"

class SolTujingChapter : public layout::SolTujingChapter<> {
public:
  void SetData(const LinkData& data);

  RowAction<LinkData, std::string> ClickEnter;  // runs after a tap on the button; receives the place and its navigation link

protected:
  void OnLoadedUIObj() override;

private:
  LinkData mData;
  std::string GotoString;

  void SetStationLink(const std::string& stationId);
  void SetSysLink(const std::string& link);
};
