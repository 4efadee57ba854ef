#pragma once
// The arms that figures belong to.
#include <string>

#include "battle/control/battle_types.h"

enum class FormationType { None, BuBing, DunBing, QiangBing, QiBing, GongBing, TouShiChe, MoJinXiaoWei, GongChengChe };

struct Arm {
  const char* name;   // in the names of its action scripts
  const char* model;  // of its soldiers, without the side's "_b" or "_r"
  const char* sound;  // of their blows, without its number; "" for none
};
const Arm& armOf(FormationType type);
std::string soldierModel(FormationType type, Battle::BattleCamp camp);  // "" for an arm without soldiers
