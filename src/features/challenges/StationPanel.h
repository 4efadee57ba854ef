#pragma once
// An open section of the challenges, the barbarians or the matchless: its stations in a list, and beside it the chosen one.
// Its layout is StationPanel.
#include "layouts/StationPanel.h"
#include "ui/RewardStrip.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

// A station in the list.
class SolAutumnItem : public layout::SolAutumnItem<> {
public:
  struct Look {
    std::string name;
    bool open = false;
    std::string lack;       // why it isn't
    bool hasAward = false;  // that waits to be taken
  };
  void SetData(const Look& look, bool chosen);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override;
};
using SolUnmatchedItem = SolAutumnItem;

class StationPanel : public layout::StationPanel<> {
public:
  // What its screen says about a station.
  std::function<SolAutumnItem::Look(std::int32_t station)> look;
  std::function<bool(std::int32_t station)> mayChoose;  // else it tells the player why not
  std::function<void()> changed;                        // another is chosen

  void open(std::string_view stationIds, bool keepsChoice = false);  // "1|2|3"; the furthest is chosen
  std::int32_t chosen() const { return chosen_; }
  void refresh() { _LeftScroll.refill(); }

  struct Details {  // texts are keys, or ready
    std::string section, station, figure, enemy, advice, notice;
    std::string awards, certain;
  };
  void show(const Details& details);

private:
  ScrollList<SolAutumnItem> _LeftScroll{*this, Tran_LeftItemPos, Sol_AutumnItem};

  std::int32_t chosen_ = 0;
};
