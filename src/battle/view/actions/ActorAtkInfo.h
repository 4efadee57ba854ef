#pragma once
// An action script: lists of steps, each of which names an action. An action is a timeline of items. A script is stored in
// two texts: the plan has all timing, the art has the items that artists add. The texts use the names and the order of these
// fields.
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "battle/view/Curve.h"

enum class CharaConfigType { Hero, Formation, SkillAndBuff };  // kinds of scripts

// An item of an action. The comments describe the fields of effects. CharaAction shows how other types use them.
struct RoleAtkInfo {
  enum class InfoType { Action, Effect, Move, Camera, TimeScal, ActiveObject, Sound, Shader, Teammate, RandomSound };

  InfoType m_type = InfoType::Action;
  int exType = 0;       // for skills: 1 at the targets, 3 on a line
  float AwakeTime = 0;  // seconds since the start of the action
  std::string mSoundPath, mEffPath;
  bool IsTrrigerHurt = false;  // the effect causes a hit
  float trrigerHurtTime = 0;   // seconds until that hit lands
  std::string mTargetPath;     // part of the caster where the effect begins
  bool Active = false;         // true: RelativeHight is a height; false: a share of the target's height
  bool ChildActive = false;    // one effect for each soldier
  bool reActive = false;       // the effect is thrown
  bool posActive = false;      // the effect goes to a fixed point
  int ChildType = 0;
  int posType = 0;        // fixed point: 0 the command area, 1 the caster's BattleLogic::spawnPos
  float Hight = 0;        // height of a throw
  float RelativePos = 0;  // where a movement ends or a line starts, as a share of the distance to the target
  glm::vec3 StartPosOff{0};
  float EndPos = 0;  // end of a line, as a share of the distance to the target
  glm::vec3 EndOff{0};
  float RelativeHight = 0;
  float Speed = 0;  // duration of a movement in seconds, or speed of a throw. 0: no movement, or a throw of `Duration` seconds
  float RandomValue = 0;  // soldiers throw at random moments within this number of seconds
  float Duration = 0;
  float Strength = 1;  // seconds that a thrown effect stays where it has landed
  std::string TypeName;
  glm::vec3 pos{0};
  ::Curve Curve;
  std::vector<::Curve> CurveList;
};

struct RoleAtkStuff {
  enum class InfoType { Combo, Skill };

  InfoType m_type = InfoType::Combo;
  int ID = 0;
  std::string indexName;
  float RoleAtkTime = 0;    // length in seconds
  std::string RoleAimName;  // after this clip, the actor plays "stand"
  glm::vec3 SkillCenterPos{0};
  float SkillRadius = 0;
  int atkTargetCount = 0;
  std::string CamPath, CamTargetPath;
  std::vector<RoleAtkInfo> planAtkInfoList, artsAtkInfoList;
};

struct ActorAtkInfo {
  enum class AttackWays { ShortDist, LongDist };
  struct Info {             // a step
    std::string indexName;  // name of its action
    int targetNum = 1;
    float HurtProportion = 0;
    float speed = 1;  // 0 counts as 1
    int movement = 0;
  };

  AttackWays attackWays = AttackWays::LongDist;
  std::vector<Info> comboList, moveList, specialComboList;
  std::vector<RoleAtkStuff> atkInfo;

  // Returns null and logs an error if one of the texts is missing or invalid.
  static std::shared_ptr<const ActorAtkInfo> Import(const std::string& name, CharaConfigType family);
  static std::string planFile(const std::string& name, CharaConfigType family);
  static std::string artFile(const std::string& name, CharaConfigType family);

  void ImportPlanConfig(std::string_view text);
  void ImportArtConfig(std::string_view text);  // its actions have the same order as in the plan
  std::string GeneratePlanConfig() const;
  std::string GenerateArtConfig() const;

  const RoleAtkStuff* GetActionInfo(const Info& step) const;
};
