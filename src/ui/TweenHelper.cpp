/*
 * Starts tweens on behalf of scripts. execute() converts the Lua arguments and calls
 * ExecuteTween(), which checks them, picks the matching engine tween and attaches the callbacks. A
 * static initializer registers the function and the easing names with the script engine.
 * ForbidTween() sets a flag that ExecuteTween() checks before it starts anything.
 */
#include "ui/TweenHelper.h"

#include <stdexcept>

#include "engine/engine.h"
#include "engine/script/table.h"
#include "engine/ui/graphic.h"

namespace {

// Reads `to` without checking its size, so ExecuteTween() must have checked it. Fade never gets
// here, which leaves Rotate for the default case.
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

// Returns null if the object is neither a component nor a node.
Node* nodeOf(Object* target) {
  if (auto* component = dynamic_cast<Component*>(target)) return &component->node();
  return dynamic_cast<Node*>(target);
}

}  // namespace

Tween TweenHelper::ExecuteTween(ETweenType type, Object* target, const std::vector<float>& targetValue, double duration,
                                Ease easeType, Action onComplete, double stepTime, Action onStepComplete) {
  using enum ETweenType;
  // Relies on Move being the first enumerator and Rotate the last.
  if (type < Move || type > Rotate) throw std::out_of_range(fmt::format("there is no tween of kind {}", int(type)));
  // A refused tween is logged and an empty one returned; its callbacks don't run.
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

  // The tween lives in the singleton's scope, not in one that belongs to the target.
  auto& scope = Instance().scope();
  Tween tween;
  if (type == Fade) {
    // The graphic is looked up on the node, so a script may pass any component that sits beside
    // the image or text.
    auto* graphic = nodeOf(target) ? nodeOf(target)->get<ui::Graphic>() : nullptr;
    if (!graphic) return refuse("its object is neither an image nor a text");
    tween = tween::fade(scope, *graphic, targetValue[0], duration);
  } else {
    auto* node = nodeOf(target);
    if (!node) return refuse("its object is neither a node nor a component");
    tween = start(type, scope, *node, targetValue, duration);
  }
  tween.ease(easeType).onDone(std::move(onComplete));
  // A negative stepTime, the default, turns the step callback off.
  if (onStepComplete && stepTime >= 0)
    tween.onUpdate([left = stepTime, step = std::move(onStepComplete)]() mutable {
      // Counts frame time, so the callback runs in the first update that reaches the limit: with
      // 0.1 s and frames of 0.04 s, that is the third.
      left -= engine().deltaTime();
      // The exchange empties `step` before calling it, so later updates can't run it again.
      if (left <= 0 && step) std::exchange(step, {})();
    });
  return tween;
}

// The three flags work independently: forbidding new tweens alone leaves the running ones alone.
void TweenHelper::ForbidTween(bool isTrue, bool isPauseAll, bool isKillAll) {
  Instance()._isForbidTween = isTrue;
  if (isPauseAll) tween::pauseAll();
  if (isKillAll) tween::killAll();
}

// --- functions for scripts ----------------------------------------------------------------------------------------------

// Example of a call in a script:
//   TweenHelper.ExecuteTween(ETweenType.LocalMove, page.Btn_ok, {x = 0, y = 50, z = 0}, 0.5, Ease.OutBack, function() ... end)
static int execute(lua_State* state) {
  using script::read;
  std::vector<float> value;
  if (lua_istable(state, 3)) script::expect(state, 3, *script::typeOf<glm::vec3>, 3);
  // A number becomes one value and a table three. Anything else leaves the list empty, and
  // ExecuteTween() then refuses it for its count.
  if (lua_isnumber(state, 3)) value = {read<float>(state, 3)};
  else if (const auto place = read<glm::vec3>(state, 3); lua_istable(state, 3)) value = {place.x, place.y, place.z};
  const auto ease = lua_isnoneornil(state, 5) ? Ease::Default : read<Ease>(state, 5);
  const double stepTime = lua_isnoneornil(state, 7) ? -1 : read<double>(state, 7);
  const auto tween =
      TweenHelper::ExecuteTween(read<ETweenType>(state, 1), script::readObject(state, 2), value, read<double>(state, 4), ease,
                                read<TweenHelper::Action>(state, 6), stepTime, read<TweenHelper::Action>(state, 8));
  // The script gets one result: whether the tween is running.
  return lua_pushboolean(state, tween.running()), 1;
}

// Initializing this constant performs the registration, so no other code has to call it.
static const bool exposed = [] {
  script::expose("TweenHelper", typeid(TweenHelper), nullptr, {"ExecuteTween", execute, true});
  std::vector<std::pair<const char*, std::int64_t>> curves;
  // A curve's number is its place in this list, from Linear = 0 to OutElastic = 14, so inserting
  // or moving a name changes the numbers after it.
  for (const char* name : {"Linear", "InSine", "OutSine", "InOutSine", "InQuad", "OutQuad", "InOutQuad", "InCubic", "OutCubic",
                           "InOutCubic", "InBack", "OutBack", "InOutBack", "OutBounce", "OutElastic"})
    curves.emplace_back(name, std::int64_t(curves.size()));
  return script::registerEnumeration("Ease", std::move(curves));
}();
