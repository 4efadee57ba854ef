/*
 * Builds a small battle for the tests of buffs and fights, without loading a real scene. The
 * constructor registers a few config rows, the battle itself, a wall with 10 HP and an empty army
 * list for each side. Derived tests then call army() to place troops, start the battle themselves,
 * and let time pass with frames() or within(). The order matters: army() looks up the army list of
 * its side, which the constructor has to register first.
 */
#pragma once
// A battle on an empty field, without screens. The walls of the two sides are 40 units apart.
#include "app/random.h"
#include "app_fixture.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/control/BattleSceneConfig.h"
#include "battle/control/PveMode.h"
#include "battle/control/army_building.h"
#include "battle/units/Formation.h"
#include "battle/units/FormationState.h"
#include "data/tables/battles.h"
#include "tables_fixture.h"

class WithBattle : public WithApp {
protected:
  static constexpr auto Blue = Battle::BattleCamp::CampBlue, Yellow = Battle::BattleCamp::CampYellow;

  WithBattle() : battle(scene.addChild("battle").add<BattleManager>()) {
    // A fixed seed makes the random draws of each test repeatable.
    Util::generator().seed(1);
    giveTable("ConfigWarrior", R"(["1"] = {Id = 1, Name = "general", BattleModel = "figure", Job = 1, Soldiers = 1})");
    giveTable("ConfigSkill", R"(
      ["1"] = {Id = 1, UseType = 3, RangeType = 200, EffectType = 10, Time = 0.8},
      ["2"] = {Id = 2, UseType = 2, SkillType = 2, RangeType = 209, EffectType = 30, Time = 1},
      ["3"] = {Id = 3, UseType = 0, SkillType = 3})");
    giveTable(
        "ConfigSkillData",
        R"(["1001"] = {Id = 1001, SkillID = 1, DataA = 0.3, DataB = 0.7, DataC = 0.4}, ["2001"] = {Id = 2001, SkillID = 2, DataA = 0.3, DataB = 0.7, DataC = 1})");

    BattleManager::Instance = battle;
    battle.gPvxCtr = std::make_unique<PveMode>();
    battle.TimeCtr.Init(180);
    BattleData::gMaxAnger = 1000;
    auto& layout = scene.addChild("layout").add<BattleSceneConfig>();
    for (const auto camp : {Blue, Yellow}) {
      auto& wall = scene.addChild("wall");
      // Blue's wall stands at z = 20 and Yellow's at z = -20, so Blue attacks towards negative z.
      wall.setPosition({0, 0, camp == Blue ? 20 : -20});
      (camp == Blue ? layout.heroBuildList : layout.enemyBuildList).emplace_back(wall);
      battle.gCitadels.mCitadelDatas.push_back({.mCamp = camp, .mCitadelObj = wall, .mCurrentHP = 10, .mMaxHp = 10});
      auto army = std::make_unique<BattleArmyData>();
      army->Camp = camp;
      battle.AddPlayerToCache(std::move(army));
    }
  }

  // Creates an army and puts it onto the field.
  Formation& army(Battle::BattleCamp camp, glm::vec3 at, int troops = 1000, const std::string& passive = "") {
    const ConfigMonster row{.Warriorid = 1,
                            .Army = troops,
                            .NormalAttack = 1001,
                            .Skill = 2001,
                            .PassiveSkill = passive,
                            .Atk = 100,
                            .Def = 100,
                            .Inte = 100,
                            .AtkSpeed = 1,
                            .SoldierAtk = 10,
                            .SoldierHp = 100,
                            .MoveSpeed = 4};
    // The ids count up from 1 within each test. A script in the fight tests relies on this when it
    // looks up army 1.
    auto group = army_building::monster(row, ++armies_, 0, troops);
    // The reference is taken before the pointer is moved away. It stays valid, because moving the
    // pointer doesn't move the group.
    auto& added = *group;
    added.birthPos = at;
    added.soldierFormation.mADCamp = camp == Blue ? Battle::ADCampType::Act : Battle::ADCampType::Def;
    battle.GetArmyData(camp)->add(std::move(group));
    // The position and the side must be set before this call, which puts the waiting group onto
    // the field.
    battle.AddArmyToFieldByType(camp);
    return *added.formation;
  }

  static FState doing(const Formation& army) { return army.CurrentState()->State(); }

  // Runs frames until `happens` returns true. Returns false if that takes longer than `seconds` of game time.
  template <class Happens>
  static bool within(double seconds, Happens happens) {
    // One frame is 1/30 second, so within(1, ...) runs about 30 frames. The condition is checked
    // before each frame and once more after the last one.
    for (double passed = 0; passed < seconds; passed += 1.0 / 30) {
      if (happens()) return true;
      frames(1);
    }
    return happens();
  }

  BattleManager& battle;

private:
  int armies_ = 0;
};
