// Tab with the general's attributes and bonds, and the button to raise his level.
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/arms.h"
#include "data/global_constants.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "engine/split.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/bonds.h"
#include "features/generals/experience.h"
#include "features/generals/general_looks.h"
#include "handlers/Warrior.h"
#include "stores/WarriorData.h"
#include "ui/Rows.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/play_effect.h"

namespace {

// Shows a general's level, attributes, troop type, quality and bonds. open() resets the scroll
// position and calls show(), which leaves the parts to showLevel(), showValues() and showBonds();
// the last fills one SolWarriorFetter for each bond. Raising the level and switching to the
// biography are passed on to the screen. A further panel with the base values is filled by
// ClickProInfo() only when the player asks for it.
class SolWarriorFetter : public UIBase {
public:
  void SetData(const CLS_WarriorCollect& bond) {
    showBondName(*Txt_WarriorFetterName, bond);
    Txt_WarriorFetterState.say(bond.Valid ? "LangIns_190620_004" : "LangIns_190620_003");
    Txt_WarriorFetterState->setColor(TextColorManager::GetColorByIndex(bond.Valid ? textColor::green : textColor::red));
  }

private:
  Text Txt_WarriorFetterName{this, "Txt_WarriorFetterName"}, Txt_WarriorFetterState{this, "Txt_WarriorFetterState"};
};

class AttributeTab : public GeneralPanel {
public:
  explicit AttributeTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::BasicAttribute) {}

  void load() override {
    screen.setOnClick([this] { screen.ClickUpLv(); }, screen.Btn_AddLv);
    screen.setOnClick([] { MainManager::UI().open("Page_Job"); }, screen.Btn_AttriPrompt);
    screen.setOnClick([this] { screen.RightTogEvent(EGeneralToggle::WarriorBiography); }, screen.Btn_GotoWarriorFetter);
    screen.setOnClick([this] { ClickProInfo(); }, screen.Btn_proInfo);
    screen.setOnClick([this] { screen.Tran_AttirIntroduce.setActive(false); }, screen.Tran_AttirIntroduce);
    screen.listen(DispatcherName::showAddExpEffect,
                  [this] { playEffect(screen, "eff_ui_wj_shuxingtisheng", Tran_ProAttriSlider.node(), 1); });
  }

  void open(const CLS_WarriorInfo& general) override {
    // Only opening the tab moves the bond list; show() alone leaves it where the player has
    // scrolled it.
    screen.Scrr_Fetters->setVerticalPosition(1);
    show(general);
  }
  void show(const CLS_WarriorInfo& general) override {
    // Level and values don't need the table row below, so they are shown even if it is missing.
    // Troop type, quality and bonds come after the check.
    showLevel(general);
    showValues(general);
    const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
    if (!row) return;
    screen.Img_jobIcon.show(soldierArm(row->Job).largeIcon);
    screen.Txt_armType.say(soldierArm(row->Job).name);
    // The text key is built from the number: quality 5 gives "public_quality_name_5".
    screen.Txt_AttriQuality.say(fmt::format("public_quality_name_{}", row->Quality));
    screen.Txt_AttriQuality->setGradient(ui::Text::Gradient{Color::white, QualityTxtColor(row->Quality)});
    screen.Txt_SpecialityDes.show(textsOf(row->WarriorPosition1));
    showBonds(general);
  }

private:
  static std::string path(std::string_view control) { return fmt::format("Tran_HeroInfo/Tran_Attribute/Tran_base/{}", control); }

  Slider Tran_ProAttriSlider{&screen, path("Tran_Level/Tran_ProAttriSlider")};
  RowTemplate<SolWarriorFetter> Sol_WarriorFetter{&screen,
                                                  path("Tran_Fetter/Scrr_Fetters/Tran_WarriorFetters/Sol_WarriorFetter")};

  Rows<SolWarriorFetter> fetters_{Sol_WarriorFetter};

  void showLevel(const CLS_WarriorInfo& general);
  void showValues(const CLS_WarriorInfo& general);
  void showBonds(const CLS_WarriorInfo& general);
  void ClickProInfo();
};

