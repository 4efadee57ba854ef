#pragma once
// The small portrait of a general. With state marks on, it shows why the open roster can't take him, and takes no taps then.
#include "layouts/Com_HeroHeadIcon.h"
#include "ui/PointerCallback.h"
#include "ui/warrior_looks.h"

class Com_HeroHeadIcon : public layout::Com_HeroHeadIcon<> {
public:
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, bool openState, bool OpenClick, PointerCallback callBack = {});
  void SetHeroHeadIcon(std::int32_t configId, std::int32_t lv);  // from the design data: no marks, no taps

  void SetIconState(WarriorState warState) { stateMarks_.show(warState); }
  void ShowBoundImage(bool isTrue) { Img_Bound.setActive(isTrue); }
  void SetClickEntr(PointerCallback clickEnt) { ClickEnt = std::move(clickEnt); }  // for press and release
  bool GetClickDowan() const { return bClickDowan; }                               // whether it is pressed
  void SetChildrenGray(bool gray);
  void ScaleChange(float ratioS) { Tran_ItemParent->setScale(glm::vec3(ratioS)); }

private:
  WarriorStateMarks stateMarks_{Img_Icon, Img_StateBg, Txt_State, Img_circle};
  WarriorState WarState = WarriorState::Normal;
  bool bClickDowan = false;
  PointerAction mClickHeroItemEvent;
  PointerCallback ClickEnt;

  void OnLoadedUIObj() override;
  bool show(std::int32_t configId, std::int32_t level, const std::string& name, std::int32_t advance);
  void press(const ui::PointerEvent& event, bool down);
};
