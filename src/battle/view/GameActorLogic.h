#pragma once
// Model of a general or a tower: its size, ranges, animations, effects and sounds.
#include <string>

#include "battle/view/BattleLogic.h"
#include "battle/view/FormationType.h"
#include "battle/view/ModelArtInfo.h"
#include "battle/view/PlayerAnimation.h"
#include "engine/component.h"

namespace world {
class Shape;
}

struct ActorConfig {  // read from the config file cfg_<model>
  Ref<Node> PointHead;
  glm::vec3 PointHeadPos{0};
  Ref<Node> PointChest;
  glm::vec3 PointChestPos{0};
  Ref<Node> PointFoot;
  glm::vec3 PointFootPos{0};
  Ref<Node> RoleRenderer;  // node of the body
  float charaWidth = 0.4f, charaHight = 2;
  FormationType curType = FormationType::BuBing;
  std::vector<std::string> Formation;  // number of soldiers in each row
  float rowSpacing = 0, columnSpacing = 0;
  float attackDistance = 5, hateRange = 20;  // maximum distance to attack an enemy; maximum distance to notice an enemy
  int soldierType = 0;
};

class GameActorLogic : public Behaviour, public ActorConfig {
public:
  std::string resName;      // name of the model; if empty, InitConfig() uses the name of the node
  bool isShowModel = true;  // true: model for a screen that presents a general; false: model for a battle
  void InitConfig();

  float CharaWidth() const { return charaWidth * node().scale().x; }
  float CharaHight() const { return charaHight * node().scale().x; }
  glm::vec3 onBody(float height) const;  // point on the body; `height` 0: feet, 0.5: chest, 1: head

  PlayerAnimation Anima;
  BattleLogic mBattleLogic{*this};

  // Plays a clip with its effects and sounds, and removes the effects of the previous clip. Returns the length of the new clip in
  // seconds. If `cover` is false, cross-fades into the new clip.
  float PlayAim(const std::string& name, bool cover);
  float PlayAim(const std::string& name) { return PlayAim(name, true); }  // scripts ignore default values of overloaded functions
  // Plays a clip, and then calls `done`, unless this overload is called again before the end of the clip.
  void PlayAim(const std::string& name, std::function<void()> done);
  std::string GetIdleName(const std::string& name) const { return Anima.has(name) ? name : "idle"; }
  std::vector<std::string> mAtkList{"atk1", "atk2"};  // names of the attack clips
  std::string RandomAtk() const;

  void playSound(const std::string& key) const;
  static std::vector<world::Shape*> shapesOf(Node& part);  // shapes of a part of the model; config files refer to them by index
  void ClearRes();                                         // removes the effects that ModelArtInfo defines

protected:
  void onUpdate() override { Anima.Updata(); }
  void onDestroy() override { ClearRes(); }

private:
  ModelArtInfo artInfoConfig;
  Scope initEffects_, aimEffects_, aimTimer_;

  void InitCharaPara();
  void LoadingRoleEffectConfig();
  void AnalyzeArtInfo(const ModelArtInfo::ArtInfo& entry, Scope& lasts);
  void AnaisEff(const ModelArtInfo::ArtInfo& entry, Scope& lasts);
  void AnalyzeMaterial(const ModelArtInfo::ArtInfo& entry) const;
  Node* partAt(const std::string& path) const { return path.empty() ? &node() : node().find(path); }
};
