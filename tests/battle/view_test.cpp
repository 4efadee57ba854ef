// Tests the scripts of skills and actions, their playback, and the camera.
#include <glm/gtc/quaternion.hpp>
#include <regex>

#include "app/UCamera.h"
#include "battle/control/Bartizan.h"
#include "battle/control/BattleAuxiliary.h"
#include "battle/control/battle_resources.h"
#include "battle/view/BattleCamera.h"
#include "battle/view/BattleView.h"
#include "battle/view/DisplayActorManager.h"
#include "battle/view/GameActorLogic.h"
#include "battle/view/GameConfigManager.h"
#include "battle/view/actions/CharaAction.h"
#include "battle_fixture.h"
#include "data/tables/skills.h"
#include "data/tables/sounds.h"
#include "engine/input.h"
#include "engine/world/scene_builder.h"
#include "engine/world/shape.h"
#include "resources/AssetBundleManager.h"
#include "resources/CacheTempManager.h"
#include "resources/MusicManager.h"
#include "resources/ObjectPoolManager.h"
#include "resources/ResourcesPreload.h"
#include "tools/editors/SkillConfigMap.h"
#include "ui/Gesture.h"
#include "ui/UCameraTouch.h"

namespace {

using Kind = RoleAtkInfo::InfoType;

// Accepts a distance below 0.01 and otherwise puts the actual position into the failure message,
// which a plain comparison of vectors wouldn't show.
testing::AssertionResult near(glm::vec3 is, glm::vec3 wanted) {
  if (glm::distance(is, wanted) < 0.01f) return testing::AssertionSuccess();
  return testing::AssertionFailure() << is.x << " " << is.y << " " << is.z;
}

// --- text format of the scripts

using ActorTexts = WithApp;
using View = WithBattle;

TEST_F(ActorTexts, AWrittenScriptReadsBackUnchanged) {
  ActorAtkInfo script{.attackWays = ActorAtkInfo::AttackWays::ShortDist, .moveList = {{.indexName = "second", .speed = 1.5f}}};
  // EndOff has more decimals than the text format keeps: 1.04 and 2.96 are expected back as 1 and
  // 3. The curves cover a wrap mode and a list with an empty curve.
  RoleAtkInfo item{
      .m_type = Kind::Shader, .mEffPath = "FF0000", .Active = true, .EndOff = {1.04f, 2.96f, -0.3f}, .Curve = Curve::ramp()};
  item.Curve.postWrapMode = Curve::Wrap::PingPong;
  item.CurveList = {Curve::ramp(), Curve()};
  // The second action holds a filled item and a default one, so a script with unset fields has to
  // survive the round trip too.
  script.atkInfo = {{.indexName = "first", .planAtkInfoList = {item}}, {.indexName = "second", .artsAtkInfoList = {item, {}}}};

  ActorAtkInfo read;
  // Renames the list before reading it. The import has to accept normalSkillList as another name
  // for moveList, since the text generated afterwards must equal the original.
  read.ImportPlanConfig(std::regex_replace(script.GeneratePlanConfig(), std::regex("node:moveList"), "node:normalSkillList"));
  // The third action is ignored, because the script has only two.
  read.ImportArtConfig(script.GenerateArtConfig() + "node:atkInfo\nnode:artsAtkInfo\nend\nend\n");
  EXPECT_EQ(read.GeneratePlanConfig(), script.GeneratePlanConfig());
  EXPECT_EQ(read.GenerateArtConfig(), script.GenerateArtConfig());
  // The entry in moveList refers to its action by indexName, so this finds the action "second",
  // although it is at index 1 in atkInfo.
  const auto& art = read.GetActionInfo(read.moveList.at(0))->artsAtkInfoList.at(0);
  EXPECT_TRUE(near(art.EndOff, {1, 3, -0.3f}));
  // The ramp rises from 0 to 1 and PingPong runs it backwards after that, so 1.25 mirrors to 0.75.
  EXPECT_NEAR(art.Curve.Evaluate(1.25f), 0.75f, 1e-4);
  EXPECT_EQ(art.CurveList.size(), 2u);
}

TEST_F(ActorTexts, InvalidNumbersThrowAndUnknownLinesAreIgnored) {
  ActorAtkInfo script;
  script.ImportPlanConfig("what\r\nnode:comboList\r\nindexName\r\na\r\nend\r\nspeed\r\n2");  // the last "end" lines are missing
  EXPECT_EQ(script.comboList.at(0).speed, 2);
  EXPECT_THROW(script.ImportPlanConfig("node:comboList\nspeed\nfast\nend\n"), std::invalid_argument);
  // Only the pairs between the two markers count. The name "b" has no value before the end marker
  // and is dropped; without an end marker, as in the next check, the result is empty.
  EXPECT_EQ(GameConfigManager::GetAssetConfig("x,memberConfig,a,1.5,b,memberConfigEnd"),
            (std::map<std::string, float>{{"a", 1.5f}}));
  EXPECT_TRUE(GameConfigManager::GetAssetConfig("memberConfig,a,1.5").empty());

  files::write("newer/config/sheet.txt", R"({"7": {"Id": 7, "Name": "roar", "Time": 1.5}})");
  // Redirects each file name to the "newer" directory. The empty function set below removes the
  // redirection, after which the sheet can't be found and loads as empty.
  files::useUpdates([](const std::string& name) { return std::optional(files::at("newer/" + name)); });
  EXPECT_EQ(SkillConfigMap::LoadSheet("sheet").at("7").Name, "roar");
  files::useUpdates({});
  EXPECT_TRUE(SkillConfigMap::LoadSheet("sheet").empty());
}

// A skill does its damage when its script triggers a hit, so a mistake in the script would change the skill's strength.
TEST_F(ActorTexts, EveryShippedSkillHitsOnceInTimeAndItsEffectsExist) {
  MainManager::Lua().Init();
  // Without this check, tables that failed to load would leave the loop empty and the test would
  // pass.
  ASSERT_GT(ConfigUtil::mConfigSkillData.size(), 0u);
  for (const auto& skill : ConfigUtil::mConfigSkillData) {
    if (!skill.SkillTemplate) continue;
    SCOPED_TRACE(skill.Id);
    const auto name = std::to_string(skill.SkillTemplate);
    const auto script = ActorAtkInfo::Import(name, CharaConfigType::SkillAndBuff);
    ASSERT_TRUE(script);
    // The first combo entry names the action that is played, and its length has to match the time
    // in the skill table.
    const auto& action = *script->GetActionInfo(script->comboList.at(0));
    EXPECT_FLOAT_EQ(action.RoleAtkTime, float(skill.Time));
    // The count must be exactly 1: with 0 the skill would do no damage, and with 2 it would do it
    // twice.
    EXPECT_EQ(std::ranges::count(action.planAtkInfoList, true, &RoleAtkInfo::IsTrrigerHurt), 1);
    // Both halves of a script can name assets. Sounds are looked up in the sound table, and other
    // assets must have a model file among the effects.
    for (const auto file : {ActorAtkInfo::planFile, ActorAtkInfo::artFile})
      for (const auto& asset : GameConfigManager::GetAssetFromCfg(file(name, CharaConfigType::SkillAndBuff))) {
        if (asset.type == BundleType::AUDIO) EXPECT_TRUE(ConfigUtil::mConfigSoundEffectData.find(asset.filename));
        else EXPECT_TRUE(files::readContent("models/effect/" + asset.filename + ".xml")) << asset.filename;
      }
  }
}

// --- loading

TEST_F(View, ABattleLoadsTheAssetsThatTablesAndArtistsName) {
  // In the figure's script, list entries of type 2 and type 1 name the nodes a and b, and
  // ArtInfoList maps these to effects. Only eff_attached, which is reached through type 2, is
  // expected to load.
  const std::map<std::string, std::string> texts{
      {"dynConfig_figure",
       "node:initEffList\ntype\n2\nend\neffNameList\na\nend\nend\n"
       "node:initEffList\ntype\n1\nend\neffNameList\nb\nend\nend\n"
       "node:ArtInfoList\nnodeName\na\nend\neffObj\neff_attached\nend\nend\n"
       "node:ArtInfoList\nnodeName\nb\nend\neffObj\neff_on_stages\nend\nend\n"},
      {"planConfig_skillAndBuff_7", "node:atkInfo\nend\n"},
      {"artConfig_skillAndBuff_7",
       "node:atkInfo\n"
       "node:artsAtkInfo\nm_type\n1\nend\nmEffPath\neff_skill\nend\nend\n"
       "node:artsAtkInfo\nm_type\n7\nend\nmEffPath\nFF0000\nend\nend\n"
       "node:artsAtkInfo\nm_type\n9\nend\nmSoundPath\nfengdi_muchang\nend\nend\nend\n"}};
  for (const auto& [name, text] : texts) files::write("newer/config/" + name + ".txt", text);
  // Returns nothing for a name that has no newer file, so that lookups of other files aren't
  // redirected to paths that don't exist.
  files::useUpdates([](const std::string& name) {
    const auto newer = files::at("newer/" + name);
    return std::filesystem::exists(newer) ? std::optional(newer) : std::nullopt;
  });
  // Buff 6 is reached through AfterBuffId '6_0_100' and buff 5 through the second number of
  // PassiveEffect2 '3002_5'. No skill row here mentions 9999, yet its effect is expected as well.
  giveTable("ConfigBuff",
            "['5'] = {Id = 5, Resource = 'eff_given'}, ['6'] = {Id = 6, Resource = 'eff_caused'}, "
            "['9999'] = {Id = 9999, Resource = 'eff_inspired'}");
  giveTable("ConfigSkill", "['3'] = {Id = 3, SkillType = 3, SkillTemplate = 7}");
  giveTable("ConfigSkillData", "['3001'] = {Id = 3001, SkillID = 3, AfterBuffId = '6_0_100', PassiveEffect2 = '3002_5'}");
  // The army has to be there before loading starts, because its skill 3001 leads to skill 3, that
  // to template 7, and the template to the script above.
  army(Blue, {0, 0, 10}, 1000, "3001");

  loadBattleResources("battle");
  const auto isLoaded = [](const char* name) { return CacheTempManager::Instance().IsExist(name); };
  for (const auto* name : {"eff_attached", "eff_skill", "eff_given", "eff_caused", "eff_inspired"})
    EXPECT_TRUE(isLoaded(name)) << name;
  for (const auto* name : {"eff_on_stages", "FF0000"}) EXPECT_FALSE(isLoaded(name)) << name;
  // The callback reports the end of loading, and sounds are checked only after it. The effects
  // above are already registered before the files are loaded.
  bool done = false;
  MainManager::ResLoad().loadFiles([&] { done = true; });
  ASSERT_TRUE(within(20, [&] { return done; }));
  for (const auto* sound : {"fengdi_famuchang", "fengdi_paimaihang"})
    EXPECT_TRUE(MainManager::Pool().GetRes(MainManager::Music().GetPlayVoiceName(sound)).sound) << sound;
  // The redirection is global state, so it is removed again before other tests run.
  files::useUpdates({});
}

// --- playback

class Actions : public WithBattle {
protected:
  // Puts a visible shape called "spark" into the pool, from which effects with that mEffPath are
  // taken. The members `caster` and `enemy` are initialised before this body runs, so the enemy
  // can already be set as the target.
  Actions() {
    Node& spark = scene.addChild("spark");
    spark.add<world::Shape>();
    MainManager::Pool().AddObjectPoolRes(&spark);
    caster.mBattleLogic.tFormation = {enemy};
  }

