#pragma once
// Shows one visual effect of an attack or a skill (ActorAtkInfo.h): takes the effect from the effect pool, moves it to its
// target, and returns it to the pool.
#include <optional>

#include "battle/view/actions/ActorAtkInfo.h"
#include "engine/node.h"

class GameActorLogic;

class EffectPlacement {
public:
  EffectPlacement(const RoleAtkInfo& item, GameActorLogic& caster, CharaConfigType family, float beatSpeed)
      : item(item), caster(caster), ofSkill(family == CharaConfigType::SkillAndBuff), beatSpeed(beatSpeed) {}

  void show() const;

private:
  const RoleAtkInfo& item;
  GameActorLogic& caster;
  const bool ofSkill;
  const float beatSpeed;

  struct Aim {
    glm::vec3 at;
    const GameActorLogic* actor = nullptr;
    bool centre = false;  // true if `at` is the centre of several armies
  };
  bool atTargets() const { return ofSkill && item.exType == 1; }
  bool onLine() const { return ofSkill && item.exType == 3; }
  std::optional<Aim> aim() const;  // empty if the effect needs a target, but none is left
  std::optional<glm::vec3> fixedPoint(const Aim& aim, glm::vec3 from) const;
  glm::vec3 GetEffTargetPos(const Aim& aim, glm::vec3 from) const;
  glm::vec3 onTheWay(const Aim& aim, glm::vec3 from, float share) const;

  Node* GetEffPos() const;  // takes the effect from the pool, and places it at the caster
  void showForSoldiers(glm::vec3 target) const;
  void SetEffToTargetPosOrMove(Node& effect, glm::vec3 target, float wait = 0) const;
  void SetEffToTargetLineMove(Node& effect, glm::vec3 from, glm::vec3 to) const;
};
