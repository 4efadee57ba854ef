/*
 * Sets up a model from its config files, then plays its clips together with their effects, sounds
 * and colour changes. InitConfig() has to come first, since onBody() and PlayAim() rely on the
 * points and the animator that it prepares. Entries of ModelArtInfo pass through AnalyzeArtInfo(),
 * which acts at once or after a delay. The Scope handed along with an entry limits how long its
 * effect lasts: initEffects_ runs until ClearRes(), while aimEffects_ also ends when PlayAim()
 * starts another clip.
 */
#include "battle/view/GameActorLogic.h"

#include "app/GameSceneManager.h"
#include "app/random.h"
#include "battle/view/GameConfigManager.h"
#include "data/ConfigUtil.h"
#include "data/tables/sounds.h"
#include "engine/engine.h"
#include "engine/world/shape.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"
#include "resources/ObjectPoolManager.h"
#include "ui/scene_objects.h"

using ArtInfo = ModelArtInfo::ArtInfo;

void GameActorLogic::InitConfig() {
  if (resName.empty()) resName = node().name;
  if (const auto text = GameConfigManager::ImportConfig("cfg_" + resName))
    GameConfigManager::Read(*text, node(), static_cast<ActorConfig&>(*this));
  // Must follow Read(): it creates only the points that the config left empty, and replaces a
  // width or height of 0 by the default.
  InitCharaPara();
  if (!isShowModel) mBattleLogic.Init();
  LoadingRoleEffectConfig();
}

void GameActorLogic::InitCharaPara() {
  const auto place = [this](Ref<Node>& point, const char* name, glm::vec3 at) {
    if (!point) point = node().addChild(name);
    point->setPosition(at);
    point->setRotation({1, 0, 0, 0});
  };
  place(PointHead, "PointHead", PointHeadPos);
  place(PointChest, "PointChest", PointChestPos);
  place(PointFoot, "PointFoot", PointFootPos);
  if (charaHight == 0) charaHight = ActorConfig().charaHight;
  if (charaWidth == 0) charaWidth = ActorConfig().charaWidth;
  Anima.Init(node().getBelow<world::Animator>());
}

// A height of 0.75 gives 0.75 * 2 - 1 = 0.5, halfway from chest to head; 0.25 gives 0.5, halfway
// from feet to chest. At 0.5 the result is the chest itself.
glm::vec3 GameActorLogic::onBody(float height) const {
  const auto chest = PointChest->worldPosition();
  return height > 0.5f ? glm::mix(chest, PointHead->worldPosition(), height * 2 - 1)
                       : glm::mix(PointFoot->worldPosition(), chest, height * 2);
}

// --- clips --------------------------------------------------------------------------------------------------------------

float GameActorLogic::PlayAim(const std::string& name, bool cover) {
  if (!Anima.animates()) return 0;
  if (!Anima.has(name)) return logs::once(logs::Kind::Error, resName + "该角色Clip动画名和传入的动画:" + name + "不匹配"), 0;
  Anima.Play(name, {}, cover);
  // Has to precede the loop below, which fills the same scope with the new clip's effects.
  aimEffects_.end();
  for (const auto& clip : artInfoConfig.actionEffList)
    if (clip.nodeName == name)
      for (const auto& entry : artInfoConfig.entriesOf(clip)) AnalyzeArtInfo(entry, aimEffects_);
  return Anima.length(name);
}

// Without an animator or such a clip the length is 0, so `done` is still scheduled, with no delay.
// The other overloads don't touch aimTimer_, so a pending `done` survives them.
void GameActorLogic::PlayAim(const std::string& name, std::function<void()> done) {
  aimTimer_.end();
  engine().scheduler.after(aimTimer_, PlayAim(name), std::move(done));
}

std::string GameActorLogic::RandomAtk() const {
  const auto* blow = Util::RandomOf(mAtkList);
  return blow ? *blow : "atk1";
}

// --- effects and sounds -------------------------------------------------------------------------------------------------