// The constant holds item ids separated by '|'. One of these items in the player's stock is
// enough.
bool hasExperienceItem() {
  return std::ranges::any_of(splitInts(UIDataManager::GetGlobalConfigData(EGlobalId::武将经验道具), '|'),
                             [](int item) { return UserDataManagerClient::GetNumerById(item) > 0; });
}

void AttributeTab::showLevel(const CLS_WarriorInfo& general) {
  const int limit = std::max(levelLimit(general.Satr), general.Level);  // a general keeps levels that designers have removed
  // The key joins stars and level: 5 stars and level 37 give 537. Keys stay distinct only while
  // levels are below 100. At the limit there is no lookup: with a limit of 60 and a level of 62,
  // `limit` becomes 62 and the pointer stays null.
  const auto* level = general.Level < limit ? ConfigUtil::mConfigWarriorExpData[general.Satr * 100LL + general.Level] : nullptr;
  const int needed = level ? level->TotalExp : 0;
  screen.Txt_LvAttriNum.show(fmt::format("{}{}/{}", LanguageManager::GetTextByKey("LangWarrior_24"), general.Level, limit));
  // needed is 0 at the limit and also if the table has no row. Both cases show the fixed text and
  // a full bar, and the check keeps the division below from dividing by zero. Otherwise 300 of
  // 1200 fills a quarter of the bar.
  screen.Txt_LvAttriPro.show(needed > 0 ? fmt::format("{}/{}", general.Exp, needed)
                                        : LanguageManager::GetTextByKey("LangIns190527_030"));
  Tran_ProAttriSlider->setValue(needed > 0 ? float(general.Exp) / float(needed) : 1);
  // The hint needs both a level still to gain and an item to gain it with.
  screen.Img_AddLvTip.setActive(needed > 0 && hasExperienceItem());
}

// Shows two numbers for each attribute, such as "120 +15": the general's own value, and his bonuses.
void AttributeTab::showValues(const CLS_WarriorInfo& general) {
  const auto own = WarriorData::GetBaseProperty(general);
  using enum EPassiveType;
  for (const auto& [text, attribute] : {std::pair(&screen.Txt_AtkNum, 攻击),
                                        {&screen.Txt_DefNum, 防御},
                                        {&screen.Txt_LeadNum, 谋略},
                                        {&screen.Txt_ForcesNum, 兵力},
                                        {&screen.Txt_LoyaltyNum, 攻城}}) {
    const int base = cutToInt(own.get(int(attribute)));
    // The bonus is the total minus the base already cut, so that the two numbers add up to the cut
    // total. With 120.6 and 135.4 the text is "120 +15"; subtracting the uncut base would give
    // 14.8 and so "+14". A total below the base shows "+0".
    const int more = std::max(0, cutToInt(general.CombatProperty.get(int(attribute)) - float(base)));
    (*text)->setText(fmt::format("{} <color=#9CF33F>+{}</color>", base, more));
  }
}

void AttributeTab::showBonds(const CLS_WarriorInfo& general) {
  const auto bonds = bondsOf(general);
  screen.Txt_NoFetter.setActive(bonds.empty());
  // An empty list is passed on too, so the rows agree with the note switched on above.
  fetters_.show(bonds, &SolWarriorFetter::SetData);
}

// Reads the general at the moment of the tap and fills the texts before the panel appears. show()
// doesn't update these texts, so an open panel keeps its numbers until the next tap.
void AttributeTab::ClickProInfo() {
  screen.Txt_AtkIntNum.show(numberText(general().BaseAtk));
  screen.Txt_DefIntNum.show(numberText(general().BaseDef));
  screen.Txt_LeadIntNum.show(numberText(general().BaseInte));
  // The control names don't match the values here: the AtkRange text shows BaseHp, and the
  // AtkSpeed text below shows BaseBreak.
  screen.Txt_AtkRangeIntNum.show(general().BaseHp);
  screen.Txt_AtkSpeedIntNum.show(numberText(general().BaseBreak));
  screen.Tran_AttirIntroduce.setActive(true);
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::attributes(Page_General& screen) { return std::make_unique<AttributeTab>(screen); }
