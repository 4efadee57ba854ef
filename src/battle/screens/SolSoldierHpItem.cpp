/*
 * Keeps a reusable bar over one army: setHpItem() binds it, place() moves it, and Reset() releases
 * it for the next army. Damage numbers borrow texts from a fixed set of children, where an
 * inactive text is a free one. Messages share one set of backgrounds, and a newer message replaces
 * the older. A tap on the focus buttons passes the army's ID to the battle as a target.
 */
#include "battle/screens/SolSoldierHpItem.h"

#include <algorithm>

#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/units/BattleBuffInfo.h"
#include "battle/units/Formation.h"
#include "battle/units/SkillInfo.h"
#include "battle/units/Soldier.h"
#include "battle/view/camp_colours.h"
#include "data/LanguageManager.h"
#include "data/tables/skills.h"
#include "data/tables/warriors.h"
#include "engine/display.h"
#include "engine/tween.h"
#include "engine/ui/alpha_group.h"
#include "engine/ui/stage.h"
#include "resources/LoadSpriteManager.h"
#include "ui/TextColorManager.h"

using Battle::AttackResultType;

namespace {

void showSprite(const Image& image, const std::string& name) { MainManager::LoadSprite().setImageSprite(*image, name); }

struct HitLook {
  int colour = 1;  // index in the table of text colours
  const char* label = "";
  int size = 26;
};
// Types without a case get the defaults of HitLook: colour 1, no label, size 26.
HitLook lookOf(AttackResultType type) {
  switch (type) {
    using enum AttackResultType;
    case ResultCrit: return {22, "LangBattle_002", 32};
    case ResultDodge: return {5, "LangBattle_010"};
    case ResultBlock: return {2, "LangBattle_001"};
    case Immune: return {10, "LangBattle_011"};
    case AntiInjury: return {5, "LangBattle_012"};
    case Treatment: return {10};
    case Restraint: return {11, "LangBattle_003"};
    default: return {};
  }
}

}  // namespace

void SolSoldierHpItem::OnLoadedUIObj() {
  Tran_BeAttack.setActive(false);
  HideFocus();
  SetTipsBG(HPTipsType::None);
  for (const auto& text : Tran_HurtTexts->children()) text->setActive(false);
  for (const auto* button : {&Btn_target, &Btn_Select}) setOnClick([this] { focusHere(); }, *button);
}

void SolSoldierHpItem::setHpItem(Formation& army) {
  mFormation = army;
  mWawrriorID = army.ID;
  // Marks the bar as taken until Reset().
  mCanUse = false;
  const auto& colours = coloursOf(army.camp());
  showSprite(Img_Fill_hp, colours.bar);
  for (const auto* badge : {&Img_Typebg, &Img_speakerbg, &Img_fallenbg}) showSprite(*badge, colours.badge);
  // Marks the player's own armies. Against the computer, they need no mark, because they are always blue.
  Tran_own.setActive(army.rules().betweenPlayers && army.IsSelf());
  const auto& general = army.general();
  showSprite(Img_photoIcon, general.SmallIcon);
  showSprite(Img_failphotoIcon, general.SmallIcon);
  showSprite(Img_SoldierType, BattleData::gSoldierTypeIcon(general.Job));
  Txt_SoldierName.say(army.mSolFormatInfo->mBattleWarriorData->Name);
  Txt_SoldierName->setColor(TextColorManager::GetColorByQuality(general.Quality));
  // The bar may have served another army before, so its message, buffs and fill are set afresh.
  SetTipsBG(HPTipsType::None);
  UpdataBuff(army);
  Img_Fill_hp->setFill(1);
}

bool SolSoldierHpItem::place() {
  if (!mFormation || !mFormation->mLeader) return false;
  BattleData::UpdateHpItem(node(), mFormation->mFlockCenter() + glm::vec3(0, 5, 0));
  return true;
}

bool SolSoldierHpItem::isUnder(glm::vec2 pixels) const {
  const auto bar = ui::stage().visibleArea(*Img_Fill_hp.node().parent());
  const float beside = 4 * display().scale();  // also accepts taps that miss the bar by a few pixels
  return bar && PixelArea{bar->min - beside, bar->max + beside}.contains(pixels);
}

void SolSoldierHpItem::Reset() {
  mCanUse = true;
  lift = 0;
  mWawrriorID = 0;
  HideFocus();
}

void SolSoldierHpItem::setHpSlider(int currentHp, int maxHp) {
  // A maxHp of 0 gives an empty bar, which also avoids a division by zero. 30 of 120 HP gives
  // 0.25; without the casts, the integer division would give 0.
  Img_Fill_hp->setFill(maxHp > 0 ? std::clamp(float(currentHp) / float(maxHp), 0.f, 1.f) : 0);
}

