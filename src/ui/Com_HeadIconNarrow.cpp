/*
 * Draws a small portrait from a general's record, from a config row, or from the player's own data
 * if the record's id is 0. Both SetHeroHeadIcon() overloads set up taps with takeTaps() and the
 * state with SetIconState(), then let show() draw frame, picture, name and level. The state also
 * controls input: the tap handler runs the callback only while WarState is Normal.
 */
#include "ui/Com_HeadIconNarrow.h"

#include "app/combat_property.h"
#include "data/LanguageManager.h"
#include "data/lord.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "resources/LoadSpriteManager.h"
#include "stores/StartWarData.h"
#include "ui/item_looks.h"

namespace {

// The result depends on which list of generals is in use. With a maximum of 500 troops and
// CurrentHp 400, HireWar gives ForcesInsufficient and RecruitSystem gives Normal; at 500 of 500
// they give Normal and ForcesMax. In StartWarSystem a failed condition outranks missing troops.
WarriorState stateOf(const CLS_WarriorInfo& warrior) {
  using enum WarriorState;
  const float troops = Util::GetCombatProperty(int(EPassiveType::兵力), warrior.CombatProperty);
  const auto ready = troops > float(warrior.CurrentHp) ? ForcesInsufficient : Normal;
  switch (UIDataManager::CurrentWarrioDataSyste) {
    case WarriorPackType::StartWarSystem: return StartWarData::Instance().JudgeCurItemCondConf(warrior) ? ready : CondNo;
    case WarriorPackType::HireWar: return ready;
    case WarriorPackType::RecruitSystem: return troops == float(warrior.CurrentHp) ? ForcesMax : Normal;
    default: return Normal;
  }
}

}  // namespace

void Com_HeadIconNarrow::OnLoadedUIObj() {
  setOnClick(
      [this](const ui::PointerEvent& event) {
        if (WarState == WarriorState::Normal) mClickHeroItemEvent(event, node());
      },
      Img_Icon);
}

void Com_HeadIconNarrow::SetHeroHeadIcon(const CLS_WarriorInfo& wariorData, bool openState, bool OpenClick,
                                         PointerCallback callBack, int index, bool openBg) {
  mWariorData = wariorData;
  bPlayer = wariorData.Id == 0;
  takeTaps(OpenClick, std::move(callBack), index);
  // The player's name and level are shown even if the caller leaves `openBg` false.
  Tran_bg.setActive(openBg || bPlayer);
  // The player's own record describes no general, so it skips the troop check and stays tappable
  // as Normal.
  SetIconState(openState && !bPlayer ? stateOf(wariorData) : WarriorState::Normal);
  if (bPlayer) return SetCurrentPlayerItem();
  // An unknown ConfigId skips the drawing, so the portrait keeps its previous picture and texts.
  if (const auto* row = ConfigUtil::mConfigWarriorData[wariorData.ConfigId])
    show(UIDataManager::mWarriorQuality(row->Quality), row->SmallIcon, wariorData.MarkName, wariorData.Level);
}

// A config row is no record of an owned general, so mWariorData stays as it was, and the state is
// Normal without a check.
void Com_HeadIconNarrow::SetHeroHeadIcon(const ConfigWarrior& wariorData, bool OpenClick, PointerCallback callBack, int index,
                                         bool openBg) {
  bPlayer = false;
  takeTaps(OpenClick, std::move(callBack), index);
  Tran_bg.setActive(openBg);
  SetIconState(WarriorState::Normal);
  show(UIDataManager::mWarriorQuality(wariorData.Quality), wariorData.SmallIcon, LanguageManager::GetTextByKey(wariorData.Name),
       wariorData.Level);
}

void Com_HeadIconNarrow::SetCurrentPlayerItem() {
  show("ui_gg_itemkuang7", lord().HeadIndex == 0 ? "head_lord_male" : "head_lord_female", lord().Name, lord().Level);
}

void Com_HeadIconNarrow::takeTaps(bool OpenClick, PointerCallback callBack, int index) {
  mClickHeroItemEvent = std::move(callBack);
  Img_Icon->setHit(OpenClick);
  if (index != -1) mWarriorIndex = index;
}

void Com_HeadIconNarrow::show(std::string_view frame, std::string_view icon, const std::string& name, std::int32_t level) {
  Img_Frame.show(frame, true);
  MainManager::LoadSprite().setImageSprite(*Img_Icon, icon, true);
  Txt_name.show(name);
  Txt_level.say("Head_level", level);
}

void Com_HeadIconNarrow::SetIconState(WarriorState warState) {
  using enum WarriorState;
  // Stored for the tap handler as well as drawn, so a call from outside also turns taps on or off.
  WarState = warState;
  Img_stackmask.setActive(warState != Normal);
  Img_full.setActive(warState == ForcesMax);
  const char* why = warState == ForcesInsufficient ? "LangIns20190522_001"
                    : warState == ForcesMax        ? "LangIns20190522_002"
                    : warState == CondNo           ? "LangIns20190522_003"
                                                   : "";
  Txt_state.say(why);
}
