#include "battle/view/DisplayActorManager.h"

#include "battle/view/GameActorLogic.h"
#include "engine/engine.h"
#include "resources/CacheTempManager.h"

DisplayActorManager& MainManager::DisplayActor() { return managerComponent<DisplayActorManager>(); }

void DisplayActorManager::CreatActor(const std::string& resName, eActorType rType, std::function<void(GameActorLogic*)> func) {
  if (rType == eActorType::Show) {
    notBuilt("DisplayActorManager.GetCharaShowRes");
    return func(nullptr);
  }
  auto* figure = CacheTempManager::Instance().GetResobj(resName + "_Low");
  if (!figure) {  // an army fights on, even if nobody sees its general
    logs::once(logs::Kind::Error, "展示角色加载失败：" + resName);
    figure = &engine().activeScene().addChild(resName);
  }
  figure->name = resName;
  auto& actor = figure->getOrAdd<GameActorLogic>();
  actor.resName = resName;
  actor.InitConfig();
  func(&actor);
}

void DisplayActorManager::Clear() { notBuilt("DisplayActorManager.Clear"); }
