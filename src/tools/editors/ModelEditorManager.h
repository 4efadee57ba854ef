#pragma once
// Sets up the scene of the character editor, content/scenes/modelScene.xml. The figure tagged "Hero" and the towers (children
// of the object "Bartizan") aim at the figure tagged "Enemy".
#include "battle/view/GameActorLogic.h"
#include "engine/task.h"

class ModelEditorManager : public Behaviour {
public:
  static inline Ref<ModelEditorManager> Instance;

  Ref<GameActorLogic> mHero, mEnemy;
  std::vector<Ref<GameActorLogic>> bartizanList;

protected:
  void onCreate() override { Instance = this; }
  void onStart() override { setUp(); }

private:
  Task<> setUp();
  Task<> CreatScene();  // loads the spawn points (BattleSceneConfig) and adds the battle camera
  static Ref<GameActorLogic> InitChara(Node* figure);
  void aimAtEnemy(GameActorLogic& actor) const;
  void place() const;
};
