#pragma once
// Data about generals. Columns: see content/tables.
#include <cstdint>
#include <string>

#include "data/ConfigUtil.h"

// A general. ConfigWarriorStar and ConfigWarriorAdvance must contain a row for him, too.
struct ConfigWarrior {
  std::int32_t Id{};
  std::string Name, Desc;
  std::int32_t Quality{};
  std::int32_t Grade{};
  std::int32_t Job{};
  std::int32_t Force{};
  std::int32_t IsMaterial{};
  std::int32_t Level{};
  std::string SmallIcon, Icon;
  std::string Model, BattleModel;
  std::string ShowVoice, DeadVoice;
  std::int32_t AtkType{};
  std::int32_t Soldiers{};
  std::int32_t Sex{};
  std::string AtkAction;
  std::string PutInDes, PutInVoice, SkillVoice, KillDes, KillVoice;
  double FromJob0Counter{}, ToJob0Counter{}, ToJob1Counter{}, ToJob2Counter{}, ToJob3Counter{};
  double AtkGrow{}, DefGrow{}, InteGrow{};
  std::int32_t ArmyGrow{};
  std::int32_t NormalAttack{}, Skill{}, PassiveSkill1{}, PassiveSkill2{};
  std::int32_t IntensifyMax{};
  std::string TrainOrder, WarriorPosition1, WarriorPosition2, WarriorProperty, WarriorSpecialProperty;
  std::string RecommendCollocation, CollocationTips;
  std::int32_t GoodsType{}, GoodsType2{};
  std::int32_t SellPrice{};
  std::int32_t MinTradePrice{};
  std::int32_t PriceAdvance0{}, PriceAdvance1{}, PriceAdvance2{}, PriceAdvance3{}, PriceAdvance4{}, PriceAdvance5{},
      PriceAdvance6{};
};

struct WarriorAttributes {
  double Atk{}, Def{}, Inte{}, Break{};
  std::int32_t Army{};
};

// A level of generals with a certain number of stars.
struct ConfigWarriorExp {
  std::int32_t Id{};
  std::int32_t Star{}, Level{};
  std::int32_t EatExp{};
  std::int32_t TotalExp{};
};

// The price of giving experience to a general by using up others.
struct ConfigWarriorLvupCost {
  std::int32_t Id{};
  std::string Cost;
};

// A general who can't fight, and is used up to give another general experience.
struct ConfigMaterialExp {
  std::int32_t Id{};
  std::string exp;
};

// The price of a further star for a general.
struct ConfigWarriorStarCost {
  std::int32_t Id{};
  std::int32_t Cost{};
  std::int32_t MaterialStar{}, MaterialNum{};
  std::int32_t levelLimit{};
};

// An attribute of generals that players can increase with pills.
struct ConfigWarriorStrengthen {
  std::int32_t Id{};
  std::int32_t Limit{};
};

// An enhancement of generals. There are six classes with ten enhancements each.
struct ConfigWarriorIntensify {
  std::int32_t Id{}, NextId{};
  std::int32_t ClassNum{};
  std::string ClassName, ClassIcon;
  std::int32_t StarNum{}, StarMax{};
  std::int32_t LevelLimit{};
  std::string ItemCost;
  double Atk{}, Def{}, Inte{};
  std::int32_t Army{};
};

// A bond between generals. If a player owns all of them, each of them gets the bonus.
struct ConfigWarriorCollect {
  std::int32_t Id{};
  std::int32_t Quality{};
  std::string CollectName1;
  std::string CollectData;
};

// A purchase that increases the maximum number of generals.
struct ConfigWarriorBag {
  std::int32_t id{}, NextId{};
  std::int32_t SugarCost{};
  std::int32_t WarriorBag{};
};

// A talent, which a general can get by advancing.
struct ConfigAdvanceTalent {
  std::int32_t Id{};
  std::string Name, Des, Icon;
  std::int32_t Level{};
};

