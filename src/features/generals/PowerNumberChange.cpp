/*
 * Keeps the target value in power_ and runs two animations towards it: roll_ counts the number,
 * and rise_ lifts and fades the difference. show() stops both.
 */
#include "features/generals/PowerNumberChange.h"

void PowerNumberChange::show(std::int32_t power) {
  roll_.kill();
  rise_.kill();
  power_ = power;
  Txt_Score.show(power);
  for (auto* part : {&upArrow.node(), &downArrow.node(), &numberUp.node()}) part->setActive(false);
}

void PowerNumberChange::DoChange(std::int32_t power) {
  // Starts from the last target, even if the number is still rolling towards it.
  const auto from = power_, gained = power - from;
  if (gained == 0) return;
  show(from);
  power_ = power;
  roll_ = tween::counter(scope(), *Txt_Score, from, power, 1, [this](std::int64_t now) { Txt_Score.show(now); });

  const auto& arrow = gained > 0 ? upArrow : downArrow;
  arrow.setActive(true);
  numberUp.setActive(true);
  Temp.show(fmt::format("{:+}", gained));
  Temp->setColor(gained > 0 ? Color{156, 243, 63} : Color{254, 47, 47});
  rise_ = tween::run(scope(), *Temp, 2.5, [this, &arrow](float part) {
    // The number moves up by `height`. If it moved further, it would cover the arrow button for the next general.
    constexpr float fadesFrom = 0.75f, height = 75;
    // Fades in until part 0.5, stays full until 0.75, then fades out: 0.25 and 0.875 both give
    // 0.5.
    const float seen = part < fadesFrom ? std::min(2 * part, 1.0f) : (1 - part) / (1 - fadesFrom);
    Temp->setAlpha(seen);
    Zhanli->setAlpha(seen);
    arrow->setAlpha(part < fadesFrom ? seen : 0);
    numberUp->setPosition({numberUp->position().x, height * part, 0});
  });
}
