/*
 * Draws a large portrait of a general or a monster. Each public variant finds the config row and
 * calls the private show(), which draws the basics and clears level, stars and marks from an
 * earlier use. Only after that may a variant add its own extras, since show() would wipe out
 * whatever was set before it. The variant with Marks builds on the plain one, or hands a monster
 * over to SetMonsterHeadIcon().
 */
#include "ui/Com_HeroHeadIconBig.h"

#include "data/LanguageManager.h"
#include "data/WarriorHelper.h"
#include "data/arms.h"
#include "data/tables/battles.h"
#include "data/tables/warriors.h"
#include "resources/LoadSpriteManager.h"
#include "ui/item_looks.h"

// `job` is a separate parameter because a monster brings its own, which can differ from the one in
// the general's row.
void Com_HeroHeadIconBig::show(const ConfigWarrior& row, std::int32_t job, std::string name, PointerCallback callBack) {
  auto& sprites = MainManager::LoadSprite();
  Img_Frame.show(UIDataManager::mItemQuality(row.Quality), true);
  sprites.setImageSprite(*Img_Icon, row.SmallIcon, true);
  Img_Profes.show(soldierArm(job).icon);
  Txt_Name.show(std::move(name));
  if (callBack)  // otherwise, a tap would only play the button sound
    setOnClick(
        [this](const ui::PointerEvent& event) {
          if (WarState == WarriorState::Normal) ClickHeroItemEvent(event, node());
        },
        node());
  // Must come after the check of `callBack`, because the move takes its content away. The handler
  // reads the member at the time of the tap, so it finds the new callback.
  ClickHeroItemEvent = std::move(callBack);
  WarState = WarriorState::Normal;
  stateMarks_.show(WarState);
  for (const Image* mark : {&Img_Lock, &Img_Bound, &Img_InArmy, &Img_InDefend, &Img_Fight, &Img_Redhot}) mark->setActive(false);
  ChangeSpriteToGray(*Img_Frame, false);
  Tran_LvBg.setActive(false);
  SetChooseFrame(false);
  stars_.show(0);
}

void Com_HeroHeadIconBig::showLevel(std::int32_t level) {
  Tran_LvBg.setActive(true);
  Txt_Lv.show(level);
}

void Com_HeroHeadIconBig::SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack) {
  const auto* row = ConfigUtil::mConfigWarriorData[wariorData.ConfigId];
  if (!row) return;
  show(*row, row->Job, WarriorHelper::nameOf(wariorData), std::move(callBack));
  Img_Bound.setActive(wariorData.Binding);
}

void Com_HeroHeadIconBig::SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, PointerCallback callBack, Marks marks) {
  constexpr int monster = -1;
  if (wariorData.Id == monster) return SetMonsterHeadIcon(wariorData.ConfigId);
  SetHeroHeadIcon(wariorData, std::move(callBack));
  showLevel(wariorData.Level);
  showStars(wariorData);
  // The assignment inside the call keeps the drawn state and the one that blocks taps equal.
  if (marks.openState) stateMarks_.show(WarState = stateInRoster(wariorData));
  WarriorHelper::DoCheckInArmy(wariorData, Img_InArmy, Img_InDefend, marks.openState);
  Img_Lock.setActive(wariorData.Lock);
  ShowRedHot(marks.isNew && wariorData.NewMark);
  Img_Fight.setActive(marks.taken);
  if (marks.taken) ChangeSpriteToGray(*Img_Icon, true);
}

void Com_HeroHeadIconBig::SetHeroHeadIcon(std::int32_t configId, PointerCallback callBack, bool have) {
  const auto* row = ConfigUtil::mConfigWarriorData[configId];
  if (!row) return;
  show(*row, row->Job, LanguageManager::GetTextByKey(row->Name), std::move(callBack));
  // Sets both images in either case, so a portrait that was gray regains its colors when `have` is
  // true.
  for (const Image* image : {&Img_Frame, &Img_Icon}) ChangeSpriteToGray(**image, !have);
}

void Com_HeroHeadIconBig::SetMonsterHeadIcon(std::int32_t configId) {
  const auto* monster = ConfigUtil::mConfigMonsterData[configId];
  // Takes two steps: the monster's row names a general, whose row supplies picture, name and
  // quality. If either is missing, the portrait stays unchanged.
  const auto* row = monster ? ConfigUtil::mConfigWarriorData[monster->Warriorid] : nullptr;
  if (!row) return;
  // The empty callback also replaces one left from a general shown here before, so a tap on the
  // monster doesn't run it.
  show(*row, monster->Job, LanguageManager::GetTextByKey(row->Name), {});
  showLevel(monster->Level);
}
