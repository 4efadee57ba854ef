/*
 * Gives the battle code access to the places in a scene. ImportConfig() first reads the layout
 * from a config text, then CheckPoint() fills the gaps by searching for objects by name. Walls,
 * gates and towers are ScenePoint components, which GetPoint() finds by type, side and index. Each
 * point refers to its building and ruins by path and looks them up again whenever it shows damage
 * or falls.
 */
#include "battle/control/BattleSceneConfig.h"

#include <cmath>

#include "battle/view/GameConfigManager.h"
#include "engine/engine.h"
#include "engine/world/animator.h"
#include "engine/world/authored.h"
#include "resources/ResourceManager.h"

namespace {

// Links the names used in scene data to the fields. Note that "tower" means Bartizan and "gate"
// means WallHitEff. WallTipEff has no name here, so scene data can't select it.
const world::Authored<ScenePoint> authored{
    "ScenePoint",
    {{"index", &ScenePoint::index},
     {"state", &ScenePoint::mState, {{"we", ScenePoint::eState::We}, {"enemy", ScenePoint::eState::Enemy}}},
     {"type",
      &ScenePoint::mType,
      {{"wall", ScenePoint::eType::Wall}, {"tower", ScenePoint::eType::Bartizan}, {"gate", ScenePoint::eType::WallHitEff}}},
     {"effect", &ScenePoint::effectName},
     {"building", &ScenePoint::building},
     {"ruins", &ScenePoint::ruins}}};

}  // namespace

void ScenePoint::onCreate() {
  if (effectName.empty()) return;
  ResourceManager::Load(scope(), effectName, BundleType::EFFECT, [this](Node* effect) {
    if (!effect) return;
    // The effect becomes a child of this point and is then moved to its origin, so it sits exactly
    // on the point.
    effect->setParent(node(), Keep::LocalPlace);
    effect->setPosition(glm::vec3(0));
  });
}

void ScenePoint::copyFrom(const Component& other) {
  // `other` must be a ScenePoint, because the cast isn't checked. A new field must be added here
  // too, or copies won't receive it.
  const auto& from = static_cast<const ScenePoint&>(other);
  index = from.index, mState = from.mState, mType = from.mType;
  effectName = from.effectName, building = from.building, ruins = from.ruins;
}

// Searches below this point first, because the hidden template of this object contains objects with the same names.
Node* ScenePoint::find(const std::string& path) const {
  if (path.empty()) return nullptr;
  auto* own = node().findDeep(path);
  return own ? own : engine().find(path);
}

void ScenePoint::showHit(float hp) const {
  const auto* intact = find(building);
  const auto* damage = intact ? intact->find("damage") : nullptr;
  if (!damage) return;
  float least = 1;
  // The limits divide 1 into equal steps. With three children they are 0.75, 0.5 and 0.25, so 0.6
  // shows only the first child and 0.2 shows all three. Children above the limit are hidden again.
  for (const auto& trace : damage->children()) trace->setActive(hp < (least -= 1 / float(damage->children().size() + 1)));
  if (auto* clips = intact->get<world::Animator>()) clips->play("hit");
}

void ScenePoint::fall() const {
  auto* fallen = find(ruins);
  // Without ruins, the building stays visible.
  if (!fallen) return;
  if (auto* intact = find(building)) intact->setActive(false);
  fallen->setActive(true);
}

void BattleSceneConfig::ImportConfig(const std::string& rConfigName) {
  if (const auto text = GameConfigManager::ImportConfig(rConfigName))
    GameConfigManager::Read(*text, node(), static_cast<BattleLayout&>(*this));
  CheckPoint();
}

// If the config file doesn't mention an object, finds it by its default name.
void BattleSceneConfig::CheckPoint() {
  // Values from the config file win, because only empty fields are filled. A field stays empty if
  // no object has the name.
  const auto fill = [this](Ref<Node>& place, std::string_view name) {
    if (!place) place = node().findDeep(name);
  };
  const auto fillAll = [this](Nodes& places, std::string_view name) {
    // A list with even one entry from the config file is left as it is, not completed.
    const auto* all = places.empty() ? node().findDeep(name) : nullptr;
    if (!all) return;
    for (const auto& place : all->children()) places.emplace_back(*place);
  };
  fill(CameraViewObj, "CameraViewObj");
  fill(commandArea, "commandArea");
  fill(commandArea_2, "commandArea_2");
  fill(heroBuild, "heroBuild");
  fill(enemyBuild, "enemyBuild");
  fillAll(heroSpawnList, "heroSpawnPos");
  fillAll(enemySpawnList, "enemySpawnPos");
  fillAll(heroBuildList, "heroBuildPos");
  fillAll(enemyBuildList, "enemyBuildPos");
}

ScenePoint* BattleSceneConfig::GetPoint(ScenePoint::eType type, ScenePoint::eState state, int index) const {
  ScenePoint* found = nullptr;
  node().visit([&](Node& below) {
    // The visit goes on after a match, so this skips the remaining objects and the first match is
    // kept.
    auto* point = found ? nullptr : below.get<ScenePoint>();
    if (point && point->mType == type && point->mState == state && point->index == index) found = point;
  });
  return found;
}

std::array<glm::vec3, 4> BattleSceneConfig::GetCorners(float distance) const {
  // Half the height of the area. With halfFOVValue 60 and distance 10, it is tan(30°) * 10, about
  // 5.77. CameraViewObj must be set.
  const float height = std::tan(glm::radians(halfFOVValue * 0.5f)) * distance;
  const auto turned = CameraViewObj->worldRotation();
  const auto middle = CameraViewObj->worldPosition() + turned * glm::vec3(0, 0, distance);
  const auto up = turned * glm::vec3(0, height, 0), right = turned * glm::vec3(height * viewAspect, 0, 0);
  // Order: top left, top right, bottom left, bottom right, as seen along the view direction.
  return {middle - right + up, middle + right + up, middle - right - up, middle + right - up};
}
