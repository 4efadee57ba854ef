#include "ui/Com_DecTip.h"

#include "app/Util.h"
#include "app/combat_property.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/global_constants.h"
#include "data/tables/buffs.h"
#include "data/tables/items.h"
#include "data/tables/skills.h"
#include "engine/ui/stage.h"
#include "ui/TextColorManager.h"

namespace {

std::string text(std::string_view key) { return LanguageManager::GetTextByKey(key); }
std::string levelText(std::int32_t level) { return std::to_string(level) + text("Warriorinfo_level"); }

// Their names are text keys.
const char* slotName(std::int32_t equipType) {
  switch (equipType) {
    case 1: return "主角武器";
    case 2: return "主角铠甲";
    case 3: return "主角头盔";
    case 4: return "主角战靴";
    case 5: return "主角马鞍";
    case 6: return "主角军印";
    case 7: return "主角时装";
    case 11: return "武将武器";
    case 12: return "武将头盔";
    case 13: return "武将铠甲";
    case 14: return "武将战靴";
    case 81: return "神装武器";
    case 82: return "神装头盔";
    case 83: return "神装铠甲";
    case 84: return "神装战靴";
    default: return "";
  }
}

struct BaseValue {
  EPassiveType attribute;
  const char *label, *rangeLabel;
  std::string ConfigEquip::*range;  // "low|high" of a piece that isn't rolled yet
};
const BaseValue baseValues[]{
    {EPassiveType::攻击, "Equip_info_attack", "LangIns_298", &ConfigEquip::Atk},
    {EPassiveType::防御, "Equip_info_defence", "LangIns_299", &ConfigEquip::Def},
    {EPassiveType::谋略, "Equip_info_clevers", "LangIns_301", &ConfigEquip::Inte},
    {EPassiveType::兵力, "Equip_info_soldier", "LangIns_300", &ConfigEquip::Army},
    {EPassiveType::攻城, "攻城", "LangIns_302", &ConfigEquip::Break},
};

// A piece by another's side shows which of the two is better.
std::string baseLines(const CLS_EquipInfo& equip, const CLS_EquipInfo* other) {
  std::string lines;
  for (const auto& value : baseValues) {
    const auto id = std::int32_t(value.attribute);
    const float own =
        Util::GetCombatProperty(id, equip.CombatPropertyBase) + Util::GetCombatProperty(id, equip.CombatPropertyIntensify);
    if (own == 0) continue;
    const float others = other ? Util::GetCombatProperty(id, other->CombatPropertyBase) : own;
    const char* mark = others < own ? "  <color=#9CF33F>▲</color>" : others > own ? "  <color=#FE2F2F>▼</color>" : "";
    lines += text(value.label) + formatText(" +{0:0.00}", own) + mark + "\n";
  }
  return lines;
}

std::string rangeLines(const ConfigEquip& row) {
  std::string lines;
  for (const auto& value : baseValues) {
    const auto& range = row.*value.range;
    const auto bar = std::min(range.find('|'), range.size());
    const auto low = range.substr(0, bar), high = range.substr(std::min(bar + 1, range.size()));
    if (!high.empty() && high != "0") lines += Util::StringFormat(value.rangeLabel, low, high) + "\n";
  }
  return lines;
}

bool isShare(std::int32_t passiveType) {  // in hundredths of a per cent
  return passiveType == 131 || passiveType == 132 || (passiveType >= 201 && passiveType <= 206) || passiveType == 211 ||
         passiveType == 212 || passiveType == 702 || (passiveType >= 705 && passiveType <= 709);
}

std::string affixLine(const CLS_EquipSuffix& affix) {
  const auto* row = ConfigUtil::mConfigEquipSuffixData[affix.ConfigId];
  if (!row || affix.SuffixValue <= 0) return "";
  double value = affix.SuffixValue;
  const auto factor = [](EGlobalId id) { return parseDouble(UIDataManager::GetGlobalConfigData(id)).value_or(1); };
  if (affix.PassiveType == std::int32_t(EPassiveType::出场怒气)) value *= factor(EGlobalId::初始怒气显示系数);
  if (affix.PassiveType == std::int32_t(EPassiveType::怒气恢复)) value *= factor(EGlobalId::怒气恢复显示系数);
  const bool share = isShare(affix.PassiveType);
  return fmt::format("<color=#{}>{} +{}{}</color>\n", TextColorManager::GetColorStringByQuality(row->Quality), text(row->Name),
                     formatText("{0:0.00}", share ? value / 100 : value), share ? "%" : "");
}

std::string affixLines(const CLS_EquipInfo& equip) {
  std::string lines;
  for (const auto* affixes : {&equip.ListSuffix, &equip.ListSuffix2})
    for (const auto& affix : *affixes) lines += affixLine(affix);
  const auto slots = parseInt(UIDataManager::GetGlobalConfigData(EGlobalId::装备强化最多开启词条数)).value_or(0);
  const auto levels = UIDataManager::GetGlobalConfigDataList(EGlobalId::装备强化词条开启等级);
  for (std::size_t slot = equip.ListSuffix2.size(); slot < std::min(levels.size(), std::size_t(slots)); ++slot)
    lines += UIBase::getTextColorString(Util::StringFormat("tips_warrior_equip_01", int(levels[slot])), "b59f7a") + "\n";
  return lines;
}

std::string withoutLastBreak(std::string lines) {
  if (!lines.empty()) lines.pop_back();
  return lines;
}

struct Action {
  Com_DecTip::eButtonType flag;
  const char* label;
  std::size_t group;  // left, middle, right
};
constexpr Action actions[]{
    // in the order of the menus
    {Com_DecTip::Streng, "LangWarrior_45", 0},    {Com_DecTip::WashPractice, "LangWarrior_wash", 0},
    {Com_DecTip::Decompose, "LangWarrior_44", 0}, {Com_DecTip::Sell, "LangWarrior_43", 0},
    {Com_DecTip::LevelUp, "LangWarrior_33", 0},   {Com_DecTip::TakeOff, "LangWarrior_66", 1},
    {Com_DecTip::TakeOff_R, "LangWarrior_66", 2}, {Com_DecTip::Equip, "LangWarrior_47", 2},
    {Com_DecTip::Replace, "LangWarrior_47", 2},
};

std::vector<Action> actionsOf(int buttons, std::size_t group) {
  std::vector<Action> chosen;
  for (const auto& action : actions)
    if ((buttons & action.flag) && action.group == group) chosen.push_back(action);
  return chosen;
}

}  // namespace

