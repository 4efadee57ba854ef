#pragma once
// The general behind the login screen. He stands still until the player enters the game.
#include "engine/node.h"
#include "engine/world/animator.h"

class LoginScene : public Behaviour {
protected:
  void onCreate() override;

private:
  // The following members are null if the scene doesn't contain these objects.
  Ref<world::Animator> actor, actorAnim;    // the general, and his body
  Ref<world::Animator> LD_zhaoyun_feixing;  // object that flies around him

  void ShowRole(bool visible);
  void ResetAnimator();
  void StartAnimation();
};
