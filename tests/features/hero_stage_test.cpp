/*
 * Loads the stage on which a new player chooses a hero, switches heroes by messages, and reads the
 * result from the active nodes and the animator. The stage loads over several frames, so the test
 * waits for it before sending a message.
 */
#include "app/GameSceneManager.h"
#include "app_fixture.h"
#include "engine/world/animator.h"
#include "features/login/Chararctor.h"

namespace {

using HeroStage = WithApp;

TEST_F(HeroStage, ShowsTheChosenHeroAndThenIdles) {
  AppMain::Instance().LoadChararctorScene({});
  const auto stage = [] { return engine().find("chaTansform"); };
  // The limit of 300 frames turns a failed load into a failed assertion instead of an endless
  // loop.
  for (int i = 0; i < 300 && !stage(); ++i) frames(1);
  ASSERT_TRUE(stage());
  // Lists only active nodes, so an expected text also proves that the other hero and his effects
  // are hidden.
  const auto shown = [&] {
    std::string names;
    stage()->visit([&](Node& node) {
      if (node.active() && (node.name.starts_with("cha_") || node.name.starts_with("eff_"))) names += node.name + " ";
    });
    return names;
  };
  MessageDispatcher::SendMessage("InitPrefebPos");
  EXPECT_EQ(shown(), "");
  MessageDispatcher::SendMessage("SetPrefebPos", 1);
  EXPECT_EQ(shown(), "cha_hero_female eff_cha_female_weapon eff_cha_female_show ");
  frames(60);
  MessageDispatcher::SendMessage("SetPrefebPos", 0);
  EXPECT_EQ(shown(), "cha_hero_male eff_cha_male_show ");
  frames(60);  // the first hero's animation ends; the second hero's animation must continue
  const auto& his = *stage()->find("cha_hero_male")->getBelow<world::Animator>();
  EXPECT_EQ(his.playing(), "show");
  frames(60);
  EXPECT_EQ(his.playing(), "idle");
  EXPECT_EQ(shown(), "cha_hero_male ");
}

}  // namespace
