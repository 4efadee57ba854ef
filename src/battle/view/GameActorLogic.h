#pragma once
// A figure of a person: its size, its weapons' reach, and its animations.
#include <string>

#include "battle/view/BattleLogic.h"
#include "battle/view/PlayerAnimation.h"
#include "engine/component.h"

enum class FormationType { None, BuBing, DunBing, QiangBing, QiBing, GongBing, TouShiChe, MoJinXiaoWei, GongChengChe };  // arms

struct ActorConfig {  // as a figure's text tells it
  FormationType curType = FormationType::BuBing;
  float attackDistance = 5, hateRange = 20;  // from where it strikes, and sees enemies
  float charaWidth = 0.4f, charaHight = 2;
  std::vector<std::string> Formation;  // how many soldiers stand in each row
  float rowSpacing = 0, columnSpacing = 0;
};

class GameActorLogic : public Behaviour, public ActorConfig {
public:
  std::string resName;
  void InitConfig();

  int soldierType = 0;
  float CharaWidth() const { return charaWidth * node().scale().x; }
  float CharaHight() const { return charaHight * node().scale().x; }

  std::vector<std::string> mAtkList{"atk1", "atk2"};  // clips of its blows

  PlayerAnimation Anima;
  BattleLogic mBattleLogic{*this};
  void PlayAim(const std::string& name) { Anima.Play(name); }
  std::string GetIdleName(const std::string& name) const { return Anima.has(name) ? name : "idle"; }

protected:
  void onUpdate() override { Anima.Updata(); }
};