  // Wraps the items in a script with a single action "a" of the given length, which the tests then
  // play by that name.
  std::shared_ptr<CharaAction> player(std::vector<RoleAtkInfo> items, float seconds = 1) {
    auto script = std::make_shared<ActorAtkInfo>();
    script->atkInfo = {{.indexName = "a", .RoleAtkTime = seconds, .planAtkInfoList = std::move(items)}};
    return std::make_shared<CharaAction>(caster, script, CharaConfigType::SkillAndBuff);
  }
  // Counts only active shapes, so effects that are back in the pool, and therefore inactive, don't
  // appear in the result.
  static std::vector<glm::vec3> sparks() {
    std::vector<glm::vec3> places;
    for (const auto* shape : engine().findAll<world::Shape>())
      if (shape->active()) places.push_back(shape->node().worldPosition());
    return places;
  }

  GameActorLogic& caster = *army(Blue, {0, 0, 10}).mLogic;
  Formation& enemy = army(Yellow, {0, 0, -10});
};

TEST_F(Actions, StepsRunAtTheirSpeedUntilANewPlaybackStarts) {
  std::vector<double> hits;
  std::optional<double> done;
  // The effect "missing" isn't in the pool. The hit has to be triggered all the same, since damage
  // must not depend on whether an effect can be shown.
  const auto action = player({{.m_type = Kind::Effect, .AwakeTime = 0.6f, .mEffPath = "missing", .IsTrrigerHurt = true}});
  const auto hit = [&](float) { hits.push_back(engine().time()); };
  action->Play(
      {{.indexName = "a", .speed = 2}, {.indexName = "none"}, {.indexName = "a", .speed = 0}}, [&] { done = engine().time(); },
      hit);
  frames(200, 0.01);
  ASSERT_EQ(hits.size(), 2u);
  EXPECT_NEAR(hits[0], 0.3, 0.02);
  EXPECT_NEAR(hits[1], 1.1, 0.05);
  EXPECT_NEAR(done.value_or(0), 1.5, 0.05);

  action->Play({{.indexName = "a"}}, {}, hit);
  frames(1);
  // Starts another playback before the hit at 0.6 s is due. The old playback must end without its
  // hit, so the count stays at 2.
  action->PlayEffect({});
  frames(60);
  EXPECT_EQ(hits.size(), 2u);
}

TEST_F(Actions, EffectsAppearAtTheirConfiguredPlaceAndReturnToThePool) {
  // The chest at height 2 and the head at height 3 give the relative heights something to refer
  // to: in the cases below 0.25 leads to height 1, half way up to the chest, and 1 to the head.
  enemy.mLogic->PointChest->setWorldPosition({0, 2, -10});
  enemy.mLogic->PointHead->setWorldPosition({0, 3, -10});
  // The caster stands at z = 10 and the enemy at z = -10, so RelativePos 0.5 means z = 0. The
  // items with reActive or exType 3 move, and for them halfWay is a point on their path: Hight 5
  // is reached in the middle, and a start offset of 2 has shrunk to 1.
  const struct {
    RoleAtkInfo item;
    glm::vec3 halfWay;
  } cases[]{
      {{.exType = 1, .RelativePos = 1, .RelativeHight = 0.25f, .Duration = 1}, {0, 1, -10}},
      {{.exType = 1, .RelativePos = 1, .RelativeHight = 1, .Duration = 1}, {0, 3, -10}},
      {{.exType = 1, .Active = true, .RelativePos = 0.5f, .RelativeHight = 4, .Duration = 1}, {0, 4, 0}},
      {{.exType = 1, .reActive = true, .Hight = 5, .RelativePos = 1, .Duration = 1, .Strength = 0}, {0, 5, 0}},
      {{.exType = 3, .StartPosOff = {2, 0, 0}, .EndPos = 1, .Speed = 1}, {1, 0, 0}},
      {{.RelativePos = 1, .Duration = 1}, {0, 0, 5}},  // the army has no target, so the effect appears in front of it
  };
  // Copies each case, because the fields that all cases share are filled in here.
  for (auto [item, halfWay] : cases) {
    item.m_type = Kind::Effect, item.mEffPath = "spark";
    player({item})->Play({{.indexName = "a"}});
    // One frame starts the playback and five more of 0.1 s bring the effect to half of its
    // duration of 1 s. The ten frames further down take it past its end, when it has to be gone.
    frames(1 + 5, 0.1);
    ASSERT_EQ(sparks().size(), 1u);
    EXPECT_TRUE(near(sparks()[0], halfWay)) << halfWay.y;
    frames(10, 0.1);
    EXPECT_TRUE(sparks().empty());
  }
  EXPECT_LE(engine().findAll<world::Shape>().size(), 3u);  // the effects were reused
}

TEST_F(Actions, AnEffectForSeveralTargetsShowsOnceOrForEachSoldier) {
  // The enemies stand at x = 0 and x = 8, so a single effect belongs at x = 4. The null entry,
  // such as a target that is gone, must neither crash nor shift this centre.
  caster.mBattleLogic.tFormation = {enemy, army(Yellow, {8, 0, -10}), nullptr};
  RoleAtkInfo item{.m_type = Kind::Effect, .exType = 1, .mEffPath = "spark", .Duration = 0.5f};
  player({item})->Play({{.indexName = "a"}});
  frames(2);
  EXPECT_TRUE(near(sparks().at(0), {4, 0, -10}));
  // Outlasts the first effect's 0.5 s, so that only the effects of the second playback are counted
  // below.
  frames(30);

  for (const float aside : {-1.f, 1.f})
    caster.mBattleLogic.soldierAimList.emplace_back(scene.addChild(""))->setPosition({aside, 0, 10});
  // ChildActive switches from one effect in the middle to one for each entry of soldierAimList.
  // Those stand at x = -1 and x = 1, hence the distance of 2.
  item.ChildActive = true;
  player({item})->Play({{.indexName = "a"}});
  frames(2);
  ASSERT_EQ(sparks().size(), 2u);
  EXPECT_FLOAT_EQ(std::abs(sparks()[0].x - sparks()[1].x), 2);
}

TEST_F(Actions, ATowerShootsVisibleArrows) {
  // The tower takes its arrows from the pool by this name, so the shape has to be registered
  // before the tower can shoot.
  Node& arrow = scene.addChild("eff_gongjian");
  arrow.add<world::Shape>();
  MainManager::Pool().AddObjectPoolRes(&arrow);
  MainManager::DisplayActor().CreatActor("cha_build_jianta", DisplayActorManager::eActorType::Battle,
                                         [](GameActorLogic* tower) { tower->node().add<Bartizan>().Initialization(Blue); });
  battle.gBattleSceneState = Battle::BattleSceneState::Enter;
  // The enemy stands at z = -10, so an arrow beyond -9 has flown nearly all the way and was
  // visible in flight.
  EXPECT_TRUE(within(3, [] { return !sparks().empty() && sparks()[0].z < -9; }));
}

// --- camps

TEST_F(View, TheGatesOfACityShowTheirDamageAndFall) {
  world::SceneBuilder::model("battle_siege", scene);
  world::SceneBuilder::model("battle_siege_layout", BattleSceneConfig::Instance->node());
  auto& attacker = army(Blue, {0, 0, 10});
  auto &gates = *engine().find("camp_enemy"), &ruins = *engine().find("ruins_enemy");
  // Each child of "damage" is one trace, and the number of active ones tells how damaged the gates
  // look.
  const auto traces = [&] {
    return std::ranges::count_if(gates.find("damage")->children(), [](const auto& trace) { return trace->activeSelf(); });
  };
  // The damage adds up: after the hits the gates have lost 0, 1, 3, 6 and 10 HP, and they show 0,
  // 0, 1, 2 and 3 traces. The map keeps the hits in ascending order, which these sums depend on.
  for (const auto& [hurt, wanted] : std::map<int, int>{{0, 0}, {1, 0}, {2, 1}, {3, 2}, {4, 3}}) {  // the gates have 10 HP
    BattleAuxiliary::DoAttackCitadel(attacker, hurt);
    EXPECT_EQ(traces(), wanted);
  }
  // Losing the last HP alone doesn't swap the gates for the ruins; that is left to showRuins().
  EXPECT_FALSE(ruins.activeSelf());
  battle.gCitadels.showRuins();
  EXPECT_TRUE(ruins.activeSelf());
  EXPECT_FALSE(gates.activeSelf());
}

TEST_F(View, AFallenTowerShowsItsOwnRuins) {
  Node& hidden = scene.addChild("template");  // contains objects with the same names, as in the game
  // As the first child, the hidden template would be found first by a search for a name through
  // the whole scene. The tower therefore has to look for its ruins within its own layout.
  hidden.setSiblingIndex(0);
  hidden.setActive(false);
  for (Node* layout : {&hidden, &BattleSceneConfig::Instance->node()}) world::SceneBuilder::model("battle_layout", *layout);
  const auto* tower = BattleSceneConfig::Instance->GetPoint(ScenePoint::eType::Bartizan, ScenePoint::eState::Enemy, 1);
  ASSERT_TRUE(tower);
  tower->fall();
  EXPECT_TRUE(tower->node().find("tower_ruins_1")->activeSelf());
}

// --- camera of the battle

TEST_F(View, TheCameraFollowsTheFightUntilThePlayerMovesIt) {
  army(Blue, {0, 0, 30});
  army(Yellow, {0, 0, 10});
  auto& camera = scene.addChild("camera").add<UCamera>();
  camera.node().add<BattleView>();
  frames(1);
  battle.gBattleSceneState = Battle::BattleSceneState::BattleIng;
  // Allows a distance of 10. The middle between the armies, z = 20, and the place chosen below are
  // about 52 apart, so the camera can't satisfy both checks at once.
  const auto looksAt = [&](glm::vec3 place) { return glm::distance(camera.LookAt, place) < 10; };
  EXPECT_TRUE(within(8, [&] { return looksAt({0, 0, 20}); }));
  // Setting LookAt directly stands for the player moving the camera. It must stay there for the
  // next 90 frames and may return to the fight only later.
  camera.LookAt = {15, 0, -30};
  frames(90);
  EXPECT_TRUE(looksAt({15, 0, -30}));
  EXPECT_TRUE(within(15, [&] { return looksAt({0, 0, 20}); }));
}

TEST_F(View, APinchZoomsWithoutGivingAnOrder) {
  auto& camera = scene.addChild("camera").add<UCamera>();
  camera.Distance = 30;
  camera.node().add<BattleView>();
  camera.node().add<UCameraTouch>();
  int taps = 0;
  camera.node().getOrAdd<Gesture>().OnGestureTap.add([&](float) { ++taps; });
  frames(2);
  // Sends both fingers in the same frame, with `apart` as their distance in pixels. The first one
  // stays in place, so on its own it would look like a tap.
  const auto both = [](TouchPhase phase, float apart) {
    input().touch(0, phase, {640, 360});  // the first finger doesn't move
    input().touch(1, phase, {640 + apart, 360});
    frames(1);
  };
  both(TouchPhase::Began, 100);
  // The fingers spread from 100 to 300 pixels, which has to bring the camera closer than its
  // initial distance of 30.
  for (const float apart : {140.f, 200.f, 300.f}) both(TouchPhase::Moved, apart);
  both(TouchPhase::Ended, 300);
  frames(2);
  EXPECT_LT(camera.Distance, 29);
  EXPECT_EQ(taps, 0);
  // A real tap afterwards shows that the listener works, so the 0 above means that the pinch was
  // recognised and not that taps got lost.
  input().tap({640, 360});
  frames(4);
  EXPECT_EQ(taps, 1);
}

// --- figures, effects and the camera

using Figures = WithApp;

TEST_F(Figures, TwoDisplaysGetSeparateFigures) {
  MainManager::ABSystem().Init([] {});
  frames(5);
  std::vector<Ref<GameActorLogic>> made;
  for (int i = 0; i < 2; ++i)
    MainManager::DisplayActor().CreatActor("battle_general_1", DisplayActorManager::eActorType::Show,
                                           [&](GameActorLogic* actor) { made.push_back(actor); });
  // Figures arrive through a callback that may come some frames later, so this waits for both, but
  // for 100 frames at most.
  for (int i = 0; i < 100 && made.size() < 2; ++i) frames(1);
  ASSERT_TRUE(made.size() == 2 && made[0] && made[1]);
  EXPECT_NE(made[0].get(), made[1].get());
  // Clearing empties the pool of its template, but the figures already handed out have to stay
  // usable: PlayAim() must still find the clip and return a positive length.
  MainManager::DisplayActor().Clear();
  frames(1);
  EXPECT_FALSE(MainManager::Pool().GetRes("battle_general_1"));
  EXPECT_GT(made[0]->PlayAim("show"), 0);
}

TEST_F(Figures, ShowingAnEffectAgainRestartsIt) {
  // Works on a copy, so the animation has to refer to the copied nodes and not to those of the
  // model.
  Node& roar = world::SceneBuilder::model("effect/eff_skill_roar", scene)->copy(scene);
  const auto shown = [&] { return std::ranges::count_if(GameActorLogic::shapesOf(roar), &world::Shape::active); };
  for (int round = 0; round < 2; ++round) {
    // Switching the node off and on is what restarts the effect. The second round fails if shapes
    // keep the scale or visibility that they had at the end of the first.
    roar.setActive(false), roar.setActive(true);
    frames(1);
    const auto first = shown();
    EXPECT_LT(GameActorLogic::shapesOf(roar).front()->node().scale().x, 0.5f);
    frames(15);
    // Within 15 frames one more shape appears, and the first one grows from below 0.5 to above 0.8
    // of its size.
    EXPECT_EQ(shown(), first + 1);
    EXPECT_GT(GameActorLogic::shapesOf(roar).front()->node().scale().x, 0.8f);
  }
}

TEST_F(Figures, ACopiedGeneralBreathesAndRuns) {
  Node& figure = world::SceneBuilder::model("actor/battle_general_1_Low", scene)->copy(scene);
  auto& clips = *figure.getBelow<world::Animator>();
  const auto turns = [&](const char* part) {  // returns how far the part turns within a second, in degrees
    const Node& moved = *figure.find(part);
    // Keeps the largest angle from the starting pose, because a part that swings may be back where
    // it began when the second is over.
    float most = 0;
    const auto start = moved.rotation();
    for (int frame = 0; frame < 30; ++frame) {
      frames(1);
      most = std::max(most, glm::degrees(glm::angle(moved.rotation() * glm::inverse(start))));
    }
    return most;
  };
  // Nothing has been played yet, so this measures the clip that a figure shows by itself. One
  // degree is enough for breathing, while running has to swing the arm by more than 20.
  EXPECT_GT(turns("general/hips/body/head"), 1);
  clips.play("run");
  EXPECT_GT(turns("general/hips/body/arm_left"), 20);
}

TEST_F(Figures, TheCameraMovesToTheCasterAndBack) {
  Node &node = scene.addChild("camera"), &caster = scene.addChild("caster");
  const auto& lens = node.add<world::Camera>();
  auto& camera = node.add<BattleCamera>();
  node.setPosition({5, 30, -40});
  frames(1);
  // A copy of the settings before any change, whereas `lens` is a reference that shows the current
  // ones. The comparison at the end proves that nothing of the skill's view is left.
  const auto usual = lens.settings();
  camera.EnterReadyState(CameraViewState::SkillReady, caster);
  frames(30);
  EXPECT_TRUE(near(node.worldPosition(), {0, 3, -12}));
  camera.EnterState(CameraViewState::SKILL, caster);
  frames(1);
  EXPECT_EQ(lens.settings().culling, 8192u);
  // The skill's state is ended before the way back starts; 30 frames then bring the camera to its
  // old place.
  camera.CameraOverState(CameraViewState::SKILL);
  camera.EnterState(CameraViewState::Back, {});
  frames(30);
  // The shake lasts 0.6 s and the 30 frames after it outlast that, so any offset that it left
  // behind would show in the position check.
  camera.PlayShake(3, 0.6f, 1, 0.1f);
  frames(30);
  EXPECT_TRUE(near(node.worldPosition(), {5, 30, -40}));
  EXPECT_TRUE(lens.settings() == usual && camera.currentState == CameraViewState::FreeMove);

  // The square spans 0 to 2 in x and z. Height is ignored, so (1, 9, 1) is inside; the edge at x =
  // 2 counts as inside, while x = 3 is outside.
  const glm::vec3 square[]{{0, 0, 0}, {2, 0, 0}, {2, 0, 2}, {0, 0, 2}};
  EXPECT_TRUE(BattleCamera::rayCasting({1, 9, 1}, square) && BattleCamera::rayCasting({2, 0, 1}, square));
  EXPECT_FALSE(BattleCamera::rayCasting({3, 0, 1}, square));
}

}  // namespace
