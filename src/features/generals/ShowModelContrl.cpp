#include "features/generals/ShowModelContrl.h"

#include "app/CommonTool.h"
#include "app/MusicManager.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"

void ShowModelContrl::OnLoadedUIObj() {
  setOnClick([this] { PlayShowAim(); }, Img_Figure);
}

void ShowModelContrl::OnRelease() { MainManager::Music().StopMutexEffect(MutexEffectType::WarriorShow); }

void ShowModelContrl::CreatModel(const ConfigWarrior& warrior) {
  constexpr int firstThatShines = 2;
  MainManager::LoadSprite().setImageSprite(*Img_Figure, warrior.Icon);
  Img_Aura.setActive(warrior.Quality >= firstThatShines);
  Img_Aura->setColor(TextColorManager::GetColorByQuality(warrior.Quality));
  mShowAnimationEffect = warrior.ShowVoice;
  PlayShowAim();
}

void ShowModelContrl::PlayShowAim() {
  if (show_.running()) return;
  if (!mShowAnimationEffect.empty() && CommonTool::IsValidConfigKey(mShowAnimationEffect))
    MainManager::Music().PlayMutexEffect(MutexEffectType::WarriorShow, mShowAnimationEffect);
  // He steps forward, and back to his place.
  show_ = tween::run(scope(), Img_Figure.node(), 0.6, [this](float part) {
    Img_Figure.node().setScale(glm::vec3(1 + 0.24f * part * (1 - part)));
  });
}
