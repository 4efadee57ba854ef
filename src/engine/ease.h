#pragma once
// Easing curves of animations: how a value changes from 0 to 1. "In" curves begin slowly, "Out" curves end slowly, "InOut" curves
// do both. Exceptions: "Back" curves leave the range 0 to 1 for a moment, OutBounce bounces at the end, and OutElastic swings
// around the end value.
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
