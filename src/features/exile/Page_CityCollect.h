#pragma once
// Bases to come back to: the player's bookmarks, and those of his clan's members.
#include "protocol/world/Exile.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

class SolCollectInfo : public UIBase {
public:
  void show(const CLS_ExileInfoMark& mark, bool selected);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override {
    setOnClick([this] { tapped(); }, node());
  }

private:
  Text Txt_Name{this, "Txt_Name"}, Txt_Pos{this, "Txt_Pos"};
  Image Img_Select{this, "Img_Select"};
};

class Page_CityCollect : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_UIHead{this, "Tran_UIHead"}, Tran_Tips{this, "Tran_Tips"};
  Toggle Tog_Collect{this, "Tran_Tog/Tog_Collect"}, Tog_Clan{this, "Tran_Tog/Tog_Clan"};
  Text Txt_tipsNum{this, "Tran_Tips/Txt_tipsNum"}, Txt_NoItem{this, "Tran_Collect/Txt_NoItem"};
  Button Btn_DeleteAll{this, "Tran_Collect/Btn_DeleteAll"};
  Tran Tran_CollectList{this, "Tran_Collect/Tran_CollectList"};
  RowTemplate<SolCollectInfo> Sol_CollectInfo{this, "Tran_Collect/Sol_CollectInfo"};
  ScrollList<SolCollectInfo> mCollectInfoList{*this, Tran_CollectList, Sol_CollectInfo};

  Tran Tran_Right{this, "Tran_Collect/Tran_Right"};
  Text Txt_SelectName{this, "Tran_Collect/Tran_Right/Txt_SelectName"}, Txt_PosInfo{this, "Tran_Collect/Tran_Right/Txt_PosInfo"};
  Text Txt_Type{this, "Tran_Collect/Tran_Right/Txt_Type"};
  Button Btn_Go{this, "Tran_Collect/Tran_Right/Btn_Go"}, Btn_Share{this, "Tran_Collect/Tran_Right/Buttons/Btn_Share"};
  Button Btn_ChangeName{this, "Tran_Collect/Tran_Right/Buttons/Btn_ChangeName"};
  Button Btn_Delete{this, "Tran_Collect/Tran_Right/Buttons/Btn_Delete"};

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
