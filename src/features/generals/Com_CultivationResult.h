#pragma once
// What an advance, another star or a step of enhancement has made of a general. A tap closes it.
#include "features/generals/SolGiftIcon.h"
#include "features/generals/StarRow.h"
#include "protocol/core/WarriorRecords.h"

enum class SuccessType { 进阶, 升星, 强化 };

class Com_CultivationResult : public UIBase {
public:
  void SetSuccessData(SuccessType type, const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);

private:
  struct Side : UIBase {
    void show(SuccessType type, const CLS_WarriorInfo& general, bool grown);

    Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Frame/Img_Icon"};
    Text Txt_Name{this, "Txt_Name"}, Txt_Segment{this, "Txt_Segment"};
    StarRow stars{this, "Tran_Star"};
  };
  Image Img_Shade{this, "Img_Shade"};
  Text Txt_Title{this, "Txt_Title"};
  Control<Side> before_{this, "Tran_Before"}, after_{this, "Tran_After"};
  Control<SolGiftIcon> Tran_UnlockGift{this, "Tran_Gifts/Tran_UnlockGift"};
  Tran Tran_NextGift{this, "Tran_Gifts/Tran_NextGift"};
  Control<SolGiftIcon> Tran_NextUnlockGift{this, "Tran_Gifts/Tran_NextGift/Tran_NextUnlockGift"};
  Text Txt_NextGiftUnlockLevelDes{this, "Tran_Gifts/Tran_NextGift/Txt_NextGiftUnlockLevelDes"};
  Text Txt_NextGiftName{this, "Tran_Gifts/Tran_NextGift/Txt_NextGiftName"};
  Text Txt_NextGiftDes{this, "Tran_Gifts/Tran_NextGift/Txt_NextGiftDes"};

  void OnLoadedUIObj() override;
  void showTalents(const CLS_WarriorInfo& general);
};
