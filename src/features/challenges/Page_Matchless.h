#pragma once
// Screen for battles against the matchless generals, who are especially strong enemies. A battle costs tokens and stamina. First,
// the screen shows a card for each section. When the player selects a section, its generals appear.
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

// Shows an award that the player gets for every victory.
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
  const ConfigActiveCopy* section_ = nullptr;  // the section (group of battles) that is open

  bool isOpen(std::int32_t id) const;
  const ConfigUnmatchedWarriors* chosen() const;

  void RefreshDisgroup(const std::vector<std::int32_t>& passed);
  void BeatItemClick(const ConfigActiveCopy& section);
  bool CheckUnlock(std::int32_t id) const;
  void RefrehRightInfo();
  void GotoBattlePanel();
  void BuyLingPai();
};
