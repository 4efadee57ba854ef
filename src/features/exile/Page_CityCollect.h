#pragma once
// Bases to come back to: the player's bookmarks, and those of his clan's members.
#include "layouts/Page_CityCollect.h"
#include "protocol/world/Exile.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

class SolCollectInfo : public layout::SolCollectInfo<> {
public:
  void show(const CLS_ExileInfoMark& mark, bool selected);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override {
    setOnClick([this] { tapped(); }, node());
  }
};

class Page_CityCollect : public layout::Page_CityCollect<> {
protected:
  void OnLoadedUIObj() override;

private:
  ScrollList<SolCollectInfo> mCollectInfoList{*this, Tran_CollectList, Sol_CollectInfo};

  std::vector<CLS_ExileInfoMark> entries_;  // members stand here as if marked under their own names
  std::size_t selected_ = 0;
  const CLS_ExileInfoMark& selection() const { return entries_.at(selected_); }

  void RefreshList();
  void RefreshListMark(const G2C_Exile_ListMark& answer);
  void RefreshListMyGuild(const G2C_Exile_ListMyGuild& answer);
  void showEntries(bool bookmarks);
  void select(std::size_t index);
  void go();
};
