#include "ui/TweenHelper.h"

#include <stdexcept>

#include "engine/engine.h"
#include "engine/script/table.h"
#include "engine/ui/graphic.h"

namespace {

Tween start(ETweenType type, Scope& scope, Node& node, const std::vector<float>& to, double seconds) {
  using enum ETweenType;
  switch (type) {
    case Move: return tween::move(scope, node, {to[0], to[1], to[2]}, seconds);
    case LocalMove: return tween::localMove(scope, node, {to[0], to[1], to[2]}, seconds);
    case LocalMoveX: return tween::localMoveX(scope, node, to[0], seconds);
    case LocalMoveY: return tween::localMoveY(scope, node, to[0], seconds);
    case LocalMoveZ: return tween::localMoveZ(scope, node, to[0], seconds);
    default: return tween::rotate(scope, node, {to[0], to[1], to[2]}, seconds);
  }
}

ui::Graphic* graphicOf(Object* target) {
  if (const auto* node = dynamic_cast<Node*>(target)) return node->get<ui::Graphic>();
  return dynamic_cast<ui::Graphic*>(target);
}

}  // namespace

Tween TweenHelper::ExecuteTween(ETweenType type, Object* target, const std::vector<float>& targetValue, double duration,
                                Ease easeType, Action onComplete, double stepTime, Action onStepComplete) {
  using enum ETweenType;
  if (type < Move || type > Rotate) throw std::out_of_range(fmt::format("there is no tween of kind {}", int(type)));
  const auto refuse = [type](const std::string& why) {
    logs::error("a tween of kind {} can't start: {}", int(type), why);
    return Tween();
  };
  if (Instance()._isForbidTween) {
    logs::warning("tweens are forbidden until ForbidTween(false) is called");
    return {};
  }
  if (!target) return refuse("its object is missing");
  const bool place = type == Move || type == LocalMove || type == Rotate;
  if (place && targetValue.size() != 3) return refuse("it takes three values");
  if (!place && targetValue.size() != 1)
    return refuse(fmt::format("类型 = {},targetValue = {},参数类型必须是 float或者int!", int(type), targetValue.size()));

  auto& scope = Instance().scope();
  Tween tween;
  if (type == Fade) {
    auto* graphic = graphicOf(target);
    if (!graphic) return refuse("its object is no image or text");
    tween = tween::fade(scope, *graphic, targetValue[0], duration);
  } else {
    auto* node = dynamic_cast<Node*>(target);
    if (!node) return refuse("its object has no place");
    tween = start(type, scope, *node, targetValue, duration);
  }
  tween.ease(easeType).onDone(std::move(onComplete));
  if (onStepComplete && stepTime >= 0)
    tween.onUpdate([left = stepTime, step = std::move(onStepComplete)]() mutable {
      left -= engine().deltaTime();
      if (left <= 0 && step) std::exchange(step, {})();
    });
  return tween;
}

void TweenHelper::ForbidTween(bool isTrue, bool isPauseAll, bool isKillAll) {
  Instance()._isForbidTween = isTrue;
  if (isPauseAll) tween::pauseAll();
  if (isKillAll) tween::killAll();
}

static bool execute(ETweenType type, Object* target, std::vector<float> value, double duration, Ease ease,
                    TweenHelper::Action onComplete, double stepTime, TweenHelper::Action onStepComplete) {
  return TweenHelper::ExecuteTween(type, target, value, duration, ease, std::move(onComplete), stepTime,
                                   std::move(onStepComplete))
      .running();
}

static const script::Table<TweenHelper> exposed{"TweenHelper", {{"ExecuteTween", &execute}}};
