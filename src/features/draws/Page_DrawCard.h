#pragma once
// Screen over the 3D scene with the generals that the player has just won (DrawCardManager). Shows the generals' names, and
// buttons to skip or leave the scene.
#include "features/draws/Solflagfab.h"
#include "layouts/Page_DrawCard.h"

class Page_DrawCard : public layout::Page_DrawCard<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  // Ignores the back key. The player leaves with the screen's buttons, after he has seen the generals.
  bool back() override { return true; }

private:
  std::vector<Ref<Solflagfab>> flags_;

  void addFlag(const CardShowInfo& card, double closeTime);
  void OnWarrior_ActorEnd();
};
