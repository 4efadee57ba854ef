#pragma once
// Shows what the player has gained. Each entry is a list of awards, shown on pages of ten. A tap shows the next page, then the
// next entry. After the last entry the guide continues.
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
  void acceleratePlay();  // does the same as a tap; the level-up screen calls it, too

protected:
  void OnLoadedUIObj() override;
  void refresh(const GeneralAwardData& entry) override;
  void OnRelease() override;

private:
  static constexpr std::size_t cellsOnPage = 10;

  std::optional<GeneralAwardData> GeneralData;  // the shown entry
  std::deque<GeneralAwardData> funcList;        // entries that wait
  std::vector<std::function<void()>> closers;   // callbacks of the entries, which run when the page closes
  std::vector<Ref<SolGeneralAwardItem>> cells;
  std::size_t _itemIndex = 0;    // the first award of the next page
  bool upGradeAndAward = false;  // the level-up screen is open, so the next awards wait
  bool mCheckSystemGuide = false;
  std::int32_t levelBefore_ = 0;  // the lord's level before the level-up

  void ShowFuncPanel(GeneralAwardData entry);
  bool ShowNextPage();
};
