/*
 * Declares the panel with two scrolling damage lists, one for the player's army and one for the
 * enemy's, and the row type that both use. Each list makes its rows from its own template and gets
 * its contents from showSide(), which fills a row through SetTroopsWarItem().
 */
#pragma once
// Statistics after a battle: the damage that each general of both sides has dealt to armies.
#include "battle/control/battle_types.h"
#include "layouts/Page_BattleSettlement.h"
#include "protocol/battle/Arena.h"
#include "ui/ScreenPart.h"
#include "ui/ScrollList.h"

struct BattleArmyData;
struct GroupInfo;

class SolMyEndBattle : public UIBase {  // row for a general of either side
public:
  void SetTroopsWarItem(const GroupInfo& general, Battle::ADCampType side, int max) const;

private:
  Image Img_WarFrame{this, "Tran_IconDi/Img_WarFrame"}, Img_WarIcon{this, "Tran_IconDi/Img_WarIcon"};
  Text Txt_NameWarr{this, "Txt_NameWarr"};
  Image Img_Slider{this, "Image/Img_Slider"};
  Text Txt_ShanghaiMy{this, "Txt_ShanghaiMy"};
};

using SettlementScreen = layout::Page_BattleSettlement<UIRefreshed<G2C_ArenaMatch_Balance>>;

class BattleStatistics : public ScreenPart<SettlementScreen> {
public:
  using ScreenPart::ScreenPart;
  void load() override;

private:
  // The templates must stay above the lists: members are initialised in the order of their
  // declaration, and each list takes its template in its initialiser.
  RowTemplate<SolMyEndBattle> Sol_MyEndBattle{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Tran_MyOcon/Sol_MyEndBattle"};
  RowTemplate<SolMyEndBattle> Sol_DefEndBattle{&screen, "Tran_Detail/Imageb/Tran_HeadDec/Tran_DefOcon/Sol_DefEndBattle"};

  ScrollList<SolMyEndBattle> MyScroll{screen, screen.Tran_MyOcon, Sol_MyEndBattle, {.childOnTouch = true}};
  ScrollList<SolMyEndBattle> DefScroll{screen, screen.Tran_DefOcon, Sol_DefEndBattle, {.childOnTouch = true}};

  void OnStatistics();
  void show(bool statistics);
  static void showSide(ScrollList<SolMyEndBattle>& list, const BattleArmyData& army, Battle::ADCampType side);
};
