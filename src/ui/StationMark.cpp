/*
 * Draws a level's icon from a Look that the derived class supplies, and sends taps to that class's
 * OnClick().
 */
#include "ui/StationMark.h"

#include "engine/split.h"
#include "resources/LoadSpriteManager.h"

void StationMark::OnLoadedUIObj() {
  setOnClick([this] { OnClick(); }, Btn_Station);
}

void StationMark::show(const Look& look) {
  using enum EStationState;
  mStationState = look.state;
  auto place = splitInts(look.position, '|');
  // Missing coordinates become 0, so both reads below stay within the vector.
  place.resize(2);
  node().changeRect([&](Rect& rect) {
    rect.anchorMin = rect.anchorMax = {0, 1};
    // The data counts y downwards, the anchored position upwards: "120|80" becomes (120, -80).
    rect.anchoredPosition = {place[0], -place[1]};
  });
  Txt_StationName.show(look.name);

  auto& sprites = MainManager::LoadSprite();
  Btn_Station1.show(look.picture, true, look.state == 不可战斗);
  for (int i = 0; const auto& star : stars_)
    sprites.setImageSprite(*star, look.stars >> i++ & 1 ? "ui_common_icon_star1" : "ui_common_icon_star2");
  Tran_Star.setActive(look.state == 已通关);
  Img_Lock.setActive(look.state == 不可战斗);
  Tran_Effect.setActive(look.state == 未通关可战斗);
}
