/*
 * setUp() runs as one coroutine after the scene has started: it loads the resources, creates the
 * spawn points and the camera, prepares the figures, lets them aim, places them and opens the
 * panel. The order matters, because each stage uses what the earlier ones have stored. The panel
 * gets the figures through Instance, so it must open last.
 */
#include "tools/editors/ModelEditorManager.h"

#include "app/GameSceneManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/battle_resources.h"
#include "battle/units/Formation.h"
#include "battle/view/BattleCamera.h"
#include "data/tables/skills.h"
#include "engine/engine.h"
#include "engine/world/authored.h"
#include "resources/ResourceManager.h"
#include "resources/ResourcesPreload.h"
#include "ui/UIManager.h"

static const world::Authored<ModelEditorManager> authored{"ModelEditorManager", {}};

namespace {

// Also stores the place as the actor's spawnPos. A missing actor or place is skipped, so callers
// needn't test for them.
void SetPos(const Ref<GameActorLogic>& actor, const Ref<Node>& place) {
  if (!actor || !place) return;
  actor->node().setWorldPosition(place->worldPosition());
  actor->node().setWorldRotation(place->worldRotation());
  actor->mBattleLogic.spawnPos = place;
}

}  // namespace

Task<> ModelEditorManager::setUp() {
  while (!MainManager::Scene().IsCanLoad()) co_await nextFrame();
  for (const auto& row : ConfigUtil::mConfigTemplaceData) loadScriptResources(row.SkillTemplate);
  // The name of the figure's node also serves as the name of its model, so renaming the node
  // changes which resources are loaded.
  for (const char* tag : {"Hero", "Enemy"})
    if (const Node* figure = engine().findTagged(tag)) loadModelResources(figure->name);
  if (const Node* towers = engine().find("Bartizan"))
    for (const auto& tower : towers->children()) loadModelResources(tower->name);
  // Waits for the loader's callback; the figures are prepared only after this.
  co_await endOf([](auto then) { MainManager::ResLoad().loadFiles(then); });
  co_await CreatScene();

  mHero = InitChara(engine().findTagged("Hero"));
  mEnemy = InitChara(engine().findTagged("Enemy"));
  if (const Node* towers = engine().find("Bartizan"))
    for (const auto& tower : towers->children()) bartizanList.push_back(InitChara(tower.get()));
  // Aiming needs the armies that InitChara() creates on both sides, so all figures must be
  // prepared before the first one aims.
  if (mHero) aimAtEnemy(*mHero);
  for (const auto& tower : bartizanList) aimAtEnemy(*tower);
  place();
  MainManager::UI().open("CharaEditorUI");
}

Task<> ModelEditorManager::CreatScene() {
  // The same name selects the prefab and its configuration. A scene called "test" needs
  // "conf_pre_sceneConfig_txt_test".
  const auto name = "conf_pre_sceneConfig_txt_" + engine().activeScene().name;
  const Answer<Node*> answer;
  ResourceManager::Load(scope(), name, BundleType::PREFABS, [answer](Node* loaded) { answer(loaded); });
  Node* const layout = co_await answer.later();
  // If the prefab can't be loaded, setUp() still continues, but this adds no configuration and no
  // battle camera.
  if (!layout) co_return;
  layout->getOrAdd<BattleSceneConfig>().ImportConfig(name);
  if (auto* camera = world::Camera::main()) camera->node().getOrAdd<BattleCamera>();
}

// Prepares a figure for skill scripts. Gives it an inactive army, because the scripts find their targets through armies.
Ref<GameActorLogic> ModelEditorManager::InitChara(Node* figure) {
  if (!figure) return nullptr;
  auto& actor = figure->getOrAdd<GameActorLogic>();
  // Adds a new army on every call, unlike the actor, which is reused. Call this once per figure.
  auto& army = figure->add<Formation>();
  army.setEnabled(false);
  army.mLogic = actor;
  actor.mBattleLogic.mFormation = army;
  actor.isShowModel = false;
  actor.InitConfig();
  return actor;
}

// The target is stored twice, as the army's target object and in the actor's list of armies.
// Without an enemy both stay unchanged.
void ModelEditorManager::aimAtEnemy(GameActorLogic& actor) const {
  if (!mEnemy) return;
  actor.mBattleLogic.mFormation->mTargetObject = mEnemy->mBattleLogic.mFormation;
  actor.mBattleLogic.tFormation = {mEnemy->mBattleLogic.mFormation};
}

// Needs the spawn points from CreatScene(). Without them the figures stay where the scene has put
// them.
void ModelEditorManager::place() const {
  const auto* layout = BattleSceneConfig::Instance.get();
  if (!layout) return;
  if (!layout->heroSpawnList.empty()) SetPos(mHero, layout->heroSpawnList.front());
  if (!layout->enemySpawnList.empty()) SetPos(mEnemy, layout->enemySpawnList.front());
  // Towers count from 1, and the number grows even if a point is missing: without point 2, the
  // third tower still gets point 3.
  for (int number = 1; const auto& tower : bartizanList)
    if (const auto* point = layout->GetPoint(ScenePoint::eType::Bartizan, ScenePoint::eState::Enemy, number++))
      SetPos(tower, point->node());
}
