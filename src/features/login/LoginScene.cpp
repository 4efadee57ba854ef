/*
 * Looks up three animators in the scene by path and controls them through messages. Hiding or
 * showing the figure also puts it back to its first clips and stops it, and the start message sets
 * figure and petals in motion. Each animator may be missing, so every use tests for null first.
 */
#include "features/login/LoginScene.h"

#include "app/DispatcherName.h"
#include "app/MessageDispatcher.h"
#include "engine/engine.h"
#include "sdk/IMManager.h"

namespace {

world::Animator* animatorOf(const char* path) {
  const Node* found = engine().find(path);
  return found ? found->getBelow<world::Animator>() : nullptr;
}

}  // namespace

void LoginScene::onCreate() {
  actor = animatorOf("Login_Character/zhanshi_zhaoyun");
  actorAnim = animatorOf("Login_Character/zhanshi_zhaoyun/zhaoyun_skin");
  LD_zhaoyun_feixing = animatorOf("LD_zhaoyun_feixing");
  // The petals stay hidden until StartAnimation activates them.
  if (LD_zhaoyun_feixing) LD_zhaoyun_feixing->node().setActive(false);

  MessageDispatcher::AddListener(scope(), DispatcherName::LoginScene::UI_StartAnimation, [this](auto&) { StartAnimation(); });
  MessageDispatcher::AddListener(scope(), DispatcherName::UI_HideTheLoginRole, [this](auto&) { ShowRole(false); });
  MessageDispatcher::AddListener(scope(), DispatcherName::UI_ShowTheLoginRole, [this](auto&) { ShowRole(true); });
  MainManager::Im().Init();
}

void LoginScene::ShowRole(bool visible) {
  if (!actorAnim) return;
  actorAnim->node().setActive(visible);
  ResetAnimator();
}

void LoginScene::ResetAnimator() {
  for (const auto& part : {actor, actorAnim}) {
    if (!part) continue;
    // Selects the first clip before switching the animator off, so the figure rests in that clip.
    // Both animators need at least one clip.
    part->play(part->clips().front().name);
    part->setEnabled(false);
  }
}

void LoginScene::StartAnimation() {
  const auto start = [](const Ref<world::Animator>& part, const char* clip) {
    if (!part) return;
    part->node().setActive(true);
    // ResetAnimator may have disabled this animator, so it is enabled again before the clip plays.
    part->setEnabled(true);
    part->play(clip);
  };
  start(actorAnim, "idle1");
  start(actor, "zhanshi_zhaoyun");
  start(LD_zhaoyun_feixing, "LD_zhaoyun_feixing");
}
