#include "features/generals/PowerNumberChange.h"

void PowerNumberChange::show(std::int32_t power) {
  roll_.kill();
  rise_.kill();
  Txt_Score->setText(std::to_string(power_ = power));
  for (const ControlBase* part : {static_cast<const ControlBase*>(&upArrow), static_cast<const ControlBase*>(&downArrow),
                                  static_cast<const ControlBase*>(&numberUp)})
    part->setActive(false);
}

void PowerNumberChange::DoChange(std::int32_t power) {
  const auto from = power_, gained = power - from;
  if (gained == 0) return;
  show(from);
  power_ = power;
  roll_ = tween::counter(scope(), *Txt_Score, from, power, 2, [this](std::int64_t now) { Txt_Score->setText(std::to_string(now)); });

  const auto& arrow = gained > 0 ? upArrow : downArrow;
  arrow.setActive(true);
  numberUp.setActive(true);
  numberUp->setText(gained > 0 ? fmt::format("<color=#9CF33F>+{}</color>", gained) : fmt::format("<color=#FE2F2F>{}</color>", gained));
  rise_ = tween::run(scope(), *numberUp, 2.5, [this, &arrow](float part) {
            const float seen = part < 0.8f ? part / 0.8f : (1 - part) / 0.2f;
            numberUp->setAlpha(seen);
            arrow->setAlpha(seen);
            numberUp.node().setPosition({numberUp.node().position().x, 60 * part, 0});
          }).onDone([this, &arrow] {
    arrow.setActive(false);
    numberUp.setActive(false);
  });
}