// Shows the icons of up to five buffs, beginning with the last buff in the list.
void SolSoldierHpItem::UpdataBuff(const Formation& army) {
  auto icon = mBuffIcon.begin();
  for (auto buff = army.mBuffDataList.rbegin(); buff != army.mBuffDataList.rend() && icon != mBuffIcon.end(); ++buff) {
    // An empty entry uses up no icon. Of seven valid buffs, the seventh down to the third are
    // shown.
    if (!*buff) continue;
    showSprite(**icon, (*buff)->mBuffData->Icon);
    (*icon++)->setActive(true);
  }
  std::for_each(icon, mBuffIcon.end(), [](const Image* rest) { rest->setActive(false); });
}

// --- damage numbers

void SolSoldierHpItem::setHurtText(AttackResultType type, int hurt, const std::string& srcName) {
  const auto& texts = Tran_HurtTexts->children();
  const auto free = std::ranges::find_if(texts, [](const auto& text) { return !text->activeSelf(); });
  // When all texts are in use, the number is dropped.
  if (free == texts.end()) return;
  const auto look = lookOf(type);
  auto& text = *(*free)->get<ui::Text>();
  text.setColor(TextColorManager::GetColorByIndex(look.colour));
  text.setFontSize(look.size);
  // The format writes the sign for positive numbers too: 20 becomes +20, and -35 stays -35,
  // between the label and srcName.
  text.setText(fmt::format("{}{:+}{}", *look.label ? LanguageManager::GetTextByKey(look.label) : "", hurt, srcName));
  // Active but transparent: the text is taken at once, so the next hit can't pick it while it
  // waits for its turn.
  text.setAlpha(0);
  text.node().setActive(true);
  // Includes the new text, so the first waits 0.15 seconds, and one that joins two others waits
  // 0.45.
  const auto rising = std::ranges::count_if(texts, [](const auto& other) { return other->activeSelf(); });
  delay(0.15 * double(rising), [this, &text] { RunText(text.node()); });  // starts the texts one after the other
}

void SolSoldierHpItem::RunText(Node& text) {
  auto& graphic = *text.get<ui::Text>();
  constexpr float line = 24;  // height of a line; each text is on its own line
  // The third child has index 2 and starts 48 below the first.
  const auto at = [below = line * float(text.siblingIndex())](float height) { return glm::vec3(0, height - below, 0); };
  graphic.setAlpha(1);
  text.setPosition(at(0));
  text.setScale({0.5f, 0.5f, 1});
  tween::localMove(scope(), text, at(25), 0.25);
  tween::scale(scope(), text, glm::vec3(1.2f), 0.25).ease(Ease::OutBack);
  // The text rises to 25 in 0.25 seconds, rests until 0.4, then fades while it rises to 40.
  // Turning it off at the end makes it free for setHurtText() again.
  delay(0.4, [=, this, &text, &graphic] {
    tween::localMove(scope(), text, at(40), 0.3);
    tween::fade(scope(), graphic, 0, 0.3).onDone([&text] { text.setActive(false); });
  });
}

// --- skills and battle cries

void SolSoldierHpItem::SetTipsBG(HPTipsType type) {
  using enum HPTipsType;
  // None turns off everything here. SkillEff is Skill with Tran_eff and Tran_skillNmae added.
  Tran_eff.setActive(type == SkillEff);
  Tran_normal.setActive(type == Tips);
  Tran_fail.setActive(type == Fail);
  Tran_skillNmae.setActive(type == SkillEff || type == Tips);
  Img_skillNameIcon.setActive(type == Skill || type == SkillEff);
}

void SolSoldierHpItem::showTips(HPTipsType type) {
  node().setSiblingIndex(node().parent()->children().size());  // draws this bar in front of the other bars
  SetTipsBG(type);
  // With messages at 0 and 0.6 seconds, the timer at 1 second finds a newer count and leaves the
  // second message until 1.6.
  delay(1, [this, shown = ++shownTips_] {
    if (shown == shownTips_) SetTipsBG(HPTipsType::None);
  });
}

void SolSoldierHpItem::ShowSkillEffect(const SkillInfo& skill) {
  if (!mFormation) return;
  const auto& row = *skill.mSillConfig;
  const bool attacks = mFormation->mSolFormatInfo->mADCamp == Battle::ADCampType::Act;
  showSprite(Img_skillNameIcon, attacks ? row.NameResource1 : row.NameResource2);
  Txt_skillName.say(row.Name);
  // Generals of quality 5 and higher get the portrait and Tran_eff as well as the skill's name.
  showTips(mFormation->general().Quality > 4 ? HPTipsType::SkillEff : HPTipsType::Skill);
}

void SolSoldierHpItem::ShowTips(const std::string& text) {
  Txt_normaltxt.show(text);
  showTips(HPTipsType::Tips);
}

void SolSoldierHpItem::ShowFail(const std::string& text) {
  Txt_normaltxt.show(text);
  ChangeSpriteToGray(*Tran_failroot, true);
  showTips(HPTipsType::Fail);
}

void SolSoldierHpItem::focusHere() const {
  // Taps on the player's own armies are ignored, because only an enemy can be a target.
  if (!BattleManager::Instance || !mFormation || mFormation->IsSelf()) return;
  BattleManager::Instance->gPvxCtr->TryFocusTarget(mWawrriorID);
  BattleManager::Instance->gFocus.HideAllFocus();
}
