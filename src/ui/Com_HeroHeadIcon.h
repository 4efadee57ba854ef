#pragma once
// The small portrait of a general. With state marks on, it shows why the open roster can't take him, and takes no taps then.
#include "ui/PointerCallback.h"
#include "ui/UIBase.h"
#include "ui/warrior_looks.h"

class Com_HeroHeadIcon : public UIBase {
public:
  void SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, bool openState, bool OpenClick, PointerCallback callBack = {});
  void SetHeroHeadIcon(std::int32_t configId, std::int32_t lv);  // from the design data: no marks, no taps

  void SetIconState(WarriorState warState) { stateMarks_.show(warState); }
  void ShowBoundImage(bool isTrue) { Img_Bound.setActive(isTrue); }
  void SetClickEntr(PointerCallback clickEnt) { ClickEnt = std::move(clickEnt); }  // for press and release
  bool GetClickDowan() const { return bClickDowan; }                               // whether it is pressed
  void SetChildrenGray(bool gray);
  void ScaleChange(float ratioS) { Tran_ItemParent->setScale(glm::vec3(ratioS)); }

  Tran Tran_ItemParent{this, "Tran_ItemParent"};
  Image Img_Frame{this, "Tran_ItemParent/Img_Frame"};
  Image Img_Icon{this, "Tran_ItemParent/Img_Icon"};
  Text Txt_Lv{this, "Tran_ItemParent/LvBg/Txt_Lv"};
  Tran Tran_EvolveLvBg{this, "Tran_ItemParent/Tran_EvolveLvBg"};
  Text Txt_EvolveLv{this, "Tran_ItemParent/Tran_EvolveLvBg/Txt_EvolveLv"};
  Text Txt_Name{this, "Tran_ItemParent/Txt_Name"};
  Image Img_Profes{this, "Tran_ItemParent/Image/Img_Profes"};
  Image Img_StateBg{this, "Tran_ItemParent/Img_StateBg"};
  Text Txt_State{this, "Tran_ItemParent/Txt_State"};
  Image Img_circle{this, "Tran_ItemParent/Img_circle"};
  Tran Tran_ChooseFrame{this, "Tran_ItemParent/Tran_ChooseFrame"};
  Image Img_Bound{this, "Tran_ItemParent/Img_Bound"};
  Image Img_InArmy{this, "Tran_ItemParent/Img_InArmy"};
  Image Img_InDefend{this, "Tran_ItemParent/Img_InDefend"};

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
