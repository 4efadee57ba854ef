#pragma once
// Tweens for scripts, which know them by kind. Code uses engine/tween.h.
#include <functional>
#include <vector>

#include "app/Singleton.h"
#include "engine/tween.h"

enum class ETweenType { Move = 0, LocalMove = 1, LocalMoveX = 2, LocalMoveY = 3, LocalMoveZ = 4, Fade = 5, Rotate = 6 };

class TweenHelper : public Singleton<TweenHelper> {
public:
  using Action = std::function<void()>;

  // The target is an object, or for Fade its image or text. Moves and turns take three values, the others one. What can't be
  // done is logged, and doesn't start. onStepComplete runs once, stepTime seconds after the start.
  static Tween ExecuteTween(ETweenType type, Object* target, const std::vector<float>& targetValue, double duration,
                            Ease easeType = Ease::Default, Action onComplete = {}, double stepTime = -1,
                            Action onStepComplete = {});

  static void ForbidTween(bool isTrue, bool isPauseAll, bool isKillAll);  // no new ones; what becomes of the others
  static void PauseAll() { tween::pauseAll(); }
  static void UnPauseAll() { tween::resumeAll(); }

private:
  friend Singleton;
  TweenHelper() = default;

  bool _isForbidTween = false;
};
