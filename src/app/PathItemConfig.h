#pragma once
// One flight of a camera: along the spline on the same object, how fast, and where it looks.
#include "app/BezierSpline.h"
#include "engine/ease.h"

enum class LookType { None, Forword, Target };

class PathItemConfig : public Component {
public:
  // Seconds.
  float moveDuration = 0;
  float showModelTime = 0;  // after its beginning something is to be shown
  float stopTime = 0;       // it rests at the end

  Ease moveCurve = Ease::Linear;
  LookType lookType = LookType::Forword;
  float lookDuration = 1;  // until it looks at the target
  Ref<Node> Target;        // without one: the object named "target"

  const BezierSpline& spline() const { return node().getOrAdd<BezierSpline>(); }

protected:
  void onCreate() override;
};
