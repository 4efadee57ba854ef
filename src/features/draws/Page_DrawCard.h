#pragma once
// Lies over the hall in which the generals of a draw appear: their names, a way to skip it, and the way back.
#include "features/draws/Solflagfab.h"
#include "layouts/Page_DrawCard.h"

class Page_DrawCard : public layout::Page_DrawCard<> {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  bool back() override { return true; }  // not before he has seen whom he won: its buttons lead on

private:
  std::vector<Ref<Solflagfab>> flags_;

  void addFlag(const CardShowInfo& card, double closeTime);
  void OnWarrior_ActorEnd();
};
