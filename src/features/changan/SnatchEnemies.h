#pragma once
// Horizontal list of enemy generals.
#include "layouts/SnatchEnemies.h"
#include "ui/ScrollList.h"

struct ConfigStage;

struct StageEnemy {
  std::string monster;  // id in ConfigMonster
  int position = 0;     // 1 to 6: in the front row; from 7 on: reserves, who can join the battle later
};
std::vector<StageEnemy> enemiesOfStage(const ConfigStage* stage);

class SolEliminatebanditsWarriorParent : public UIBase {
public:
  void SetData(const std::string& configmonsterId);

private:
  Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Icon"};
  Text Txt_Lv{this, "Txt_Lv"}, Txt_Name{this, "Txt_Name"};
};

class SnatchEnemies : public layout::SnatchEnemies<> {
public:
  void show(const std::vector<StageEnemy>& enemies);

private:
  RowTemplate<SolEliminatebanditsWarriorParent> Sol_Enemy{this, "Sol_EliminatebanditsWarriorParent"};
  ScrollList<SolEliminatebanditsWarriorParent> list_{
      *this, Tran_List, Sol_Enemy, {.scrolltype = Com_ScrollComponent::ScrollType::horizontal}};
};
