/*
 * Declares a view with two equal sides, the old and the new state of one general, which
 * SetSuccessData() fills before it makes the view visible.
 */
#pragma once
// Shows a general before and after an advancement or an enhancement. A tap closes the view.
#include "features/generals/SolGiftIcon.h"
#include "layouts/Com_CultivationResult.h"
#include "protocol/core/WarriorRecords.h"
#include "ui/SolTrivaldWarriorStars.h"

// The order counts: SetSuccessData() uses the value as an index into its titles and sounds, so 进阶
// must stay 0 and 强化 1.
enum class SuccessType { 进阶, 强化 };

class Com_CultivationResult : public layout::Com_CultivationResult<> {
public:
  void SetSuccessData(SuccessType type, const CLS_WarriorInfo& before, const CLS_WarriorInfo& after);

private:
  struct Side : UIBase {
    void show(SuccessType type, const CLS_WarriorInfo& general, bool grown);

    Image Img_Frame{this, "Img_Frame"}, Img_Icon{this, "Img_Frame/Img_Icon"};
    Text Txt_Name{this, "Txt_Name"}, Txt_Segment{this, "Txt_Segment"};
    StarRow stars{this, "Tran_Star"};
  };
  Widget<Side> before_{this, "Tran_Before"}, after_{this, "Tran_After"};

  void OnLoadedUIObj() override;
  void showTalents(const CLS_WarriorInfo& general);
};
