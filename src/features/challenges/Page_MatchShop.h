#pragma once
// The shop of the matchless: a page for each arm, and on it a tab for each kind of thing that it has.
#include "features/challenges/AmountPanel.h"
#include "protocol/battle/Unmatched.h"
#include "ui/RowAction.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/SolBtnTag.h"

struct ConfigShopUnmatched;

enum class ProfessionFlag { Infantry = 1, Sowar = 2, Archer = 3, Stage = 4 };
enum class ProfessionSubTitle { Weapon = 101, Armour = 102, Helmet = 103, Caliga = 104, All = 201 };
using SolMatchLeftTitle = SolBtnTag;
using SolMatchTopTitle = SolBtnTag;

class SolMatchStoreItem : public UIBase {
public:
  void InitData(const ConfigShopUnmatched& shopitem, int value);  // `value`: how many are left

  RowAction<> buy;

protected:
  void OnLoadedUIObj() override;

private:
  Control<SolAwordItem> Img_Item{this, "Img_Item"};
  Text Txt_Name{this, "Txt_Name"}, Txt_LevelName{this, "Txt_LevelName"}, Txt_Price{this, "Txt_Price"},
      Txt_State{this, "Txt_State"};
  Image Img_Currency{this, "Img_Currency"}, Btn_Buy{this, "Btn_Buy"};
};

class Page_MatchShop : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_Title_Top{this, "Tran_Title_Top"}, Tran_Main_Info{this, "Tran_Main_Info"};
  RowTemplate<SolMatchLeftTitle> Sol_MatchLeftTitle{this, "Tran_MainTitle/Sol_MatchLeftTitle"};
  RowTemplate<SolMatchTopTitle> Sol_MatchTopTitle{this, "Tran_Title_Sub/Sol_MatchTopTitle"};
  Rows<SolBtnTag> _leftList{Sol_MatchLeftTitle}, _topList{Sol_MatchTopTitle};
  RowTemplate<SolMatchStoreItem> Sol_MatchStoreItem{this, "Sol_MatchStoreItem"};
  ScrollList<SolMatchStoreItem> MiddleMainScroll{*this, Tran_Main_Info, Sol_MatchStoreItem, {.ConstraintCount = 2}};
  Text Txt_micon1{this, "Tran_MoneyPar/Img_micon1/Txt_micon1"}, Txt_micon2{this, "Tran_MoneyPar/Img_micon2/Txt_micon2"};
  Control<AmountPanel> Tran_Use_Item{this, "Tran_Use_Item"};

  OrderedMap<std::int32_t, std::int32_t> CanBuyCount;
  ProfessionFlag _firstFlag = ProfessionFlag::Infantry;
  std::vector<ProfessionSubTitle> strKey;  // the page's tabs

  void ToSubTitle(ProfessionFlag Firstkey);
  void TopFlagClick(std::size_t tab);
  void RefreshShop(const CLS_UnmatchedShopInfo& shop);
  void ToBuyStoreClick(const ConfigShopUnmatched& goods);
  void TubuyCLick(const ConfigShopUnmatched& goods, int amount);
};
