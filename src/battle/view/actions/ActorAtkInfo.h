#pragma once
// An action script: lists of steps, and the actions that they name, each a timeline of items. It is kept in two texts: the
// plan, with all timing, and the art, with the items that artists add. Names and order of the fields are those of the texts.
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "battle/view/Curve.h"

enum class CharaConfigType { Hero, Formation, SkillAndBuff };  // whose script it is

// The comments tell what a field means to an effect; CharaAction tells what other kinds make of it.
struct RoleAtkInfo {
  enum class InfoType { Action, Effect, Move, Camera, TimeScal, ActiveObject, Sound, Shader, Teammate, RandomSound };

  InfoType m_type = InfoType::Action;
  int exType = 0;       // of a skill: 1 at its targets, 3 on a line
  float AwakeTime = 0;  // since the action began
  std::string mSoundPath, mEffPath;
  bool IsTrrigerHurt = false;  // a hit lands,
  float trrigerHurtTime = 0;   // so much later
  std::string mTargetPath;     // the part of the caster where it begins
  bool Active = false;         // RelativeHight is a height, not a share of the target's body
  bool ChildActive = false;    // one for each soldier
  bool reActive = false;       // thrown
  bool posActive = false;      // at a fixed point,
  int ChildType = 0;
  int posType = 0;        // 0 the command area, 1 where the caster was placed
  float Hight = 0;        // of a throw
  float RelativePos = 0;  // the share of the way to the target where it goes; on a line, where it begins
  glm::vec3 StartPosOff{0};
  float EndPos = 0;  // where a line ends
  glm::vec3 EndOff{0};
  float RelativeHight = 0;
  float Speed = 0;        // 0: it stays; else the seconds of its way, or the speed of a throw
  float RandomValue = 0;  // soldiers throw within so many seconds
  float Duration = 0;
  float Strength = 1;  // seconds that it lies where it landed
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
  float RoleAtkTime = 0;    // its length
  std::string RoleAimName;  // after this clip the actor stands again
  glm::vec3 SkillCenterPos{0};
  float SkillRadius = 0;
  int atkTargetCount = 0;
  std::string CamPath, CamTargetPath;
  std::vector<RoleAtkInfo> planAtkInfoList, artsAtkInfoList;
};

struct ActorAtkInfo {
  enum class AttackWays { ShortDist, LongDist };
  struct Info {             // a step
    std::string indexName;  // of its action
    int targetNum = 1;
    float HurtProportion = 0;
    float speed = 1;  // 0 counts as 1
    int movement = 0;
  };

  AttackWays attackWays = AttackWays::LongDist;
  std::vector<Info> comboList, moveList, specialComboList;
  std::vector<RoleAtkStuff> atkInfo;

  // None, and logged, where one of its texts is missing or spoilt.
  static std::shared_ptr<const ActorAtkInfo> Import(const std::string& name, CharaConfigType family);
  static std::string planFile(const std::string& name, CharaConfigType family);
  static std::string artFile(const std::string& name, CharaConfigType family);

  void ImportPlanConfig(std::string_view text);
  void ImportArtConfig(std::string_view text);  // its actions are those of the plan, by their order
  std::string GeneratePlanConfig() const;
  std::string GenerateArtConfig() const;

  const RoleAtkStuff* GetActionInfo(const Info& step) const;
};
