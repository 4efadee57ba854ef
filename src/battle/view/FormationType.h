#pragma once
// Troop types, such as infantry and archers, and their assets.
#include <string>

#include "battle/control/battle_types.h"

enum class FormationType { None, BuBing, DunBing, QiangBing, QiBing, GongBing, TouShiChe, MoJinXiaoWei, GongChengChe };

struct TroopAssets {
  const char* name;   // used in the names of the action scripts
  const char* model;  // model of the soldiers, without the suffix "_b" or "_r" for their side
  const char* sound;  // key of the attack sounds, without the number at the end; "": no sound
};
const TroopAssets& assetsOf(FormationType type);
std::string soldierModel(FormationType type, Battle::BattleCamp camp);  // "" if there is no model
