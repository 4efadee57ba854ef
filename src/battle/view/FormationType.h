#pragma once
// Arms, which are kinds of soldiers such as infantry and archers, and their assets.
#include <string>

#include "battle/control/battle_types.h"

enum class FormationType { None, BuBing, DunBing, QiangBing, QiBing, GongBing, TouShiChe, MoJinXiaoWei, GongChengChe };

struct Arm {
  const char* name;   // part of the names of its action scripts
  const char* model;  // model of its soldiers, without the side's "_b" or "_r"
  const char* sound;  // sound of an attack, without its number; "" for none
};
const Arm& armOf(FormationType type);
std::string soldierModel(FormationType type, Battle::BattleCamp camp);  // "" for an arm without soldiers
