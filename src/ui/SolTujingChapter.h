#pragma once
// A source of an item, with a button that leads there.
#include "layouts/SolTujingChapter.h"
#include "ui/LinkData.h"
#include "ui/RowAction.h"

class SolTujingChapter : public layout::SolTujingChapter<> {
public:
  void SetData(const LinkData& data);

  RowAction<LinkData, std::string> ClickEnter;  // receives the source and its navigation link

protected:
  void OnLoadedUIObj() override;

private:
  LinkData mData;
  std::string GotoString;

  void SetStationLink(const std::string& stationId);
  void SetSysLink(const std::string& link);
};
