#pragma once
// How an army looks: its soldiers behind the general, and the action scripts that they play.
#include <functional>
#include <map>
#include <memory>
#include <string>
#include <vector>

#include "engine/node.h"

struct ActorAtkInfo;
class Bartizan;
class CharaAction;
class Formation;
class GameActorLogic;

using SkillTriggerHandle = std::function<void(float delay)>;  // a hit lands so many seconds later

class BattleLogic {
public:
  explicit BattleLogic(GameActorLogic& actor) : mLogic(actor) {}
  void Init();

  Ref<Formation> mFormation;  // whose figure it is: an army's,
  Ref<Bartizan> mBartizan;    // or a tower's
  Ref<Node> spawnPos;         // where an editor has placed it
  GameActorLogic* GetTargetObj() const;

  std::vector<Ref<Node>> soldierAimList;  // the soldiers' figures
  void CreateSoldiers();                  // in their rows; once

  void Move();
  void NormalAttack();
  void Hit();  // some are thrown off whenever the army has lost another fifth

  // `hit` is told of each hit, `complete` of the end.
  void NormalSkill(int id, const std::vector<Formation*>& targets, std::function<void()> complete, SkillTriggerHandle hit);
  void NormalSkill(int id, Node& wall, std::function<void()> complete, SkillTriggerHandle hit);
  // The short or the long form of a skill's script. False, and nothing happens, where there is none.
  bool StartSkillBuff(int script, bool isShort, std::function<void()> complete = {}, SkillTriggerHandle hit = {});

  std::vector<Ref<Formation>> tFormation;  // whom the skill is for,
  Ref<Node> tCitys;                        // or which place at a wall

private:
  GameActorLogic& mLogic;
  std::shared_ptr<CharaAction> mAction;  // of its normal attack
  std::map<int, std::shared_ptr<const ActorAtkInfo>> skillScripts_;
  std::string soldModel;
  int preHp = 0;  // when soldiers were last thrown off

  void play(int skill, glm::vec3 at, std::function<void()> complete, const SkillTriggerHandle& hit);
  void throwOff(const Node& soldier) const;
};
