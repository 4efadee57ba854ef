#pragma once
// Panel that shows one section of the challenges, the barbarians or the matchless generals: a list of its stations (enemy
// armies), and details of the selected station. Its layout is StationPanel.
#include "layouts/StationPanel.h"
#include "ui/RewardStrip.h"
#include "ui/RowAction.h"
#include "ui/ScrollList.h"

// Row for a station in the list.
class SolAutumnItem : public layout::SolAutumnItem<> {
public:
  struct Look {
    std::string name;
    bool open = false;
    std::string lack;       // text that says why the station is locked
    bool hasAward = false;  // the player can claim an award for this station
  };
  void SetData(const Look& look, bool chosen);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override;
};
using SolUnmatchedItem = SolAutumnItem;

class StationPanel : public layout::StationPanel<> {
public:
  // Returns the data that the list shows for a station.
  std::function<SolAutumnItem::Look(std::int32_t station)> look;
  std::function<bool(std::int32_t station)> mayChoose;  // returns false if the station is locked, after showing the reason
  std::function<void()> changed;                        // called when a station is selected; the screen then shows its details

  // Shows the list of stations. `stationIds`: for example "1|2|3". Selects the last unlocked station. But if `keepsChoice` is
  // true and the list contains the station that was selected before, this station stays selected.
  void open(std::string_view stationIds, bool keepsChoice = false);
  std::int32_t chosen() const { return chosen_; }
  void refresh() { _LeftScroll.refill(); }

  struct Details {  // texts or text keys, except for `figure`, a sprite
    std::string section, station, figure, enemy, advice, notice;
    std::string awards, guaranteed;
  };
  void show(const Details& details);

private:
  ScrollList<SolAutumnItem> _LeftScroll{*this, Tran_LeftItemPos, Sol_AutumnItem};

  std::int32_t chosen_ = 0;
};
