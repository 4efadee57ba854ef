#pragma once
// A figure of a person: its size, its weapons' reach, its animations, and the effects and sounds that go with them.
#include <string>

#include "battle/view/BattleLogic.h"
#include "battle/view/FormationType.h"
#include "battle/view/ModelArtInfo.h"
#include "battle/view/PlayerAnimation.h"
#include "engine/component.h"

namespace world {
class Shape;
}

struct ActorConfig {  // as the text cfg_<figure> tells it
  Ref<Node> PointHead;
  glm::vec3 PointHeadPos{0};
  Ref<Node> PointChest;
  glm::vec3 PointChestPos{0};
  Ref<Node> PointFoot;
  glm::vec3 PointFootPos{0};
  Ref<Node> RoleRenderer;  // its body
  float charaWidth = 0.4f, charaHight = 2;
  FormationType curType = FormationType::BuBing;
  std::vector<std::string> Formation;  // how many soldiers stand in each row
  float rowSpacing = 0, columnSpacing = 0;
  float attackDistance = 5, hateRange = 20;  // from where it strikes, and sees enemies
  int soldierType = 0;
};

class GameActorLogic : public Behaviour, public ActorConfig {
public:
  std::string resName;      // none: the name of its object
  bool isShowModel = true;  // it doesn't fight
  void InitConfig();

  float CharaWidth() const { return charaWidth * node().scale().x; }
  float CharaHight() const { return charaHight * node().scale().x; }
  glm::vec3 onBody(float height) const;  // 0 the feet, 0.5 the chest, 1 the head

  PlayerAnimation Anima;
  BattleLogic mBattleLogic{*this};

  // With what belongs to the clip; what the last one had still to come is dropped. Answers with its length.
  float PlayAim(const std::string& name);
  void PlayAim(const std::string& name, std::function<void()> done);  // only the latest `done` runs
  std::string GetIdleName(const std::string& name) const { return Anima.has(name) ? name : "idle"; }
  std::vector<std::string> mAtkList{"atk1", "atk2"};  // clips of its blows
  std::string RandomAtk() const;

  void playSound(const std::string& key) const;
  static std::vector<world::Shape*> shapesOf(Node& part);  // what scripts number as its materials
  void ClearRes();                                         // its effects go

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
