#pragma once
// Generals.
#include <cstdint>
#include <string>

struct ConfigWarrior {
  std::int32_t Id{};
  std::string Name, Desc;  // text keys
  std::int32_t Quality{};  // 1 white to 6 red
  std::int32_t Grade{};
  std::int32_t Job{};         // arm: 1 infantry, 2 cavalry, 3 archers, 4 siege
  std::int32_t Force{};       // whom he serves
  std::int32_t IsMaterial{};  // 1 gives experience, 2 gives stars
  std::int32_t Level{};
  std::string SmallIcon, Icon;  // sprites: the head, the whole figure
  std::string Model, BattleModel;
  std::string ShowVoice, DeadVoice;
  std::int32_t AtkType{};
  double AtkGrow{}, DefGrow{}, InteGrow{};  // for each level
  std::int32_t ArmyGrow{};
  std::int32_t NormalAttack{}, Skill{}, PassiveSkill1{}, PassiveSkill2{};  // skill * 1000 + level
  std::int32_t IntensifyMax{};
  std::string TrainOrder, WarriorPosition1, WarriorPosition2, WarriorProperty, WarriorSpecialProperty;
  std::string RecommendCollocation, CollocationTips;
  std::int32_t GoodsType{}, GoodsType2{};
  std::int32_t SellPrice{};
  std::int32_t MinTradePrice{};
  std::int32_t PriceAdvance0{}, PriceAdvance1{}, PriceAdvance2{}, PriceAdvance3{}, PriceAdvance4{}, PriceAdvance5{},
      PriceAdvance6{};
};
