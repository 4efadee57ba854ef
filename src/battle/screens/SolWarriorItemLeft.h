#pragma once
// Card of a reserve. Once the reserve is ready, a tap on the card selects it, and a tap on the field places it there.
#include "ui/UIBase.h"

struct GroupInfo;

class SolWarriorItemLeft : public UIBase {
public:
  void SetBeginTime(int index);  // sets the waiting time, which is longer for each further reserve
  void RefreshData(GroupInfo& info);
  void SetSelect(bool select);

  Image Img_WarriorHead_left{this, "Img_WarriorHead_left"};
  GroupInfo* mCurInfo = nullptr;  // belongs to the battle, which exists longer than this screen
  bool mCanFight = false;

protected:
  void onUpdate() override;

private:
  Image Img_WarriorBg_left{this, "Img_WarriorBg_left"};
  Image Img_PlayerCD_left{this, "Img_PlayerCD_left"};
  Tran Tran_name{this, "Tran_name"};
  Text Txt_name{this, "Tran_name/Image/Txt_name"};
  Image Img_fill_left{this, "Img_fill_left"};  // shown when the reserve is ready
  Tran Tran_select{this, "Tran_select"};
  Text Txt_state{this, "Tran_select/Image/Txt_state"};

  float mBeginTime = 0;
  bool mSelect = false;

  void SetSkill_Progress(float ready);
};