void Com_DecTip::OnLoadedUIObj() {
  FloatingTip::OnLoadedUIObj();
  for (std::size_t group = 0; group < std::size(groups); ++group)
    setOnClick([this, group] { pressed(group); }, groups[group].button);
  setOnClick([this] { CloseMoreBtn(); }, closeMore);
}

// --- what it shows ------------------------------------------------------------------------------------------------------

void Com_DecTip::CreatDecTip(const CLS_EquipInfo& equip, int buttons, Clicked func) {
  equipInfo = equip;
  const auto* row = ConfigUtil::mConfigEquipData[equip.ConfigId];
  if (!row) return CloseDecpTip();
  auto name = text(row->Name);
  if (equip.Intensify != 0) name += "+" + std::to_string(equip.Intensify);
  show({row->Icon, name, row->Quality, slotName(row->EquipType), text("city_recruit_level") + levelText(row->Level),
        row->CanTrade < 1},
       buttons, std::move(func));
  Txt_EquipRate->setText(Util::StringFormat("LangIns_0225_30", equip.Score));
  const auto base = baseLines(equip, ContrastEquipInfo ? &*ContrastEquipInfo : nullptr);
  if (base.empty()) mainBlock->AddText("PreviewEquip01", withoutLastBreak(rangeLines(*row)));
  else mainBlock->AddText("Equipinfo_base", withoutLastBreak(base));
  const bool rolled = !equip.CombatPropertyBase.empty();
  affixBlock->node().setActive(rolled);
  if (rolled) affixBlock->AddText("Equipinfo_high", withoutLastBreak(affixLines(equip)));
  settle();
}

void Com_DecTip::CreatEquipTip(std::int32_t configId) {
  CLS_EquipInfo equip;
  equip.ConfigId = configId;
  CreatDecTip(equip);
}

