#pragma once
// Plays an action script on an actor, one step after the other. The items of a step's action start at their own times. A playback
// keeps the object alive until it ends. A new playback cancels the rest of an older one.
#include <functional>
#include <memory>

#include "battle/view/BattleLogic.h"
#include "battle/view/actions/ActorAtkInfo.h"

class CharaAction : public std::enable_shared_from_this<CharaAction> {
public:
  using Steps = std::vector<ActorAtkInfo::Info>;

  CharaAction(GameActorLogic& actor, std::shared_ptr<const ActorAtkInfo> script, CharaConfigType family)
      : actionInfo(std::move(script)), mLogic(actor), ConfigType(family) {}

  const std::shared_ptr<const ActorAtkInfo> actionInfo;  // never null

  void Play(const Steps& steps, std::function<void()> done = {}, SkillTriggerHandle hit = {});
  void PlayEffect(const Steps& steps);  // plays the items of the first step, without a clip

private:
  GameActorLogic& mLogic;  // a playback ends with the actor
  const CharaConfigType ConfigType;
  SkillTriggerHandle triggerHandle;
  float beatSpeed = 1;
  std::uint64_t curActionKey = 0;  // the frame in which the playback began

  const RoleAtkStuff* begin(const ActorAtkInfo::Info& step);
  void later(float seconds, std::function<void()> call);
  void PlayAction(Steps steps, std::size_t index, std::function<void()> done);
  void AnalyzeAtkStuff(const RoleAtkStuff& action);
  void fire(const RoleAtkInfo& item);
  void AnalyzeCamera(const RoleAtkInfo& item) const;
  void AnalyzeActiveObject(const RoleAtkInfo& item) const;
  void AnalyzeShader(const RoleAtkInfo& item) const;
};
