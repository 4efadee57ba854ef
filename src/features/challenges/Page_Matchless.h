#pragma once
// The matchless generals. A battle against one of them costs tokens and stamina. Shows the sections first, then the generals
// of one section.
#include "features/challenges/AmountPanel.h"
#include "features/challenges/SectionCard.h"
#include "features/challenges/SectionsScreen.h"
#include "layouts/Page_Matchless.h"
#include "ui/Rows.h"

struct ConfigActiveCopy;
struct ConfigUnmatchedWarriors;

class SolMatchlessItem : public SectionCard {
public:
  void InitData(const ConfigActiveCopy& Section);
};

// An award that every victory brings.
class SolLevelGet : public layout::SolLevelGet<> {
public:
  void show(const CLS_AwardItem& award);
};

class Page_Matchless : public layout::Page_Matchless<SectionsScreen> {
protected:
  void OnLoadedUIObj() override;
  void refresh() override;

private:
  ScrollList<SolMatchlessItem> _forstScroll{*this, Tran_ActiveDicScrollArea, Sol_MatchlessItem, sideBySide};
  Rows<SolLevelGet> nessaryList{Tran_LevelGet};

  std::vector<std::int32_t> HasPass;
  const ConfigActiveCopy* section_ = nullptr;  // the open section

  bool isOpen(std::int32_t id) const;
  const ConfigUnmatchedWarriors* chosen() const;

  void RefreshDisgroup(const std::vector<std::int32_t>& passed);
  void BeatItemClick(const ConfigActiveCopy& section);
  bool CheckUnlock(std::int32_t id) const;
  void RefrehRightInfo();
  void GotoBattlePanel();
  void BuyLingPai();
};