void Com_DecTip::CreatContrastDecTip(const CLS_EquipInfo& equip, Com_DecTip& worn, int buttons, Clicked func) {
  ContrastEquipInfo = worn.equipInfo;
  CreatDecTip(equip, buttons, std::move(func));
  worn.Tran_equipTip.setActive(true);
}

void Com_DecTip::CreatDecTip(const CLS_SkillInfo& skill, int buttons, Clicked func) {
  const auto* row = ConfigUtil::mConfigSkillData[skill.SkillId];
  if (!row) return CloseDecpTip();
  show({row->Icon, text(row->Name), row->Quality, "public_equip_skill", levelText(skill.Level)}, buttons, std::move(func));
  const auto* level = ConfigUtil::mConfigSkillDataData[skill.SkillId * 1000 + skill.Level];
  showText(level ? level->Desc : "");
}

void Com_DecTip::CreatBuffTip(std::int32_t buffId) {
  const auto* row = ConfigUtil::mConfigOutsideBuffData[buffId];
  if (!row) return CloseDecpTip();
  show({row->Icon, text(row->Name), row->Quality, "Equip_info_dectip", levelText(row->Level)}, None, {});
  showText(row->Des);
}

void Com_DecTip::CreatDecTip(const Training& training) {
  show({training.icon, text(training.name), std::max(1, training.level), "WarriorBeStrong", levelText(training.level)}, None, {});
  const auto label = std::ranges::find(baseValues, training.attribute, &BaseValue::attribute);
  showText(label == std::end(baseValues) ? "" : text(label->label) + " +" + numberText(training.growth));
}

void Com_DecTip::show(const Head& head, int buttons, Clicked func) {
  comIcon->SetSprite(head.icon, head.quality, 0, Com_PropIcon::ClickType::None);
  comIcon->ShowBound(head.bound);
  Txt_ObjName->setText(head.name);
  Txt_ObjName->setColor(TextColorManager::GetColorByQuality(head.quality));
  Txt_ObjType->setText(text(head.kind));
  Txt_level->setText(head.level);
  Txt_EquipRate->setText("");
  Tran_equipTip.setActive(false);
  mBtnType = buttons;
  OnDecTipClickEvent = std::move(func);
  showButtons();
}

void Com_DecTip::showText(std::string_view content) {
  mainBlock->AddText(content);
  affixBlock->node().setActive(false);
  settle();
}

// As high as its text, up to a limit; beyond that it scrolls.
void Com_DecTip::settle() {
  ui::stage().arrange();
  const float height = RecTran_contentPanel->size().y;
  RecTran_contentSrr.node().changeRect([height](Rect& rect) { rect.sizeDelta.y = std::min(height, highestBody); });
  RecTran_contentSrr->vertical = height > highestBody;
  RecTran_contentSrr->setVerticalPosition(1);
  keepOnScreen();
}

// --- what can be done ---------------------------------------------------------------------------------------------------

void Com_DecTip::showButtons() {
  CloseMoreBtn();
  RecTran_base.setActive(mBtnType != None);
  for (std::size_t group = 0; group < std::size(groups); ++group) {
    const auto own = actionsOf(mBtnType, group);
    groups[group].button.setActive(!own.empty());
    groups[group].caption->setText(text(own.size() == 1 ? own.front().label : "LangWarrior_46"));
  }
}

void Com_DecTip::pressed(std::size_t group) {
  const auto own = actionsOf(mBtnType, group);
  if (own.size() == 1) return OnClickBtn(own.front().flag);
  for (const auto& action : own) {
    auto& entry = Sol_MoreOptionr.make();
    entry.SetScreening(
        text(action.label), [this, flag = action.flag] { OnClickBtn(flag); }, action.flag == own.back().flag);
    sortOptionrList.push_back(entry);
  }
  Tran_MoreOption->setWorldPosition(groups[group].button.node().worldPosition());
  Tran_MoreOption.setActive(true);
}

void Com_DecTip::OnClickBtn(eButtonType action) {
  CloseMoreBtn();
  if (const auto told = OnDecTipClickEvent) told(action == TakeOff_R ? TakeOff : action);
}

void Com_DecTip::CloseMoreBtn() {
  Tran_MoreOption.setActive(false);
  for (const auto& entry : std::exchange(sortOptionrList, {})) entry->node().destroy();
}
