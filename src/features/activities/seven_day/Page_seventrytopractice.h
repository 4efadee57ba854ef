#pragma once
// Screen of the activity for a player's first seven days. Each day has several kinds of tasks, and goods at a reduced price.
#include "features/activities/seven_day/SolsevenPtitleitemthree.h"
#include "layouts/Page_seventrytopractice.h"
#include "layouts/SevenDayTab.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"
#include "ui/TextColorManager.h"

struct ConfigActivity7Day;

// Tab for a day, or for a kind of task within the day.
class SevenDayTab : public layout::SevenDayTab<> {
public:
  struct Look {
    std::string name;
    bool chosen, news;
    int chosenColor = textColor::white;
  };
  void SetData(const Look& look, std::function<void()> tapped);  // a tab without a callback is locked
};

class Page_seventrytopractice : public layout::Page_seventrytopractice<> {
protected:
  void OnLoadedUIObj() override;

private:
  Rows<SevenDayTab> days_{Sol_sevenPtitleitemone}, kinds_{Sol_sevenPtitleitemtwo};

  ScrollList<SolsevenPtitleitemthree> _scroll{
      *this, Tran_sevenTitletwo, Sol_sevenPtitleitemthree, {.cellsize = glm::vec2(890, 170)}};

  const ConfigActivity7Day* CurSevenDayHalffareconfig = nullptr;  // the goods at a reduced price

  void showTimeLeft();
  void InitInterFaceData();
  void showTabs();
  void showTasks();
  void showOffer(const CLS_TaskInfo& offer);
};
