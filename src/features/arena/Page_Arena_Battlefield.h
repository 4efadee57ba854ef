#pragma once
// The player's fights in the arena, and those against his defenders.
#include "protocol/battle/Arena.h"
#include "ui/ScrollList.h"
#include "ui/UIBase.h"

class SolArenaBattlefield : public UIBase {
public:
  void SetLabel(const CLS_ArenaBattleReport& rInfo);

protected:
  void OnLoadedUIObj() override;

private:
  Button Btn_replaye{this, "Btn_replaye"};
  Image Img_att{this, "Img_att"}, Img_def{this, "Img_def"}, Img_up{this, "Img_up"}, Img_down{this, "Img_down"};
  Image Img_defHead{this, "Img_defHead"};
  Text Txt_defTip{this, "Txt_defTip"}, Txt_defName{this, "Txt_defName"};
  Text Txt_Result{this, "Txt_Result"}, Txt_Store{this, "Txt_Store"}, Txt_rankChange{this, "Txt_rankChange"};
};

class Page_Arena_Battlefield : public UIRefreshed<G2C_ArenaBattleReport> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const G2C_ArenaBattleReport& answer) override;

private:
  Button Btn_Close{this, "Btn_Close"}, Btn_Close1{this, "Btn_Close1"};
  Tran Tran_rect{this, "Tran_rect"}, Tran_erji{this, "Tran_erji"};
  Text Txt_NoReports{this, "Txt_NoReports"};
  RowTemplate<SolArenaBattlefield> Sol_Arena_Battlefield{this, "Sol_Arena_Battlefield"};
  ScrollList<SolArenaBattlefield> BattleItemScroll{*this, Tran_rect, Sol_Arena_Battlefield};
};
