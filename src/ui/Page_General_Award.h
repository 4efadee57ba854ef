#pragma once
// A pop-up that shows which awards the player has received, ten on each page. A tap shows the next page. After the last page, a
// tap shows the awards that have arrived in the meantime, or closes the pop-up.
#include <deque>
#include <optional>

#include "data/GeneralAwardData.h"
#include "layouts/Page_General_Award.h"

class SolGeneralAwardItem : public layout::SolGeneralAwardItem<> {
public:
  void setinfo(const CLS_AwardItem& award);
};

class Page_General_Award : public layout::Page_General_Award<UIRefreshed<GeneralAwardData>> {
public:
  void acceleratePlay();  // does the same as a tap on the pop-up
  // Returns false if the pop-up is only open because it has opened the level-up screen.
  bool showsAwards() const { return GeneralData.has_value(); }

protected:
  void OnLoadedUIObj() override;
  void refresh(const GeneralAwardData& entry) override;
  void OnRelease() override;

private:
  static constexpr std::size_t cellsOnPage = 10;

  std::optional<GeneralAwardData> GeneralData;  // the awards that are shown now
  std::deque<GeneralAwardData> funcList;        // awards to show later
  std::vector<std::function<void()>> closers;   // callbacks that run when the pop-up closes
  std::vector<Ref<SolGeneralAwardItem>> cells;
  std::size_t _itemIndex = 0;    // index of the first award on the next page
  bool upGradeAndAward = false;  // true after a level-up: the next awards are shown when the level-up screen closes
  bool mCheckSystemGuide = false;
  std::int32_t levelBefore_ = 0;  // the player's level before the level-up

  void ShowFuncPanel(GeneralAwardData entry);
  bool ShowNextPage();
};
