/*
 * Fills a tip with the icon, texts and buttons for one subject. Each public method looks up its
 * data and calls show() for the head and buttons, then fills the text blocks and ends with
 * settle(), which needs the final text to find the height. The buttons come from a set of flags:
 * each of three groups runs its single action directly or opens a menu of several. Both ways end
 * in OnClickBtn(), which calls the stored callback.
 */
#include "ui/Com_DecTip.h"

#include "app/CommonTool.h"
#include "app/Util.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/level_row.h"
#include "data/player_news.h"
#include "data/tables/buffs.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "engine/ui/stage.h"
#include "ui/TextColorManager.h"
#include "ui/equip_texts.h"

using LanguageManager::GetTextByKey;

namespace {

std::string levelText(std::int32_t level) { return std::to_string(level) + GetTextByKey("Warriorinfo_level"); }

struct Action {
  Com_DecTip::eButtonType flag;
  const char *control, *label;
  std::size_t group;  // 0: left button, 1: middle, 2: right
};
constexpr Action actions[]{
    // A button with several actions opens a menu, which lists the actions in this order.
    {Com_DecTip::Streng, "Btn_Streng", "LangWarrior_45", 0},
    {Com_DecTip::WashPractice, "Btn_WashPractice", "LangWarrior_wash", 0},
    {Com_DecTip::Decompose, "Btn_Decompose", "LangWarrior_44", 0},
    {Com_DecTip::Sell, "Btn_Sell", "LangWarrior_43", 0},
    {Com_DecTip::LevelUp, "Btn_LevelUp", "LangWarrior_33", 0},
    {Com_DecTip::TakeOff, "Btn_TakeOff", "LangWarrior_66", 1},
    {Com_DecTip::TakeOff_R, "Btn_TakeOff_Right", "LangWarrior_66", 2},
    {Com_DecTip::Equip, "Btn_equip", "LangWarrior_47", 2},
    {Com_DecTip::Replace, "Btn_Replace", "LangWarrior_47", 2},
};

// Returns the requested actions of one button in table order. For Sell | Decompose, group 0 gives
// Decompose, then Sell, and the other groups are empty.
std::vector<Action> actionsOf(int buttons, std::size_t group) {
  std::vector<Action> chosen;
  for (const auto& action : actions)
    if ((buttons & action.flag) && action.group == group) chosen.push_back(action);
  return chosen;
}

// Returns the id of the general who wears this piece of equipment; 0: nobody wears it; -1: the player doesn't own it.
std::int64_t wearerOf(const CLS_EquipInfo& piece) {
  for (const auto& general : UserDataManagerClient::GetWarriorData())
    for (const auto& [slot, worn] : general->DictEquiped)
      if (worn.Id == piece.Id) return general->Id;
  // Worn pieces were already found above, so a piece in this collection is one that nobody wears.
  return UserDataManagerClient::GetWarriorEquipInfos().contains(piece.Id) ? 0 : -1;
}

}  // namespace

void Com_DecTip::OnLoadedUIObj() {
  FloatingTip::OnLoadedUIObj();
  listen<BagChanged, GeneralsChanged>([this] {  // closes all tips if the piece was sold, or if a general put it on or took it off
    // Compares with the wearer at the time the tip was filled: 0 becomes 7 when general 7 puts the
    // piece on, and -1 when it is gone. Tips for pieces that the player didn't own are left open.
    if (equipInfo && wearer_ >= 0 && wearerOf(*equipInfo) != wearer_) DecTipData::Instance().closeAll();
  });
  for (std::size_t group = 0; group < std::size(groups); ++group)
    setOnClick([this, group] { pressed(group); }, groups[group].button);
  setOnClick([this] { CloseMoreBtn(); }, closeMore);
}

// --- content ------------------------------------------------------------------------------------------------------------

