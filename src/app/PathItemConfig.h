#pragma once
// Settings for a camera flight along the BezierSpline of the same node: the duration, and where the camera looks.
#include "app/BezierSpline.h"
#include "engine/ease.h"

enum class LookType { None, Forword, Target };

class PathItemConfig : public Component {
public:
  // The following three times are in seconds.
  float moveDuration = 0;
  float showModelTime = 0;  // time from the start of the flight until CameraWalker::To() calls its callback `execute`
  float stopTime = 0;       // pause at the end of the flight

  Ease moveCurve = Ease::Linear;
  LookType lookType = LookType::Forword;
  float lookDuration = 1;  // seconds that the camera takes to turn to the target
  Ref<Node> Target;        // if null, the object named "target" is used

  const BezierSpline& spline() const { return node().getOrAdd<BezierSpline>(); }

protected:
  void onCreate() override;
};
