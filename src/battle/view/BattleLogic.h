#pragma once
// The visible part of an army or a tower: creates the soldiers behind the general, and plays the scripts of attacks and skills.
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

using SkillTriggerHandle = std::function<void(float delay)>;  // called for each hit; the hit takes effect `delay` seconds later

class BattleLogic {
public:
  explicit BattleLogic(GameActorLogic& actor) : mLogic(actor) {}
  void Init();

  Ref<Formation> mFormation;  // the army, if the model belongs to one
  Ref<Bartizan> mBartizan;    // the tower, if the model belongs to one
  Ref<Node> spawnPos;         // fixed point to which some effects go (RoleAtkInfo::posType 1); only the model editor sets it
  GameActorLogic* GetTargetObj() const;

  std::vector<Ref<Node>> soldierAimList;  // models of the soldiers
  void CreateSoldiers();                  // creates the rows of soldiers, unless they already exist

  void Move();
  void NormalAttack();
  void Hit();  // shows falling soldiers if the army has lost at least a fifth of its maximum HP since the last time

  // Plays the action of a skill. Calls `hit` for each hit, and `complete` at the end.
  void NormalSkill(int id, const std::vector<Formation*>& targets, std::function<void()> complete, SkillTriggerHandle hit);
  void NormalSkill(int id, Node& wall, std::function<void()> complete, SkillTriggerHandle hit);
  // Plays the script of a skill: the steps in its comboList if `isShort` is true, otherwise the steps in its moveList. Returns
  // false if the script can't be loaded.
  bool StartSkillBuff(int script, bool isShort, std::function<void()> complete = {}, SkillTriggerHandle hit = {});

  std::vector<Ref<Formation>> tFormation;  // armies that the current skill hits
  Ref<Node> tCitys;                        // wall or tower that the current skill hits, if any

private:
  GameActorLogic& mLogic;
  std::shared_ptr<CharaAction> mAction;  // plays the script of the normal attack
  std::map<int, std::shared_ptr<const ActorAtkInfo>> skillScripts_;
  std::string soldModel;
  int preHp = 0;  // the army's HP when falling soldiers were last shown

  void play(int skill, glm::vec3 at, std::function<void()> complete, const SkillTriggerHandle& hit);
  void throwOff(const Node& soldier) const;
};
