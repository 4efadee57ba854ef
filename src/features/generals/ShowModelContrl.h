#pragma once
// Shows a general's 3D figure, which the player can turn with a finger. The figure stands in a separate 3D scene, which is
// rendered into an image.
#include <string>

#include "ui/UIBase.h"

class GameActorLogic;
struct ConfigWarrior;

class ShowModelContrl : public UIBase {
public:
  void CreatModel(const ConfigWarrior& warrior);  // replaces the figure, even if the previous one is still loading
  void PlayShowAim();
  void playAtFeet(std::string_view effect);  // shows an effect at the general's feet, and removes the previous one

private:
  RawImage RImg_Model{this, "RImg_Model"};

  Ref<Node> showModelObj, Tran_ModelPos;
  Ref<GameActorLogic> m_Logic;
  Scope loading_, playing_, holding_;
  std::string mShowAnimationEffect;  // sound key of the general's voice
  bool showing_ = false, isRotModel = false;

  void OnLoadedUIObj() override;
  void OnRelease() override { CloseModel(); }
  void onEnable() override { SetModelActive(true); }
  void onDisable() override { SetModelActive(false); }

  void Init();
  void SetModelActive(bool active);
  void CloseModel();
  void enter(GameActorLogic& actor);
  void put(Node& effect);
  void OnRotModel(float pixels);
};
