#pragma once
// What the player has just gained, ten awards at a time. A tap shows the next ten, then the next entry; after the last one
// the guide goes on.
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
  void acceleratePlay();  // as a tap; also the level-up screen's way to go on

protected:
  void OnLoadedUIObj() override;
  void refresh(const GeneralAwardData& entry) override;
  void OnRelease() override;

private:
  static constexpr std::size_t cellsOnPage = 10;

  std::optional<GeneralAwardData> GeneralData;  // on display
  std::deque<GeneralAwardData> funcList;        // waiting
  std::vector<std::function<void()>> closers;   // of all entries that were shown
  std::vector<Ref<SolGeneralAwardItem>> cells;
  std::size_t _itemIndex = 0;    // the first award of the next page
  bool upGradeAndAward = false;  // the level-up screen is open: the next awards wait for it
  bool mCheckSystemGuide = false;
  std::int32_t levelBefore_ = 0;  // the lord's, before he rose

  void ShowFuncPanel(GeneralAwardData entry);
  bool ShowNextPage();
};
