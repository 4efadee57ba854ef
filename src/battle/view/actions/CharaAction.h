#pragma once
// Plays an action script on a model, one step after the other. A call of Play() or PlayEffect() cancels the rest of a playback
// that began in an earlier frame. The CharaAction stays alive until the playback has ended.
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
  void PlayEffect(const Steps& steps);  // plays the effects and sounds of the first step, without an animation

private:
  GameActorLogic& mLogic;  // the playback ends when this model is destroyed
  const CharaConfigType ConfigType;
  SkillTriggerHandle triggerHandle;
  float beatSpeed = 1;
  std::uint64_t curActionKey = 0;  // identifies the latest playback: the number of the frame in which it began

  const RoleAtkStuff* begin(const ActorAtkInfo::Info& step);
  void later(float seconds, std::function<void()> call);
  void PlayAction(Steps steps, std::size_t index, std::function<void()> done);
  void AnalyzeAtkStuff(const RoleAtkStuff& action);
  void fire(const RoleAtkInfo& item);
  void AnalyzeCamera(const RoleAtkInfo& item) const;
  void AnalyzeActiveObject(const RoleAtkInfo& item) const;
  void AnalyzeShader(const RoleAtkInfo& item) const;
};
