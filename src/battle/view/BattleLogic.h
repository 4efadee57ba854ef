#pragma once
// How an army looks: its soldiers behind the general, and what they all play.
#include <functional>
#include <string>
#include <vector>

#include "engine/node.h"

class Formation;
class GameActorLogic;

using SkillTriggerHandle = std::function<void(float delay)>;  // a hit lands so many seconds later

class BattleLogic {
public:
  explicit BattleLogic(GameActorLogic& actor) : mLogic(actor) {}

  Ref<Formation> mFormation;
  std::vector<Ref<Node>> soldierAimList;  // the soldiers' figures
  void CreateSoldiers();                  // in their rows; once

  void PlayAim(const std::string& clip);
  void Move() { PlayAim("run"); }
  void NormalAttack();
  void Hit();  // some fall where the army has lost many

  // `hit` is told of each hit, `complete` of the end.
  void NormalSkill(int id, const std::vector<Formation*>& targets, std::function<void()> complete, SkillTriggerHandle hit);
  void NormalSkill(int id, Node& wall, std::function<void()> complete, SkillTriggerHandle hit);

private:
  GameActorLogic& mLogic;

  void play(int skill, glm::vec3 at, std::function<void()> complete, const SkillTriggerHandle& hit);
};
