// Tab where the player raises a general's advancement level (AdvanceLv). This costs silver and uses up other generals.
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/WarriorHelper.h"
#include "data/global_constants.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "engine/format.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/MaterialChoice.h"
#include "features/generals/SolCompare.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/Warrior.h"
#include "ui/Page_help.h"

namespace {

// Fills the advancement part of the general screen and sends the request. load() hooks up the
// buttons and the listener for the answer; open() clears the chosen material and calls show(),
// which compares the present level with the next one and gives materials_ the number of generals
// needed and the candidates. Btn_AdvancedClick() is the callback handed to materials_: it copies
// the general into before_ and sends the ids of the material. When the answer arrives, that copy
// goes to the result view as the old state.
class AdvanceTab : public GeneralPanel {
public:
  explicit AdvanceTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorAdvance) {}

  void load() override {
    materials_.load([this] { Btn_AdvancedClick(); });
    screen.setOnClick([] { Page_help::Open("90100403"); }, screen.Btn_AdvanceResult);
    screen.setOnClick([] { Page_help::Open("90100404"); }, screen.Btn_AdvanceConditions);
    screen.listen<G2C_Warrior_Advance>([this] { screen.showResult(SuccessType::进阶, before_); });
  }

  void open(const CLS_WarriorInfo& general) override {
    materials_.clear();
    SystemGuideManager::Instance().DoGuide(EFirstSysTech::进阶引导);
    show(general);
  }
  void show(const CLS_WarriorInfo& general) override;

private:
  static constexpr char group[] = "Tran_HeroInfo/Tran_Cultivate/Tran_GeneralAdvanced";
  static std::string path(std::string_view control) { return fmt::format("{}/{}", group, control); }

  RowTemplate<SolCompare> Sol_Compare{&screen, path("Tran_showGeneralAdvanced/Tran_Compare/Sol_Compare")};
  MaterialChoice materials_{screen,
                            {.group = group,
                             .act = "Tran_showGeneralAdvanced/Btn_Advanced",
                             .confirm = "Btn_CloseAdvancedCondition",
                             .close = "Btn_CloseAdvancedconditionChoose",
                             .nobody = "General_noNamesake",
                             .marked = &WarriorData::AdvanceMateralList}};

  // Members are initialised in the order of declaration, so Sol_Compare must stay above this line.
  Rows<SolCompare> values_{Sol_Compare};
  CLS_WarriorInfo before_;

  static WarriorList CreateTheSamemateral(const CLS_WarriorInfo& general);
  void Btn_AdvancedClick();
};

// Returns the generals that can be used up for an advancement of `general`: copies of the same general that aren't locked, and
// special generals that only serve as material for generals of his quality.
WarriorList AdvanceTab::CreateTheSamemateral(const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  const int quality = row ? row->Quality : 0;
  using UIDataManager::constant;
  // Only qualities 4 and 5 have a special general as material. For other qualities, and for a
  // general without a table row, the id is 0.
  const int universal = quality == 4 ? constant(EGlobalId::史诗进阶材料) : quality == 5 ? constant(EGlobalId::传奇进阶材料) : 0;
  WarriorList all;
  // The general himself is left out by his Id, since he matches his own ConfigId. The lock counts
  // only for copies of him, not for the special generals.
  for (const auto& one : UserDataManagerClient::GetWarriorData())
    if (one->Id != general.Id && ((one->ConfigId == general.ConfigId && !one->Lock) || one->ConfigId == universal))
      all.push_back(one);
  return UIDataManager::SetWarriorSort(all, true, WarriorMeterialType::All);
}

void AdvanceTab::show(const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigWarriorAdvanceData[general.ConfigId];
  const int now = general.AdvanceLv;
  // A missing table row is treated like the highest level: both show Tran_AdvanceMax and end the
  // method below with no material needed.
  const bool advances = row && row->canAdvance(now);
  screen.Tran_showGeneralAdvanced.setActive(advances);
  screen.Tran_AdvanceMax.setActive(!advances);
  if (!advances) return materials_.show(0, {});

  const auto name = LanguageManager::GetTextByKey(general.MarkName);
  screen.Txt_WarCurName.show(fmt::format("{}+<color=#FFFFFFFF>{}</color>", name, now));
  screen.Txt_WarAdvName.show(fmt::format("{}+<color=#88FF62FF>{}</color>", name, now + 1));

  // The row for now + 1 may be read only because canAdvance(now) has held.
  const auto before = row->at(now), after = row->at(now + 1);
  // The parameter is a number of advancements and hides the outer bool of the same name.
  const auto talents = [&](int advances) { return WarriorHelper::GetUnlockGiftCount(general.ConfigId, advances); };
  showValues(values_, {{"LangWarrior_83", row->skillLevels(now), row->skillLevels(now + 1)},
                       {"LangWarrior_74", int(before.Atk), int(after.Atk)},
                       {"LangWarrior_75", int(before.Def), int(after.Def)},
                       {"LangWarrior_76", int(before.Inte), int(after.Inte)},
                       {"LangIns_20190628_001", talents(now), talents(now + 1)}});

  // The cost is looked up with the present level: going from 2 to 3 uses costAfter(2).
  const auto cost = row->costAfter(now);
  screen.showPrice(*screen.Txt_ConsumeMoneyNum, cost.silver);
  materials_.show(cost.generals, CreateTheSamemateral(general));
}

void AdvanceTab::Btn_AdvancedClick() {
  // The ids are copied at the click, so a later answer to the prompt still sends the material
  // chosen then. before_ must be filled ahead of the request, because the listener in load()
  // passes it on.
  const auto advance = [this, id = general().Id, used = materials_.ids()] {
    before_ = general();
    GameMsgHandler::SendWarriorAdvance(id, used);
  };
  if (!materials_.anyBound()) return advance();
  // The prompt appears only if bound generals would be used up. It may be answered after the
  // screen has gone, and `advance` holds a plain `this`, so the screen and its general are checked
  // first.
  MainManager::UI().ShowPopUp("binding_tips", ePopUpType::TypeCancelOK, [self = Ref(&screen), advance] {
    if (self && self->general()) advance();
  });
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::advance(Page_General& screen) { return std::make_unique<AdvanceTab>(screen); }
