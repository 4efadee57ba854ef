#pragma once
// Shop where players pay with the currencies that they win in battles against matchless generals (Page_Matchless). Infantry,
// cavalry and archers each have a page with equipment. The last page contains other goods.
#include "features/challenges/AmountPanel.h"
#include "layouts/Page_MatchShop.h"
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

class SolMatchStoreItem : public layout::SolMatchStoreItem<> {
public:
  void InitData(const ConfigShopUnmatched& shopitem, int value);  // `value`: how many the player can still buy; -1: no limit

  RowAction<> buy{this, Btn_Buy};
};

class Page_MatchShop : public layout::Page_MatchShop<> {
protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolMatchLeftTitle> Sol_MatchLeftTitle{this, "Tran_MainTitle/Sol_MatchLeftTitle"};
  RowTemplate<SolMatchTopTitle> Sol_MatchTopTitle{this, "Tran_Title_Sub/Sol_MatchTopTitle"};
  Rows<SolBtnTag> _leftList{Sol_MatchLeftTitle}, _topList{Sol_MatchTopTitle};
  ScrollList<SolMatchStoreItem> MiddleMainScroll{*this, Tran_Main_Info, Sol_MatchStoreItem, {.ConstraintCount = 2}};

  OrderedMap<std::int32_t, std::int32_t> CanBuyCount;
  ProfessionFlag _firstFlag = ProfessionFlag::Infantry;
  std::vector<ProfessionSubTitle> strKey;  // tabs of the current page

  void ToSubTitle(ProfessionFlag Firstkey);
  void TopFlagClick(std::size_t tab);
  void RefreshShop(const CLS_UnmatchedShopInfo& shop);
  void showMoney();
  void ToBuyStoreClick(const ConfigShopUnmatched& goods);
  void TubuyCLick(const ConfigShopUnmatched& goods, int amount);
};
