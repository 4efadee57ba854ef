#pragma once
// The general behind the login screen: he stands still until somebody goes into the game.
#include "engine/node.h"
#include "engine/world/animator.h"

class LoginScene : public Behaviour {
protected:
  void onCreate() override;

private:
  // Any of them may be missing.
  Ref<world::Animator> actor, actorAnim;    // he, and his body
  Ref<world::Animator> LD_zhaoyun_feixing;  // what flies around him

  void ShowRole(bool visible);
  void ResetAnimator();
  void StartAnimation();
};
