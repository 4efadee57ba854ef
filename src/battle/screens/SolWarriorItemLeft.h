#pragma once
// Card of a reserve general, who can join the battle later. Once he is ready, a tap on the card selects him. A tap on the marked
// area of the field then places him there.
#include "ui/UIBase.h"

struct GroupInfo;

class SolWarriorItemLeft : public UIBase {
public:
  void SetBeginTime(int index);  // the higher `index`, the later this reserve general can join the battle
  void RefreshData(GroupInfo& info);
  void SetSelect(bool select);

  Image Img_WarriorHead_left{this, "Img_WarriorHead_left"};
  GroupInfo* mCurInfo = nullptr;  // owned by the battle's BattleArmyData
  bool mCanFight = false;

protected:
  void onUpdate() override;

private:
  Image Img_WarriorBg_left{this, "Img_WarriorBg_left"};
  Image Img_PlayerCD_left{this, "Img_PlayerCD_left"};
  Tran Tran_name{this, "Tran_name"};
  Text Txt_name{this, "Tran_name/Image/Txt_name"};
  Image Img_fill_left{this, "Img_fill_left"};  // shown while the general is ready and not selected
  Tran Tran_select{this, "Tran_select"};
  Text Txt_state{this, "Tran_select/Image/Txt_state"};

  float mBeginTime = 0;
  bool mSelect = false;

  void SetSkill_Progress(float ready);
};
