#pragma once
// An open section of the challenges, the barbarians or the matchless generals: a list of its stations, and details of the
// chosen one. Its layout is StationPanel.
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
    std::string lack;       // why the station is closed
    bool hasAward = false;  // an award is waiting there
  };
  void SetData(const Look& look, bool chosen);

  RowAction<> tapped;

protected:
  void OnLoadedUIObj() override;
};
using SolUnmatchedItem = SolAutumnItem;

class StationPanel : public layout::StationPanel<> {
public:
  // Returns how a station looks in the list.
  std::function<SolAutumnItem::Look(std::int32_t station)> look;
  std::function<bool(std::int32_t station)> mayChoose;  // returns false if the station is locked, after showing the reason
  std::function<void()> changed;                        // called after another station was chosen

  // `stationIds`: for example "1|2|3". Chooses the last open station, unless `keepsChoice` is true.
  void open(std::string_view stationIds, bool keepsChoice = false);
  std::int32_t chosen() const { return chosen_; }
  void refresh() { _LeftScroll.refill(); }

  struct Details {  // each text is a text key or the text itself
    std::string section, station, figure, enemy, advice, notice;
    std::string awards, certain;
  };
  void show(const Details& details);

private:
  ScrollList<SolAutumnItem> _LeftScroll{*this, Tran_LeftItemPos, Sol_AutumnItem};

  std::int32_t chosen_ = 0;
};