void Com_DecTip::CreatDecTip(const CLS_EquipInfo& equip, int buttons, Clicked func) {
  // Stored for the listener above, and for CreatContrastDecTip(), which reads it from the other
  // tip.
  equipInfo = equip;
  wearer_ = wearerOf(equip);
  const auto* row = ConfigUtil::mConfigEquipData[equip.ConfigId];
  if (!row) return CloseDecpTip();
  auto name = GetTextByKey(row->Name);
  if (equip.Intensify != 0) name += "+" + std::to_string(equip.Intensify);
  show({row->Icon, name, row->Quality, equipTexts::kind(row->EquipType),
        GetTextByKey("city_recruit_level") + levelText(row->Level), row->CanTrade < 1},
       buttons, std::move(func));
  // Must follow show(), which clears this text.
  Txt_EquipRate.say("LangIns_0225_30", equip.Score);
  const auto base = equipTexts::baseLines(equip, ContrastEquipInfo ? &*ContrastEquipInfo : nullptr);
  // Without base values of its own, the piece shows the ranges from its config row instead.
  if (base.empty()) mainBlock->AddText("PreviewEquip01", equipTexts::withoutLastBreak(equipTexts::rangeLines(*row)));
  else mainBlock->AddText("Equipinfo_base", equipTexts::withoutLastBreak(base));
  const bool rolled = !equip.CombatPropertyBase.empty();
  // Set in both directions, because the block may still be hidden or visible from earlier content.
  affixBlock->node().setActive(rolled);
  if (rolled) affixBlock->AddText("Equipinfo_high", equipTexts::withoutLastBreak(equipTexts::affixLines(equip)));
  settle();
}

// Passes a record with just the config id, so there are no rolled values to show.
void Com_DecTip::CreatEquipTip(std::int32_t configId) {
  CLS_EquipInfo equip;
  equip.ConfigId = configId;
  CreatDecTip(equip);
}

void Com_DecTip::CreatContrastDecTip(const CLS_EquipInfo& equip, Com_DecTip& worn, int buttons, Clicked func) {
  // Must be set before CreatDecTip(), which uses it to build the base lines. The tip `worn` must
  // already be filled: it supplies the piece, and filling it later would hide its mark again.
  ContrastEquipInfo = worn.equipInfo;
  CreatDecTip(equip, buttons, std::move(func));
  worn.Tran_equipTip.setActive(true);
}

void Com_DecTip::CreatDecTip(const CLS_SkillInfo& skill, int buttons, Clicked func) {
  const auto* row = ConfigUtil::mConfigSkillData[skill.SkillId];
  if (!row) return CloseDecpTip();
  show({row->Icon, GetTextByKey(row->Name), row->Quality, "public_equip_skill", levelText(skill.Level)}, buttons,
       std::move(func));
  // The key joins skill and level: skill 1203 at level 4 gives 1203004. The LL suffix makes the
  // product 64 bits wide, so large ids don't overflow. If no row is found, the text is empty.
  const auto* level = levelRow(ConfigUtil::mConfigSkillDataData, skill.SkillId * 1000LL + skill.Level, 1000);
  showText(level ? level->Desc : "");
}

void Com_DecTip::CreatBuffTip(std::int32_t buffId) {
  const auto* row = ConfigUtil::mConfigOutsideBuffData[buffId];
  if (!row) return CloseDecpTip();
  show({row->Icon, GetTextByKey(row->Name), row->Quality, "Equip_info_dectip", levelText(row->Level)}, None, {});
  showText(row->Des);
}

void Com_DecTip::CreatDecTip(const Training& training) {
  // Level 0 still needs a quality for the icon and the colours, so it uses 1, while the level text
  // shows 0.
  show({training.icon, GetTextByKey(training.name), std::max(1, training.level), "WarriorBeStrong", levelText(training.level)},
       None, {});
  const std::string_view label = equipTexts::valueName(training.attribute);
  // An attribute without a name leaves the body empty rather than showing a number alone.
  showText(label.empty() ? "" : GetTextByKey(label) + " +" + numberText(training.growth));
}

