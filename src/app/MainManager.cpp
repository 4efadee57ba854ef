#include "app/MainManager.h"

#include "engine/engine.h"

Node& MainManager::Instance() {
  static Ref<Node> node;
  if (!node) {
    node = engine().activeScene().addChild("MainManager");
    engine().keep(*node);
  }
  return *node;
}

Node* MainManager::EffectCamera() { return engine().findTagged("EffectCamera"); }
Node* MainManager::UIRoot() { return engine().findTagged("GUIRoot"); }
