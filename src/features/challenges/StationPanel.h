#pragma once
// An open section of the challenges, the barbarians or the matchless: its stations in a list, and beside it the chosen one.
// Its layout is StationPanel.
#include "ui/RewardStrip.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

// A station in the list.
class SolAutumnItem : public UIBase {
public:
  struct Look {
    std::string name;
    bool open = false;
    std::string lack;  // why it isn't
  };
  void SetData(const Look& look, bool chosen);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_Attack{this, "Img_Attack"}, Img_Select{this, "Img_Attack/Img_Select"}, Img_Sock{this, "Img_Attack/Img_Sock"};
  Text Txt_Name{this, "Img_Attack/Txt_Name"}, Txt_locklevel{this, "Img_Attack/Txt_locklevel"};
};
using SolUnmatchedItem = SolAutumnItem;

class StationPanel : public UIBase {
public:
  // What its screen says about a station.
  std::function<SolAutumnItem::Look(std::int32_t station)> look;
  std::function<bool(std::int32_t station)> mayChoose;  // else it tells the player why not
  std::function<void()> changed;                        // another is chosen

  void open(std::string_view stationIds);  // "1|2|3"; the furthest is chosen
  std::int32_t chosen() const { return chosen_; }

  struct Details {  // texts are keys, or ready
    std::string section, station, figure, enemy, advice, notice;
    std::string awards, certain;
  };
  void show(const Details& details);

  Button Btn_Go{this, "Tran_Middle/Btn_Go"};

private:
  Tran Tran_LeftItemPos{this, "Tran_LeftItemPos"}, Tran_Middle{this, "Tran_Middle"};
  RowTemplate<SolAutumnItem> Sol_AutumnItem{this, "Sol_AutumnItem"};
  ScrollList<SolAutumnItem> _LeftScroll{*this, Tran_LeftItemPos, Sol_AutumnItem};
  Image Img_Heropos{this, "Tran_Middle/Img_Heropos"};
  Text Txt_AtkName{this, "Tran_Middle/Txt_AtkName"}, Txt_Difficulty{this, "Tran_Middle/Txt_Difficulty"};
  Text Txt_DefInfo{this, "Tran_Middle/Txt_DefInfo"}, Txt_Heroname{this, "Tran_Middle/Txt_Heroname"};
  Text Txt_helpinfo{this, "Tran_Middle/Txt_helpinfo"};
  Control<RewardStrip> Scrr_Reward{this, "Tran_Middle/Scrr_Reward"};

  std::int32_t chosen_ = 0;
};
