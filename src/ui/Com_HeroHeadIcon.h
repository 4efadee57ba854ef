#pragma once
// A general's small portrait.
#include "layouts/Com_HeroHeadIcon.h"
#include "ui/PointerCallback.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/warrior_looks.h"

class Com_HeroHeadIcon : public layout::Com_HeroHeadIcon<> {
public:
  // `openState`: if the player can't choose the general now, shows the reason, such as too few soldiers, and ignores taps.
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, bool openState, bool OpenClick, PointerCallback callBack = {});
  void SetHeroHeadIcon(std::int32_t configId, std::int32_t lv);  // shows the general with this ConfigWarrior::Id; ignores taps

  void showStars(const CLS_WarriorInfo& general) { stars_.showForGeneral(general.ConfigId, general.Satr); }  // below the name
  void SetIconState(WarriorState warState) { stateMarks_.show(warState); }
  void ShowBoundImage(bool isTrue) { Img_Bound.setActive(isTrue); }
  // `clickEnt` runs at each press and each release.
  void SetClickEntr(PointerCallback clickEnt) { ClickEnt = std::move(clickEnt); }
  // True while the player presses the portrait. Works only after a call of SetClickEntr().
  bool GetClickDowan() const { return bClickDowan; }
  void SetChildrenGray(bool gray);
  void ScaleChange(float ratioS) { Tran_ItemParent->setScale(glm::vec3(ratioS)); }

private:
  StarRow stars_{this, "Tran_ItemParent/Tran_StarsPar"};
  WarriorStateMarks stateMarks_{Img_Icon, Img_StateBg, Txt_State, Img_circle};
  WarriorState WarState = WarriorState::Normal;
  bool bClickDowan = false;
  PointerAction mClickHeroItemEvent;
  PointerCallback ClickEnt;

  void OnLoadedUIObj() override;
  bool show(std::int32_t configId, std::int32_t level, const std::string& name, std::int32_t advance);
  void press(const ui::PointerEvent& event, bool down);
};