// Resets the parts that all kinds of content share, so nothing remains from a previous subject.
// Callers add the score and the text blocks afterwards.
void Com_DecTip::show(const Head& head, int buttons, Clicked func) {
  comIcon->SetSprite(head.icon, head.quality, 0, Com_PropIcon::ClickType::None);
  comIcon->ShowBound(head.bound);
  Txt_ObjName.show(head.name);
  Txt_ObjName->setColor(TextColorManager::GetColorByQuality(head.quality));
  Txt_ObjType.show(GetTextByKey("LangWarrior_38") + " " + GetTextByKey(head.kind));
  Txt_level.show(head.level);
  Txt_EquipRate.show("");
  Txt_EquipRate->setColor(TextColorManager::GetColorByQuality(head.quality));
  Tran_equipTip.setActive(false);
  // showButtons() reads this value, so it must be set first.
  mBtnType = buttons;
  OnDecTipClickEvent = std::move(func);
  showButtons();
}

void Com_DecTip::showText(std::string_view content) {
  mainBlock->AddText(content);
  // Only equipment has a second block.
  affixBlock->node().setActive(false);
  settle();
}

// Makes the tip as high as its text, up to a maximum. The player can scroll longer texts.
void Com_DecTip::settle() {
  // Arranges the layout now; otherwise the panel would still have the height of the previous text.
  ui::stage().arrange();
  const float height = RecTran_contentPanel->size().y;
  // A text 200 high gives a body of 200 without scrolling; one 500 high gives 330 with scrolling.
  RecTran_contentSrr.node().changeRect([height](Rect& rect) { rect.sizeDelta.y = std::min(height, highestBody); });
  RecTran_contentSrr->vertical = height > highestBody;
  RecTran_contentSrr->setVerticalPosition(1);
  // Comes last, because the tip's height is known only now.
  keepOnScreen();
}

// --- buttons ------------------------------------------------------------------------------------------------------------

void Com_DecTip::showButtons() {
  // Removes a menu that may still list the actions of earlier content.
  CloseMoreBtn();
  RecTran_base.setActive(mBtnType != None);
  for (std::size_t group = 0; group < std::size(groups); ++group) {
    const auto own = actionsOf(mBtnType, group);
    const auto& button = groups[group].button;
    button.setActive(!own.empty());
    // With one action, the node takes that action's control name and caption. With several, it
    // gets its own name back and the general caption, so the result doesn't depend on what the
    // button showed before.
    button.node().name = own.size() == 1 ? own.front().control : std::string(button.name());
    CommonTool::SetString(*groups[group].caption, own.size() == 1 ? own.front().label : "LangWarrior_46");
  }
}

void Com_DecTip::pressed(std::size_t group) {
  const auto own = actionsOf(mBtnType, group);
  // A single action needs no menu. Otherwise, one entry is made for each action, and the menu
  // moves to the button that was pressed.
  if (own.size() == 1) return OnClickBtn(own.front().flag);
  for (const auto& action : own) {
    auto& entry = Sol_MoreOptionr.make();
    entry.node().name = action.control;
    // The last argument is true just for the last entry.
    entry.SetScreening(
        GetTextByKey(action.label), [this, flag = action.flag] { OnClickBtn(flag); }, action.flag == own.back().flag);
    sortOptionrList.push_back(entry);
  }
  Tran_MoreOption->setWorldPosition(groups[group].button.node().worldPosition());
  Tran_MoreOption.setActive(true);
  ChangeSpriteToGray(groups[group].button.node(), true);
}

void Com_DecTip::OnClickBtn(eButtonType action) {
  // Closes the menu even if there is no callback, and before the callback runs, since that may
  // fill this tip again.
  CloseMoreBtn();
  // Calls a copy, because filling the tip again replaces the stored callback. TakeOff_R differs
  // only in its button's place, so callers handle just TakeOff.
  if (const auto clicked = OnDecTipClickEvent) clicked(action == TakeOff_R ? TakeOff : action);
}

void Com_DecTip::CloseMoreBtn() {
  Tran_MoreOption.setActive(false);
  for (const auto& group : groups) ChangeSpriteToGray(group.button.node(), false);
  // Empties the list before destroying the entries, so a repeated call finds nothing to destroy.
  // This matters because showButtons() also calls it when no menu is open.
  for (const auto& entry : std::exchange(sortOptionrList, {})) entry->node().destroy();
}
