#pragma once
// Screen that lists bases on the exile maps: the player's bookmarks on one tab, his clan's members on the other. A button opens
// the map of the selected base.
#include "layouts/Page_CityCollect.h"
#include "protocol/world/Exile.h"
#include "ui/ChoiceList.h"
#include "ui/RowAction.h"

class SolCollectInfo : public layout::SolCollectInfo<> {
public:
  void show(const CLS_ExileInfoMark& mark, bool selected);

  RowAction<> tapped{this};
};

class Page_CityCollect : public layout::Page_CityCollect<> {
protected:
  void OnLoadedUIObj() override;

private:
  // Bookmarks or clan members, depending on the tab. MarkName contains the name of the bookmark or of the clan member.
  ChoiceList<SolCollectInfo, CLS_ExileInfoMark, &CLS_ExileInfoMark::Puid> entries_{*this, Tran_CollectList, Sol_CollectInfo};
  const CLS_ExileInfoMark& selection() const { return *entries_.selected(); }

  void RefreshList();
  void RefreshListMark(const G2C_Exile_ListMark& answer);
  void RefreshListMyGuild(const G2C_Exile_ListMyGuild& answer);
  void showEntries(std::vector<CLS_ExileInfoMark> entries, bool bookmarks);
  void select(const CLS_ExileInfoMark* entry);
  void go();
};
