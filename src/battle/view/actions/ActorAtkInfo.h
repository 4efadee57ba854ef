#pragma once
// Action script: defines what is seen and heard during an attack or a skill, and when its hits land. A script has lists of steps.
// Each step names an action, and an action is a timeline of items, such as effects and sounds. A script is stored in two config
// files: artConfig_<name> contains the items that artists add, and planConfig_<name> everything else. The entries in the files
// have the names of the fields below.
#include <glm/vec2.hpp>
#include <glm/vec3.hpp>
#include <memory>
#include <string>
#include <string_view>
#include <vector>

#include "battle/view/Curve.h"

enum class CharaConfigType { Hero, Formation, SkillAndBuff };  // a script belongs to a single model, a troop type or a skill

// An item on an action's timeline, such as an effect or a sound. The comments explain the fields for items of the type Effect.
// Other types can use the same fields differently: see CharaAction.cpp.
struct RoleAtkInfo {
  enum class InfoType { Action, Effect, Move, Camera, TimeScal, ActiveObject, Sound, Shader, Teammate, RandomSound };

  InfoType m_type = InfoType::Action;
  int exType = 0;       // only for skills. 1: the effect goes to the skill's targets; 3: it moves along a part of the way to them
  float AwakeTime = 0;  // seconds from the start of the action until this effect, sound or other item starts
  std::string mSoundPath, mEffPath;
  bool IsTrrigerHurt = false;  // the effect causes a hit
  float trrigerHurtTime = 0;   // seconds from the start of the effect until its hit lands
  std::string mTargetPath;     // part of the caster where the effect begins
  bool Active = false;         // true: RelativeHight is in metres; false: it is a share of the target's height
  bool ChildActive = false;    // each soldier has his own copy of the effect
  bool reActive = false;       // the effect is thrown on an arc
  bool posActive = false;      // the effect goes to a fixed point, which posType defines
  int ChildType = 0;
  int posType = 0;        // 0: area where the attacker's reserve generals join; 1: the caster's start (only in the model editor)
  float Hight = 0;        // height of the arc of a thrown effect
  float RelativePos = 0;  // where the effect goes (exType 3: where it begins). 0: at the caster; 0.5: halfway; 1: at the target
  glm::vec3 StartPosOff{0};
  float EndPos = 0;  // exType 3: where the effect goes. 0: at the caster; 0.5: halfway; 1: at the target
  glm::vec3 EndOff{0};
  float RelativeHight = 0;
  // Thrown effects: speed; 1 is 10 metres per second. Other effects: duration of the movement in seconds.
  float Speed = 0;
  float RandomValue = 0;  // maximum random delay, in seconds, before a soldier throws his effect
  float Duration = 0;
  float Strength = 1;  // seconds for which a thrown effect stays visible after landing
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
  float RoleAtkTime = 0;    // length of the action in seconds
  std::string RoleAimName;  // name of a clip; after it has ended, the model plays its idle clip
  glm::vec3 SkillCenterPos{0};
  float SkillRadius = 0;
  int atkTargetCount = 0;
  std::string CamPath, CamTargetPath;
  std::vector<RoleAtkInfo> planAtkInfoList, artsAtkInfoList;
};

struct ActorAtkInfo {
  enum class AttackWays { ShortDist, LongDist };
  struct Info {             // a step of the script
    std::string indexName;  // name of the step's action
    int targetNum = 1;
    float HurtProportion = 0;
    float speed = 1;  // playback speed; 0 counts as 1
    int movement = 0;
  };

  AttackWays attackWays = AttackWays::LongDist;
  std::vector<Info> comboList, moveList, specialComboList;
  std::vector<RoleAtkStuff> atkInfo;

  // Returns null and logs an error if one of the two config files is missing or invalid.
  static std::shared_ptr<const ActorAtkInfo> Import(const std::string& name, CharaConfigType family);
  static std::string planFile(const std::string& name, CharaConfigType family);
  static std::string artFile(const std::string& name, CharaConfigType family);

  void ImportPlanConfig(std::string_view text);
  void ImportArtConfig(std::string_view text);  // call after ImportPlanConfig(); both files have the same order of actions
  std::string GeneratePlanConfig() const;
  std::string GenerateArtConfig() const;

  const RoleAtkStuff* GetActionInfo(const Info& step) const;
};
