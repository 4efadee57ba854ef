#pragma once
// The figure of a general, on a stage of its own far from the world, in a picture of the screen. He stands in the light of his
// quality, shows himself when he comes and when he is tapped, and a finger turns him.
#include <string>

#include "ui/UIBase.h"

class GameActorLogic;
struct ConfigWarrior;

class ShowModelContrl : public UIBase {
public:
  void CreatModel(const ConfigWarrior& warrior);  // of several that load, the last one asked for shows
  void PlayShowAim();
  void playAtFeet(std::string_view effect);  // from its start, where it still plays

private:
  RawImage RImg_Model{this, "RImg_Model"};

  Ref<Node> showModelObj, Tran_ModelPos;
  Ref<GameActorLogic> m_Logic;
  Scope loading_, playing_, holding_;
  std::string mShowAnimationEffect;  // his voice
  bool showing_ = false, isRotModel = false;

  void OnLoadedUIObj() override;
  void OnRelease() override { CloseModel(); }
  void onEnable() override { SetModelActive(true); }
  void onDisable() override { SetModelActive(false); }

  void Init();
  void SetModelActive(bool active);
  void CloseModel();
  void enter(GameActorLogic& actor, int quality);
  void put(Node& effect);
  void OnRotModel(float pixels);
};
