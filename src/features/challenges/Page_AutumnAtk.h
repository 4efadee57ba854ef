#pragma once
// Shows either the challenges or the battles against barbarians, depending on AutumnManager::nowType. First, the screen shows a
// card for each section. When the player selects a section, its stations (enemy armies) appear.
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

  static void reopen();  // opens the screen again after a battle

  // --- challenges: Page_AutumnAtk_challenges.cpp
  const ConfigChallengeSection* challenge = nullptr;  // the section (group of battles) that is open

  void loadChallenges();
  void RefeshBeatInfo();
  void BeatItemClick(const ConfigChallengeSection& section);
  void RefrehRightInfo();
  void AddCountClick();
  void fightChallenge();

  // --- barbarians: Page_AutumnAtk_barbarians.cpp
  const ConfigBarbarianSection* barbarian = nullptr;  // the section (group of battles) that is open
  Tween sequence;                                     // shakes the award box while the player can open it

  void loadBarbarians();
  void RefreshDanger();
  void ActiveDicItemClick(const ConfigBarbarianSection& section);
  void RefreshDangerRightInfo();
  void BoxLoadSprite(bool opened, bool ready);
  void ClickBoxState();
  void fightBarbarians();
};
