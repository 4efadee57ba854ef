#pragma once
// The matchless: famous generals, challenged for tokens and stamina. First their sections, then the generals of one.
#include "features/challenges/AmountPanel.h"
#include "features/challenges/SectionCard.h"
#include "features/challenges/SectionsScreen.h"
#include "ui/Rows.h"

struct ConfigActiveCopy;
struct ConfigUnmatchedWarriors;

class SolMatchlessItem : public SectionCard {
public:
  void InitData(const ConfigActiveCopy& Section);
};

// What a victory is sure to bring.
class SolLevelGet : public UIBase {
public:
  void show(const CLS_AwardItem& award);

private:
  Image Img_Levelicon{this, "Img_Levelicon"};
  Text Txt_levelCount{this, "Txt_levelCount"};
};

class Page_Matchless : public SectionsScreen {
protected:
  void OnLoadedUIObj() override;
  void refresh() override;

private:
  RowTemplate<SolMatchlessItem> Sol_MatchlessItem{this, "Tran_ActiveDic/Sol_MatchlessItem"};
  ScrollList<SolMatchlessItem> _forstScroll{*this, Tran_ActiveDicScrollArea, Sol_MatchlessItem, sideBySide};
  RowTemplate<SolLevelGet> Tran_LevelGet{this, "Tran_Phases/Tran_Levelyin/Tran_LevelGet"};
  Rows<SolLevelGet> nessaryList{Tran_LevelGet};
  Text Txt_EnergyUse{this, "Tran_Phases/Txt_EnergyUse"}, Txt_wushuangtxt{this, "Tran_Phases/Txt_wushuangtxt"};
  Button Img_Matchshop{this, "Tran_Phases/Img_Matchshop"};
  Control<AmountPanel> Tran_Use_Item{this, "Tran_Use_Item"};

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
