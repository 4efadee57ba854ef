#include "battle/view/GameActorLogic.h"

#include "battle/view/GameConfigManager.h"

void GameActorLogic::InitConfig() {
  if (const auto text = GameConfigManager::ImportConfig("cfg_" + resName)) GameConfigManager::Read(*text, node(), static_cast<ActorConfig&>(*this));
  Anima.Init(node().getBelow<world::Animator>());
}
