#pragma once
// The matchless: famous generals, challenged for tokens and stamina. First their sections, then the generals of one.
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

// What a victory is sure to bring.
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
  const ConfigActiveCopy* section_ = nullptr;  // that is open

  bool isOpen(std::int32_t id) const;
  const ConfigUnmatchedWarriors* chosen() const;

  void RefreshDisgroup(const std::vector<std::int32_t>& passed);
  void BeatItemClick(const ConfigActiveCopy& section);
  bool CheckUnlock(std::int32_t id) const;
  void RefrehRightInfo();
  void GotoBattlePanel();
  void BuyLingPai();
};
