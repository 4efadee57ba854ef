#pragma once
// Card of a general on the field. A tap on the portrait uses the general's skill if his anger is full.
#include <cstdint>

#include "ui/UIBase.h"

struct GroupInfo;

class SolWarriorItemRight : public UIBase {
public:
  void RefreshData(GroupInfo& info);
  void SetDeadEffect(bool show);
  void RunSkill();  // plays the visual effect for the use of a skill

  std::int64_t mWarriorId = 0;

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_WarriorBg_Right{this, "Img_WarriorBg_Right"}, Img_WarriorHead_Right{this, "Img_WarriorHead_Right"};
  Text Txt_WarriorName{this, "Image/Txt_WarriorName"};
  Tran Img_PlayerCD_Right{this, "Img_PlayerCD_Right"};
  Image Img_hp_Right{this, "Image/Img_hp_Right"}, Img_mp_Right{this, "Image (1)/Img_mp_Right"};
  Tran Tran_die{this, "Tran_die"};
  Tran Tran_eff_ui_nuqi_bf{this, "Tran_eff_ui_nuqi_bf"};

  GroupInfo* mCurWarrior = nullptr;  // owned by the battle's BattleArmyData
  Ref<Node> angerEfeob;              // visual effect that is shown while the general's anger is full

  void FightingWarriorClick() const;
  void OnCheck_AngerSkill();
};
