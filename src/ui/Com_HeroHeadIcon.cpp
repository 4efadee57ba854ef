/*
 * Draws a small portrait from a general's record or from a config id, with the private show()
 * doing the part common to both. The record version then adds state, bound mark and army marks.
 * Input takes two paths: a tap reaches the SetHeroHeadIcon() callback only while WarState is
 * Normal, whereas press() reports each press and release to the SetClickEntr() callback in any
 * state.
 */
#include "ui/Com_HeroHeadIcon.h"

#include "data/arms.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/EventTriggerListener.h"
#include "ui/item_looks.h"

void Com_HeroHeadIcon::OnLoadedUIObj() {
  setOnClick(
      [this](const ui::PointerEvent& event) {
        if (WarState == WarriorState::Normal) mClickHeroItemEvent(event, node());
      },
      Img_Icon);
  auto& listener = EventTriggerListener::Get(Img_Icon.node());
  listener.down.add(scope(), [this](const auto& event) { press(event, true); });
  listener.up.add(scope(), [this](const auto& event) { press(event, false); });
}

void Com_HeroHeadIcon::press(const ui::PointerEvent& event, bool down) {
  // Runs a copy, so the callback may itself call SetClickEntr() without destroying the function
  // that is running. Without a callback, bClickDowan isn't updated either.
  const auto pressed = ClickEnt;
  if (!pressed) return;
  // Set before the call, so that the callback can read GetClickDowan().
  bClickDowan = down;
  pressed(event, node());
}

void Com_HeroHeadIcon::SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, bool openState, bool OpenClick,
                                       PointerCallback callBack) {
  mClickHeroItemEvent = std::move(callBack);
  Img_Icon->setHit(OpenClick);
  // An unknown ConfigId hides the whole portrait.
  if (!show(wariorData.ConfigId, wariorData.Level, wariorData.MarkName, wariorData.AdvanceLv)) return node().setActive(false);
  WarState = openState ? stateInRoster(wariorData) : WarriorState::Normal;
  // SetIconState() only draws the marks; the tap handler reads WarState, so both must get the same
  // value.
  SetIconState(WarState);
  ShowBoundImage(wariorData.Binding);
  WarriorHelper::DoCheckInArmy(wariorData, Img_InArmy, Img_InDefend, openState);
}

void Com_HeroHeadIcon::SetHeroHeadIcon(std::int32_t configId, std::int32_t lv) {
  Img_Icon->setHit(false);
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  // The row is needed here for its name, before show() looks it up again.
  if (!row || !show(configId, lv, row->Name, 0)) return;
  SetIconState(WarriorState::Normal);
}

bool Com_HeroHeadIcon::show(std::int32_t configId, std::int32_t level, const std::string& name, std::int32_t advance) {
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  if (!row) return false;
  auto& sprites = MainManager::LoadSprite();
  sprites.setImageSprite(*Img_Icon, row->SmallIcon, true);
  Img_Frame.show(UIDataManager::mItemQuality(row->Quality), true);
  Img_Profes.show(soldierArm(row->Job).icon);
  Txt_Lv.show(level);
  Txt_Name.say(name);
  Txt_EvolveLv.show("+" + std::to_string(advance));
  // Level 3 shows "+3"; level 0 hides the badge.
  Tran_EvolveLvBg.setActive(advance != 0);
  Tran_ChooseFrame.setActive(false);
  return true;
}

void Com_HeroHeadIcon::SetChildrenGray(bool gray) {
  for (const auto* image : {&Img_Frame, &Img_Icon, &Img_Profes, &Img_StateBg, &Img_circle}) ChangeSpriteToGray(**image, gray);
}
