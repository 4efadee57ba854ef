#pragma once
// Panel that shows one section of the challenges, the barbarians or the matchless generals: a list of its stations (enemy
// armies), and details of the selected station.
#include "layouts/StationPanel.h"
#include "ui/RewardStrip.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

// Row in the list of stations.
class SolAutumnItem : public layout::SolAutumnItem<> {
public:
  struct Look {
    std::string name;
    bool open = false;
    std::string lack;       // text with the level that the player must reach first; empty: no text
    bool hasAward = false;  // the player can claim an award for this station
  };
  void SetData(const Look& look, bool chosen);

  RowAction<> tapped{this, Img_Attack};
};
using SolUnmatchedItem = SolAutumnItem;

class StationPanel : public layout::StationPanel<> {
public:
  // Returns the data that the list shows for a station.
  std::function<SolAutumnItem::Look(std::int32_t station)> look;
  std::function<bool(std::int32_t station)> canChoose;  // if the station can't be selected, shows the reason and returns false
  std::function<void()> changed;                        // called when a station is selected; must call show()

  // Shows a list of stations, such as "1|2|3", and selects the last unlocked station, or the first if all are locked.
  // `keepsChoice`: the current station stays selected if it is in the list.
  void open(std::string_view stationIds, bool keepsChoice = false);
  std::int32_t chosen() const { return chosen_; }
  void refresh() { _LeftScroll.refill(); }

  struct Details {
    std::string section, station, figure, enemy, advice, notice;  // `figure` is a sprite, the others are texts or text keys
    std::string awards, guaranteed;                               // awards such as "21_1001_5|2_0_100" (type, id, count)
  };
  void show(const Details& details);

private:
  ScrollList<SolAutumnItem> _LeftScroll{*this, Tran_LeftItemPos, Sol_AutumnItem};

  std::int32_t chosen_ = 0;
};
