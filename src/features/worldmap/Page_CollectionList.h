#pragma once
// Dialog with a list of the player's own resource points, or with the details of one point. Open it with OpenWith(): pass the id
// of a point for its details, or `true` for the list.
#include "features/worldmap/SolGrabItem.h"
#include "layouts/Page_CollectionList.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Page_CollectionList : public layout::Page_CollectionList<> {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& data) override;

private:
  using Heads = ScrollList<Com_HeroHeadIconBig>;
  ScrollList<SolGrabItem> mScroll{*this, Tran_Scroll, Sol_GrabItem};
  Heads mMainScroll{*this, Tran_MainScroll, sideBySide()};
  Heads mReinforceScroll{*this, Tran_ReinforceScroll, sideBySide()};

  bool bAllMine = false;    // true if the dialog was opened to list the player's own resource points
  std::int32_t grabId = 0;  // id of the resource point whose details are shown, or 0
  bool bMyCollect = false;

  static Heads::Setup sideBySide();
  void showOwn();
  void showView();
  const struct ConfigStage* showTableData(std::int32_t point);  // null if the point or its stage isn't in the design tables
  void ShowDetails(const G2C_Grab_Info& info);
  void showDefenders(const G2C_Grab_Info& info, const std::string& guards);
  void OnClose();
  void OnClickFight();
};