void GameActorLogic::LoadingRoleEffectConfig() {
  ClearRes();
  artInfoConfig = ModelArtInfo::Import(resName);
  const bool isEditor = MainManager::Scene().sceneType == GameSceneManager::SceneType::None;
  for (const auto& start : artInfoConfig.initEffList)
    if (start.type != ModelArtInfo::nodeInfo::eType::OnlyShow || MainManager::Scene().IsCity() || isEditor)
      for (const auto& entry : artInfoConfig.entriesOf(start)) AnalyzeArtInfo(entry, initEffects_);
}

void GameActorLogic::AnalyzeArtInfo(const ArtInfo& entry, Scope& lasts) {
  using enum ArtInfo::eType;
  if (entry.type == InitEffect) return AnaisEff(entry, lasts);
  if (entry.type == Materials) return AnalyzeMaterial(entry);
  // `entry` is copied because the vector from entriesOf() is gone when the timer fires. A clip's
  // sound with an awakeTime of 0.5 isn't played if another clip starts after 0.3 seconds, as that
  // ends aimEffects_.
  engine().scheduler.after(lasts, entry.awakeTime, [this, entry, &lasts] {
    if (entry.type == AimEffect) AnaisEff(entry, lasts);
    if (entry.type == Sound) playSound(entry.effObj);
    if (Node* part = entry.type == ActiveObject ? partAt(entry.effPos) : nullptr) part->setActive(entry.isActive);
  });
}

// Attaches an effect to the model's part at entry.effPos. If there is no such part, the effect stays at the model's current
// position.
void GameActorLogic::AnaisEff(const ArtInfo& entry, Scope& lasts) {
  const Node* loaded = MainManager::Pool().GetRes(entry.effObj);
  const Ref effect = loaded ? &loaded->copy(node()) : CacheTempManager::Instance().GetResobj(entry.effObj);
  if (!effect) return;
  Node* const part = entry.effPos.empty() ? nullptr : node().find(entry.effPos);
  Util::SetParent(*effect, part ? part : &node());
  if (!part) effect->setParent(engine().activeScene());
  effect->setLayer(node().layer);
  effect->setActive(true);
  // May be called twice, by the timer and at the end of `lasts`, hence the check of `effect`.
  const auto remove = [effect] {
    if (effect) effect->destroy();
  };
  lasts.onEnd(remove);
  if (entry.type == ArtInfo::eType::AimEffect && entry.durationTime != -1)
    engine().scheduler.after(lasts, entry.durationTime, remove);
}

void GameActorLogic::AnalyzeMaterial(const ArtInfo& entry) const {
  Node* const part = partAt(entry.effPos);
  const auto shapes = part ? shapesOf(*part) : std::vector<world::Shape*>();
  const auto colour = Color::parse(entry.mat);
  if (shapes.empty()) return logs::error("{}未找到渲染器：{}", node().name, entry.effPos);
  // With three shapes in the part, `id` may be 0 to 2. The colour stays after the clip, since no
  // scope undoes it.
  if (entry.id < 0 || entry.id >= int(shapes.size()))
    return logs::error("{}材质球的数组只有{}而填入的Id为{}", node().name, shapes.size(), entry.id);
  if (!colour) return logs::error("{}替换的材质球为空,动画效果索引为{}", node().name, entry.nodeName);
  shapes[std::size_t(entry.id)]->change([&](auto& look) { look.color = *colour; });
}

// The order of visit() fixes the indices, so moving nodes within a model can change which shape an
// `id` in its config file means.
std::vector<world::Shape*> GameActorLogic::shapesOf(Node& part) {
  std::vector<world::Shape*> shapes;
  part.visit([&](Node& below) {
    if (auto* shape = below.get<world::Shape>()) shapes.push_back(shape);
  });
  return shapes;
}

void GameActorLogic::playSound(const std::string& key) const {
  if (key.empty()) return logs::once(logs::Kind::Info, "角色" + node().name + "在该动作下音效未配置音频文件");
  if (!ConfigUtil::mConfigSoundEffectData.find(key)) return logs::once(logs::Kind::Error, "不存在此音乐ID：" + key);
  MainManager::Music().Play(key);
}

void GameActorLogic::ClearRes() {
  initEffects_.end();
  aimEffects_.end();
}
