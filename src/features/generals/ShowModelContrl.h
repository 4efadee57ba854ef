#pragma once
// The figure of a general on his dais. He shines by his quality, and shows himself when he comes and when he is tapped.
#include <string>

#include "engine/tween.h"
#include "ui/UIBase.h"

struct ConfigWarrior;

class ShowModelContrl : public UIBase {
public:
  void CreatModel(const ConfigWarrior& warrior);
  void PlayShowAim();

private:
  Image Img_Aura{this, "Img_Aura"}, Img_Figure{this, "Img_Figure"};

  std::string mShowAnimationEffect;  // his voice
  Tween show_;

  void OnLoadedUIObj() override;
  void OnRelease() override;
};
