#pragma once
// Last step of creating a lord (the player's character): tells the opening story. A tap at the end of the story, or on Skip,
// starts the game.
#include "layouts/Page_PreFace.h"

class Page_PreFace : public layout::Page_PreFace<> {
protected:
  void OnLoadedUIObj() override;

private:
  static void goOn();
};
