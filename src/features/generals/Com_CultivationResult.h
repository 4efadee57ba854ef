#pragma once
// What an advance, another star or a step of enhancement has made of a general. A tap closes it.
#include "features/generals/SolCompare.h"
#include "features/generals/SolGiftIcon.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"

enum class SuccessType { 进阶, 升星, 强化 };

class Com_CultivationResult : public UIBase {
public:
  void SetSuccessData(SuccessType type, const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);

private:
  struct Side {
    Side(UIBase* owner, const std::string& group)
        : frame(owner, group + "/Img_Frame"),
          icon(owner, group + "/Img_Frame/Img_Icon"),
          name(owner, group + "/Txt_Name"),
          segment(owner, group + "/Txt_Segment"),
          star(owner, group + "/Tran_Star/Sol_star") {}
    Image frame, icon;
    Text name, segment;
    RowTemplate<SolTrivaldWarriorStars> star;
    Rows<SolTrivaldWarriorStars> stars{star};
  };
  Image Img_Shade{this, "Img_Shade"};
  Text Txt_Title{this, "Txt_Title"};
  Side before_{this, "Tran_Before"}, after_{this, "Tran_After"};
  RowTemplate<SolCompare> Sol_Compare{this, "Tran_Values/Sol_Compare"};
  Rows<SolCompare> values_{Sol_Compare};
  Tran Tran_UnlockGift{this, "Tran_UnlockGift"}, Tran_NextGift{this, "Tran_NextGift"};
  Control<SolGiftIcon> unlocked{this, "Tran_UnlockGift/Sol_GiftIcon"}, next{this, "Tran_NextGift/Sol_GiftIcon"};
  Text Txt_UnlockName{this, "Tran_UnlockGift/Txt_GiftName"}, Txt_NextName{this, "Tran_NextGift/Txt_GiftName"};

  void OnLoadedUIObj() override;
  static void show(Side& side, SuccessType type, const CLS_WarriorInfo& general);
  void showTalents(const CLS_WarriorInfo& general);
};