// The basic attributes of a general.
struct ConfigWarriorStar {
  std::int32_t Id{};
  std::string Name;
  std::int32_t StarLv{}, StarLvMax{};
  double Atk1{}, Atk2{}, Atk3{}, Atk4{}, Atk5{}, Atk6{};
  double Def1{}, Def2{}, Def3{}, Def4{}, Def5{}, Def6{};
  double Inte1{}, Inte2{}, Inte3{}, Inte4{}, Inte5{}, Inte6{};
  double Break1{}, Break2{}, Break3{}, Break4{}, Break5{}, Break6{};
  std::int32_t Army1{}, Army2{}, Army3{}, Army4{}, Army5{}, Army6{};

  WarriorAttributes at(int stars) const;  // all attributes are 0 if `stars` isn't between 1 and 6
};

// The advancements of a general: what they cost and what they give.
struct ConfigWarriorAdvance {
  std::int32_t Id{};
  std::string Name;
  std::int32_t AdvanceLv{}, AdvanceLvMax{};
  std::string Talent;
  std::int32_t GoldCost1{}, GoldCost2{}, GoldCost3{}, GoldCost4{}, GoldCost5{}, GoldCost6{};
  std::int32_t WarriorCost1{}, WarriorCost2{}, WarriorCost3{}, WarriorCost4{}, WarriorCost5{}, WarriorCost6{};
  std::int32_t SkillMx0{}, SkillMx1{}, SkillMx2{}, SkillMx3{}, SkillMx4{}, SkillMx5{}, SkillMx6{};
  double Atk0{}, Atk1{}, Atk2{}, Atk3{}, Atk4{}, Atk5{}, Atk6{};
  double Def0{}, Def1{}, Def2{}, Def3{}, Def4{}, Def5{}, Def6{};
  double Inte0{}, Inte1{}, Inte2{}, Inte3{}, Inte4{}, Inte5{}, Inte6{};
  double Break0{}, Break1{}, Break2{}, Break3{}, Break4{}, Break5{}, Break6{};
  std::int32_t Army0{}, Army1{}, Army2{}, Army3{}, Army4{}, Army5{}, Army6{};

  WarriorAttributes at(int advances) const;  // all attributes are 0 if `advances` isn't between 0 and 6
  int skillLevels(int advances) const;       // maximum level of the general's skills; 0 if `advances` isn't between 0 and 6
  bool canAdvance(int advances) const { return advances < AdvanceLvMax; }
  struct Cost {
    std::int32_t silver = 0, generals = 0;
  };
  Cost costAfter(int advances) const;  // cost of the next advancement level
};

// Awakening of a general. It improves his attack, defence and strategy in six steps each.
struct ConfigWarriorWake {
  std::int32_t Id{};
  std::string AtkDesc, DefDesc, InteDesc;
  std::string AtkName1, AtkName2, AtkName3, AtkName4, AtkName5, AtkName6;
  std::string DefName1, DefName2, DefName3, DefName4, DefName5, DefName6;
  std::string InteName1, InteName2, InteName3, InteName4, InteName5, InteName6;
  std::string AtkIcon1, AtkIcon2, AtkIcon3, AtkIcon4, AtkIcon5, AtkIcon6;
  std::string DefIcon1, DefIcon2, DefIcon3, DefIcon4, DefIcon5, DefIcon6;
  std::string InteIcon1, InteIcon2, InteIcon3, InteIcon4, InteIcon5, InteIcon6;
  std::string AtkCost1, AtkCost2, AtkCost3, AtkCost4, AtkCost5, AtkCost6;
  std::string DefCost1, DefCost2, DefCost3, DefCost4, DefCost5, DefCost6;
  std::string InteCost1, InteCost2, InteCost3, InteCost4, InteCost5, InteCost6;
  double AtkGrow0{}, AtkGrow1{}, AtkGrow2{}, AtkGrow3{}, AtkGrow4{}, AtkGrow5{}, AtkGrow6{};
  double DefGrow0{}, DefGrow1{}, DefGrow2{}, DefGrow3{}, DefGrow4{}, DefGrow5{}, DefGrow6{};
  double InteGrow0{}, InteGrow1{}, InteGrow2{}, InteGrow3{}, InteGrow4{}, InteGrow5{}, InteGrow6{};
  std::int32_t Army0{}, Army1{}, Army2{}, Army3{}, Army4{}, Army5{}, Army6{};
};

