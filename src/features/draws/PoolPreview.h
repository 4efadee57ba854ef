/*
 * Declares a preview that holds one pool's generals and shows them through five tabs. A call to
 * open() replaces the generals, and each tab then filters the same list.
 */
#pragma once
// Lists the generals in a pool, the best ones first. The player can buy random generals from the pool.
#include <array>

#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Com_WarriorAttributeShow;
struct ConfigDraw;

class PoolPreview : public UIBase {
public:
  void open(const ConfigDraw& pool);

protected:
  void OnLoadedUIObj() override;

private:
  // The values are positions in titles_, so both must keep the same order: Others is 4 and belongs
  // to titles_[4].
  enum class Filter { All, Legendary, Epic, Rare, Others };

  Button Btn_ClosePreview{this, "Btn_ClosePreview"};
  std::array<Toggle, 5> titles_{{{this, "Tran_Titles/Btn_Title_All"},
                                 {this, "Tran_Titles/Btn_Title_ChuanQi"},
                                 {this, "Tran_Titles/Btn_Title_Shishi"},
                                 {this, "Tran_Titles/Btn_Title_JingLiang"},
                                 {this, "Tran_Titles/Btn_Title_Others"}}};
  Tran Tran_WarriorScrollView{this, "Tran_WarriorScrollView"};

  ScrollList<Com_HeroHeadIconBig> heads_{*this, Tran_WarriorScrollView, {.cellsize = glm::vec2(142, 184), .ConstraintCount = 5}};
  std::vector<CLS_WarriorInfo> generals_;  // best first
  // Null until a head is tapped for the first time; later taps reuse the card.
  Ref<Com_WarriorAttributeShow> card_;

  static Filter filterOf(const CLS_WarriorInfo& general);
  void show(Filter filter);
};
