#pragma once
// Who defends a treasure: players' armies, or else its guard. It is given the treasure's uid.
#include "protocol/world/Thunt.h"
#include "ui/ScrollList.h"

class Com_HeroHeadIcon;

class SolThuntDefList : public UIBase {
public:
  void InitData(const CLS_TreasureArmy& data, int countryId);
  void InitCfg(std::int64_t TreasureUid);  // the guard

private:
  Image Img_HeadIcon{this, "Img_HeadIcon"}, Img_Coutry{this, "Img_Coutry"};
  Text Txt_Text2{this, "Txt_Text2"}, Txt_Text3{this, "Txt_Text3"}, Txt_T5{this, "Txt_T5"};
  Tran Tran_RankAward{this, "Tran_RankAward"};

  void show(const std::string& head, int countryId, const std::string& name, const std::string& clan);
  Com_HeroHeadIcon& addGeneral();
};

class Page_ThuntDef : public UIRefreshed<std::int64_t> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::int64_t& TreasureUid) override;

private:
  Tran Tran_ErjiDing{this, "info/Tran_ErjiDing"}, Tran_Info{this, "List/Tran_Info"};
  Button Btn_Close{this, "info/Btn_Close"};
  Text Txt_DefNum2{this, "List/Txt_DefNum2"};
  RowTemplate<SolThuntDefList> Sol_ThuntDefList{this, "List/Sol_ThuntDefList"};
  ScrollList<SolThuntDefList> mScroll{*this, Tran_Info, Sol_ThuntDefList, {.childOnTouch = true}};

  void show(const G2C_Thunt_ListSeize& answer);
};
