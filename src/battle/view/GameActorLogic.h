#pragma once
// A figure of a person: its size, its weapons' reach, and its animations.
#include <string>

#include "battle/view/BattleLogic.h"
#include "battle/view/PlayerAnimation.h"
#include "engine/component.h"

class GameActorLogic : public Behaviour {
public:
  enum class FormationType { None, BuBing, DunBing, QiangBing, QiBing, GongBing, TouShiChe, MoJinXiaoWei, GongChengChe };  // arms

  std::string resName;
  void InitConfig();  // reads the figure's text

  FormationType curType = FormationType::BuBing;
  int soldierType = 0;
  float attackDistance = 5, hateRange = 20;  // from where it strikes, and sees enemies
  float charaWidth = 0.4f, charaHight = 2;
  float CharaWidth() const { return charaWidth * node().scale().x; }
  float CharaHight() const { return charaHight * node().scale().x; }

  PlayerAnimation Anima;
  BattleLogic mBattleLogic{*this};
  void PlayAim(const std::string& name) { Anima.Play(name); }
  std::string GetIdleName(const std::string& name) const { return Anima.has(name) ? name : "idle"; }

protected:
  void onUpdate() override { Anima.Updata(); }
};
