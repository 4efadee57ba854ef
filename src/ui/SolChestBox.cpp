#include "ui/SolChestBox.h"

#include "engine/rotation.h"
#include "ui/TextColorManager.h"

void SolChestBox::placeAt(float part) {
  node().changeRect([part](Rect& rect) {
    rect.anchorMin = rect.anchorMax = {part, 0.5f};
    rect.anchoredPosition = {0, 0};
  });
}

void SolChestBox::show(std::string_view mark, State state, Look look) {
  Txt_AddChest_0.show(std::string(mark));
  Txt_AddChest_0->setColor(TextColorManager::GetColorByIndex(state == State::Ready ? textColor::white : textColor::gray));
  Img_Chest_0.show(state == State::Opened ? look.opened : look.closed, false, state == State::Closed);
  Tran_Eff_0.setActive(state == State::Ready);
  if (_shakeSequence.running() == (state == State::Ready)) return;
  _shakeSequence.kill();
  Img_Chest_0.node().setRotation(rotation::fromDegrees({0, 0, 0}));
  if (state != State::Ready) return;
  const auto turn = [this](float degrees, double seconds) {
    return tween::rotate(scope(), Img_Chest_0.node(), {0, 0, degrees}, seconds);
  };
  std::vector<Tween> steps{tween::pause(2)};
  for (int i = 0; i < 3; ++i)
    for (const auto& step : {turn(10, 0.06), turn(-10, 0.12), turn(0, 0.06)}) steps.push_back(step);
  _shakeSequence = tween::sequence(scope(), std::move(steps)).ease(Ease::InQuad).repeat(-1);
}
