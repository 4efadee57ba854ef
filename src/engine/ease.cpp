/*
 * Computes the easing curves from basic "in" formulas: out() turns one around, and inOut() joins a
 * half-size copy of both forms. Bounce and elastic have formulas of their own, already in their
 * "out" form.
 */
#include "engine/ease.h"

#include <cmath>
#include <numbers>

namespace {

constexpr float pi = std::numbers::pi_v<float>;

float sine(float part) { return 1 - std::cos(part * pi / 2); }
float quad(float part) { return part * part; }
float cubic(float part) { return part * part * part; }
// Goes below 0 at first: at 0.5 it gives 0.25 * (1.35079 - 1.70158), about -0.088.
float back(float part) { return part * part * (2.70158f * part - 1.70158f); }

// Four parabolas that meet at height 1, as 2.75 * 2.75 = 7.5625. The added constants are the
// lowest points of the last three.
float bounce(float part) {
  constexpr float strength = 7.5625f, span = 2.75f;
  if (part < 1 / span) return strength * part * part;
  if (part < 2 / span) return strength * quad(part - 1.5f / span) + 0.75f;
  if (part < 2.5f / span) return strength * quad(part - 2.25f / span) + 0.9375f;
  return strength * quad(part - 2.625f / span) + 0.984375f;
}

float out(float (*in)(float), float part) { return 1 - in(1 - part); }
float inOut(float (*in)(float), float part) { return part < 0.5f ? in(2 * part) / 2 : 1 - in(2 - 2 * part) / 2; }

}  // namespace

float eased(Ease ease, float part) {
  // Makes both ends exact: at 1, the formula of OutElastic would give about 1.0005.
  if (part <= 0 || part >= 1) return part <= 0 ? 0.0f : 1.0f;
  switch (ease) {
    case Ease::Linear: return part;
    case Ease::InSine: return sine(part);
    case Ease::OutSine: return out(sine, part);
    case Ease::InOutSine: return inOut(sine, part);
    case Ease::InQuad: return quad(part);
    case Ease::OutQuad: return out(quad, part);
    case Ease::InOutQuad: return inOut(quad, part);
    case Ease::InCubic: return cubic(part);
    case Ease::OutCubic: return out(cubic, part);
    case Ease::InOutCubic: return inOut(cubic, part);
    case Ease::InBack: return back(part);
    case Ease::OutBack: return out(back, part);
    case Ease::InOutBack: return inOut(back, part);
    case Ease::OutBounce: return bounce(part);
    case Ease::OutElastic: return std::pow(2.0f, -10 * part) * std::sin((part - 0.075f) * 2 * pi / 0.3f) + 1;
  }
  return part;
}