// --- functions that select columns by number
inline WarriorAttributes ConfigWarriorStar::at(int stars) const {
  switch (stars) {
    case 1: return {Atk1, Def1, Inte1, Break1, Army1};
    case 2: return {Atk2, Def2, Inte2, Break2, Army2};
    case 3: return {Atk3, Def3, Inte3, Break3, Army3};
    case 4: return {Atk4, Def4, Inte4, Break4, Army4};
    case 5: return {Atk5, Def5, Inte5, Break5, Army5};
    case 6: return {Atk6, Def6, Inte6, Break6, Army6};
    default: return {};
  }
}

inline WarriorAttributes ConfigWarriorAdvance::at(int advances) const {
  switch (advances) {
    case 0: return {Atk0, Def0, Inte0, Break0, Army0};
    case 1: return {Atk1, Def1, Inte1, Break1, Army1};
    case 2: return {Atk2, Def2, Inte2, Break2, Army2};
    case 3: return {Atk3, Def3, Inte3, Break3, Army3};
    case 4: return {Atk4, Def4, Inte4, Break4, Army4};
    case 5: return {Atk5, Def5, Inte5, Break5, Army5};
    case 6: return {Atk6, Def6, Inte6, Break6, Army6};
    default: return {};
  }
}

inline int ConfigWarriorAdvance::skillLevels(int advances) const {
  const std::int32_t levels[]{SkillMx0, SkillMx1, SkillMx2, SkillMx3, SkillMx4, SkillMx5, SkillMx6};
  return advances >= 0 && advances <= 6 ? levels[advances] : 0;
}

inline ConfigWarriorAdvance::Cost ConfigWarriorAdvance::costAfter(int advances) const {
  const Cost costs[]{{GoldCost1, WarriorCost1}, {GoldCost2, WarriorCost2}, {GoldCost3, WarriorCost3},
                     {GoldCost4, WarriorCost4}, {GoldCost5, WarriorCost5}, {GoldCost6, WarriorCost6}};
  return advances >= 0 && advances < 6 ? costs[advances] : Cost{};
}

namespace ConfigUtil {

inline constinit const DataConfigDictionary<ConfigWarrior> mConfigWarriorData;
inline constinit const DataConfigDictionary<ConfigWarriorExp> mConfigWarriorExpData;
inline constinit const DataConfigDictionary<ConfigWarriorLvupCost> mConfigWarriorLvupCostData;
inline constinit const DataConfigDictionary<ConfigMaterialExp> mConfigMaterialExpData;
inline constinit const DataConfigDictionary<ConfigWarriorStarCost> mConfigWarriorStarCostData;
inline constinit const DataConfigDictionary<ConfigWarriorStrengthen> mConfigWarriorStrengthenData;
inline constinit const DataConfigDictionary<ConfigWarriorIntensify> mConfigWarriorIntensifyData;
inline constinit const DataConfigDictionary<ConfigWarriorCollect> mConfigWarriorCollectData;
inline constinit const DataConfigDictionary<ConfigWarriorBag> mConfigWarriorBagData;
inline constinit const DataConfigDictionary<ConfigAdvanceTalent> mConfigAdvanceTalentData;
inline constinit const DataConfigDictionary<ConfigWarriorStar> mConfigWarriorStarData;
inline constinit const DataConfigDictionary<ConfigWarriorAdvance> mConfigWarriorAdvanceData;
inline constinit const DataConfigDictionary<ConfigWarriorWake> mConfigWarriorWakeData;

}  // namespace ConfigUtil
