/*
 * Shows an attribute's old and new value as shares of its maximum and lets a slider creep from one
 * to the other. `AddTypeAtt` is the new total, not the increase.
 */
#include "features/generals/SolSynWarSuceedGrowAttItem.h"

#include <algorithm>

void SolSynWarSuceedGrowAttItem::SetInitSolSynWarSuceGrowAttItem(int OldTypeAtt, int AddTypeAtt, int MaxAtt,
                                                                 std::string_view attName) {
  constexpr float AddGrowAttImgW = 306, secondsForAll = 10;
  // Capped at a full bar: 130 of 120 gives 1. A maximum of 0 or less gives 0.
  const auto share = [MaxAtt](int value) { return MaxAtt > 0 ? std::min(float(value) / float(MaxAtt), 1.0f) : 0; };
  const float from = share(OldTypeAtt), to = share(AddTypeAtt);
  Txt_SynWarGrowAttName.say("SynWar_aptitude", LanguageManager::GetTextByKey(attName));
  Txt_SynWarGrowAttNum.show(fmt::format("{} / {}", AddTypeAtt, MaxAtt));
  Txt_SynWarAddGrowAttNum.show(fmt::format("{:+}", AddTypeAtt - OldTypeAtt));
  Img_SynWarGrowAttSliderOne.node().changeRect([&](Rect& rect) { rect.sizeDelta.x = AddGrowAttImgW * from; });
  Tran_addGrowAttEffctPos.setActive(OldTypeAtt < AddTypeAtt);

  // Stops the tween of an earlier call, which would otherwise go on moving the slider of a
  // refilled row.
  creep_.kill();
  // If the value hasn't risen, the slider goes straight to the new share and no tween starts.
  Tran_SynWarGrowAttSlider->setValue(std::min(from, to));
  if (from >= to) return;
  const auto fill = [this](float value) { Tran_SynWarGrowAttSlider->setValue(value); };
  // The time grows with the distance, so bars move at the same speed: from 0.25 to 0.4 takes 1.5
  // seconds.
  creep_ = tween::value(scope(), *Tran_SynWarGrowAttSlider, from, to, (to - from) * secondsForAll, fill).ease(Ease::Linear);
}
