#pragma once
// The challenges, or in the season's autumn the barbarians, as AutumnManager::nowType says: first their sections, then the
// stations of one.
#include "engine/tween.h"
#include "features/challenges/SectionsScreen.h"
#include "features/challenges/SolCelticFrost.h"
#include "layouts/Page_AutumnAtk.h"

class Page_AutumnAtk : public layout::Page_AutumnAtk<SectionsScreen> {
protected:
  void OnLoadedUIObj() override;
  void refresh() override;

private:
  ScrollList<SolCelticFrost> _forstScroll{*this, Tran_ActiveDicScrollArea, Sol_CelticFrost, sideBySide};
  bool showsChallenges_ = false;

  static void reopen();  // after a battle

  // --- the challenges: Page_AutumnAtk_challenges.cpp
  const ConfigChallengeSection* challenge = nullptr;  // that is open

  void loadChallenges();
  void RefeshBeatInfo();
  void BeatItemClick(const ConfigChallengeSection& section);
  void RefrehRightInfo();
  void AddCountClick();
  void fightChallenge();

  // --- the barbarians: Page_AutumnAtk_barbarians.cpp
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
