// The next advance: what it brings, and which of his namesakes it takes.
#include "app/DispatcherName.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UserDataManagerClient.h"
#include "data/WarriorHelper.h"
#include "data/global_constants.h"
#include "data/tables/warriors.h"
#include "engine/format.h"
#include "features/generals/MaterialChoice.h"
#include "features/generals/SolCompare.h"
#include "features/guide/SystemGuideManager.h"
#include "handlers/Warrior.h"
#include "ui/Page_help.h"
#include "ui/item_looks.h"

namespace {

class AdvanceTab : public GeneralPanel {
public:
  explicit AdvanceTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorAdvance) {}

  void load() override {
    materials_.load([this] { UIDataManager::setButtonEnable(*Btn_Advanced, materials_.complete()); });
    screen.setOnClick([this] { Btn_AdvancedClick(); }, Btn_Advanced);
    screen.setOnClick([] { Page_help::Open("90100404"); }, Btn_AdvanceConditions);
    screen.listen(DispatcherName::UI_General_WarriorReborn, [this](const Payload&) {
      screen.GeneralDataCallback();
      screen.Tran_UpgradedStarSuccess->SetSuccessData(SuccessType::进阶, before_, general());
    });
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

  Tran Tran_showGeneralAdvanced{&screen, path("Tran_showGeneralAdvanced")}, Tran_AdvanceMax{&screen, path("Tran_AdvanceMax")};
  Text Txt_WarCurName{&screen, path("Tran_showGeneralAdvanced/Txt_WarCurName")};
  Text Txt_WarAdvName{&screen, path("Tran_showGeneralAdvanced/Txt_WarAdvName")};
  RowTemplate<SolCompare> Sol_Compare{&screen, path("Tran_showGeneralAdvanced/Tran_Compare/Sol_Compare")};
  Text Txt_ConsumeMoneyNum{&screen, path("Tran_showGeneralAdvanced/Txt_ConsumeMoneyNum")};
  Button Btn_Advanced{&screen, path("Tran_showGeneralAdvanced/Btn_Advanced")};
  Button Btn_AdvanceConditions{&screen, path("Tran_showGeneralAdvanced/Btn_AdvanceConditions")};
  MaterialChoice materials_{screen, group, &WarriorData::AdvanceMateralList};

  Rows<SolCompare> values_{Sol_Compare};
  CLS_WarriorInfo before_;

  static WarriorList CreateTheSamemateral(const CLS_WarriorInfo& general);
  void Btn_AdvancedClick();
};

// His namesakes, and the material that serves for everybody of his quality.
WarriorList AdvanceTab::CreateTheSamemateral(const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  const int quality = row ? row->Quality : 0;
  int universal = 0;
  if (quality == 4 || quality == 5)
    universal = parseInt(UIDataManager::GetGlobalConfigData(quality == 4 ? EGlobalId::史诗进阶材料 : EGlobalId::传奇进阶材料)).value_or(0);
  WarriorList all;
  for (const auto& one : UserDataManagerClient::GetWarriorData())
    if (one->Id != general.Id && ((one->ConfigId == general.ConfigId && !one->Lock) || (universal && one->ConfigId == universal)))
      all.push_back(one);
  return UIDataManager::SetWarriorSort(all, true, WarriorMeterialType::All);
}

void AdvanceTab::show(const CLS_WarriorInfo& general) {
  const auto* row = ConfigUtil::mConfigWarriorAdvanceData[general.ConfigId];
  const int now = general.AdvanceLv;
  const bool advances = row && now < row->AdvanceLvMax;
  Tran_showGeneralAdvanced.setActive(advances);
  Tran_AdvanceMax.setActive(!advances);
  if (!advances) return materials_.show(0, {});

  const auto name = LanguageManager::GetTextByKey(general.MarkName);
  Txt_WarCurName->setText(fmt::format("{}+{}", name, now));
  Txt_WarAdvName->setText(fmt::format("{}+<color=#88FF62>{}</color>", name, now + 1));

  const auto before = row->at(now), after = row->at(now + 1);
  const struct {
    const char* name;
    int now, then;
  } values[]{
      {"LangWarrior_83", row->skillLevels(now), row->skillLevels(now + 1)},
      {"Equip_info_attack", int(before.Atk), int(after.Atk)},
      {"Equip_info_defence", int(before.Def), int(after.Def)},
      {"Equip_info_clevers", int(before.Inte), int(after.Inte)},
      {"LangIns_20190628_001", WarriorHelper::GetUnlockGiftCount(general.ConfigId, now), WarriorHelper::GetUnlockGiftCount(general.ConfigId, now + 1)},
  };
  values_.show(int(std::size(values)), [&](SolCompare& line, int index) { line.show(values[index].name, values[index].now, values[index].then); });

  const auto cost = row->costAfter(now);
  screen.showPrice(*Txt_ConsumeMoneyNum, cost.silver);
  materials_.show(cost.generals, CreateTheSamemateral(general));
}

void AdvanceTab::Btn_AdvancedClick() {
  if (!materials_.complete()) return;
  const auto advance = [this, id = general().Id, used = materials_.ids()] {
    before_ = general();
    GameMsgHandler::SendWarriorAdvance(id, used);
  };
  if (!materials_.anyBound()) return advance();
  MainManager::UI().ShowPopUp("binding_tips", ePopUpType::TypeCancelOK, [self = Ref(&screen), advance] {
    if (self && self->general()) advance();
  });
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::advance(Page_General& screen) { return std::make_unique<AdvanceTab>(screen); }
