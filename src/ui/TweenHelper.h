#pragma once
// Starts tweens (animations of a node) for scripts. C++ code uses engine/tween.h instead.
#include <functional>
#include <vector>

#include "app/Singleton.h"
#include "engine/tween.h"

enum class ETweenType { Move = 0, LocalMove = 1, LocalMoveX = 2, LocalMoveY = 3, LocalMoveZ = 4, Fade = 5, Rotate = 6 };

class TweenHelper : public Singleton<TweenHelper> {
public:
  using Action = std::function<void()>;

  // `target` is a node or its component; for Fade, the node must have an image or text. `targetValue` contains three numbers for
  // Move, LocalMove and Rotate, and one number for the other types. `onStepComplete` runs once, when the tween has run for
  // `stepTime` seconds.
  static Tween ExecuteTween(ETweenType type, Object* target, const std::vector<float>& targetValue, double duration,
                            Ease easeType = Ease::Default, Action onComplete = {}, double stepTime = -1,
                            Action onStepComplete = {});

  // `isTrue` makes ExecuteTween() refuse new tweens, `isPauseAll` pauses all running tweens, and `isKillAll` ends them.
  static void ForbidTween(bool isTrue, bool isPauseAll, bool isKillAll);
  static void PauseAll() { tween::pauseAll(); }
  static void UnPauseAll() { tween::resumeAll(); }

private:
  friend Singleton;
  TweenHelper() = default;

  bool _isForbidTween = false;
};
