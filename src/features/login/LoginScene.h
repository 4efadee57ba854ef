#pragma once
// 3D figure of a general behind the login screen. The figure stands still until the player enters the game.
#include "engine/node.h"
#include "engine/world/animator.h"

class LoginScene : public Behaviour {
protected:
  void onCreate() override;

private:
  Ref<world::Animator> actor, actorAnim;    // `actor` turns the whole figure, `actorAnim` moves its limbs
  Ref<world::Animator> LD_zhaoyun_feixing;  // petals that fly around the general

  void ShowRole(bool visible);
  void ResetAnimator();
  void StartAnimation();
};
