#pragma once
// The challenges, or in the season's autumn the barbarians, as AutumnManager::nowType says: first their sections, then the
// stations of one.
#include "engine/tween.h"
#include "features/challenges/SectionsScreen.h"
#include "features/challenges/SolCelticFrost.h"

class Page_AutumnAtk : public SectionsScreen {
protected:
  void OnLoadedUIObj() override;
  void refresh() override;

private:
  RowTemplate<SolCelticFrost> Sol_CelticFrost{this, "Tran_ActiveDic/Sol_CelticFrost"};
  ScrollList<SolCelticFrost> _forstScroll{*this, Tran_ActiveDicScrollArea, Sol_CelticFrost, sideBySide};
  bool showsChallenges_ = false;

  static void reopen();  // after a battle

  // --- the challenges: Page_AutumnAtk_challenges.cpp
  Tran Tran_BeatAdd{this, "Tran_Phases/Tran_BeatAdd"};
  Text Txt_BeatCountless{this, "Tran_Phases/Tran_BeatAdd/Txt_BeatCountless"};
  Button Img_BeatAddCount{this, "Tran_Phases/Tran_BeatAdd/Img_BeatAddCount"};
  const ConfigChallengeSection* challenge = nullptr;  // that is open

  void loadChallenges();
  void RefeshBeatInfo();
  void BeatItemClick(const ConfigChallengeSection& section);
  void RefrehRightInfo();
  void AddCountClick();
  void fightChallenge();

  // --- the barbarians: Page_AutumnAtk_barbarians.cpp
  Tran Tran_Danger{this, "Tran_Phases/Tran_Danger"};
  Slider Sld_Slide{this, "Tran_Phases/Tran_Danger/Sld_Slide"};
  Text Txt_count{this, "Tran_Phases/Tran_Danger/Txt_count"}, Txt_tiliTip{this, "Tran_Phases/Tran_Danger/Txt_tiliTip"};
  Image Img_Box{this, "Tran_Phases/Tran_Danger/Img_Box"}, Img_tishi{this, "Tran_Phases/Tran_Danger/Img_tishi"};
  Button Img_TiliAddCount{this, "Tran_Phases/Tran_Danger/Img_TiliAddCount"};
  const ConfigBarbarianSection* barbarian = nullptr;  // that is open
  Tween sequence;                                     // the box shakes

  void loadBarbarians();
  void RefreshDanger();
  void ActiveDicItemClick(const ConfigBarbarianSection& section);
  void RefreshDangerRightInfo();
  void BoxLoadSprite(bool opened, bool ready);
  void ClickBoxState();
  void fightBarbarians();
};
