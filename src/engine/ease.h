#pragma once
// Easing curves of animations: how a value changes from 0 to 1. "In" curves begin slowly, "Out" curves end slowly, "InOut" curves
// do both.
enum class Ease {
  Linear,
  InSine,
  OutSine,
  InOutSine,
  InQuad,
  OutQuad,
  InOutQuad,
  InCubic,
  OutCubic,
  InOutCubic,
  InBack,
  OutBack,
  InOutBack,
  OutBounce,
  OutElastic,
  Default = OutQuad
};

float eased(Ease ease, float part);
