// Tab where the player gives a general another star and uses up other generals for it. A general with two stars, for example,
// needs two others with two stars each.
#include "data/UserDataManagerClient.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "features/generals/Com_SynWarSucceed.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/MaterialChoice.h"
#include "features/generals/SolCompare.h"
#include "features/generals/experience.h"
#include "handlers/Warrior.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"

namespace {

// Connects the star controls of the screen with the choice of materials. show() works out whether
// the general can rise and which others can be used up for him, the action given to materials_ in
// load() sends the request, and the server's answer opens the result page. `before_` links the
// last two steps.
class StarTab : public GeneralPanel {
public:
  explicit StarTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorRisingStar) {}

  void load() override {
    materials_.load([this] {
      // Keeps a copy of the general as he is before the request, because the result page compares
      // him with his new state.
      before_ = general();
      GameMsgHandler::SendWarriorStar(before_.Id, materials_.ids());
    });
    screen.setOnClick([] { Page_help::Open("90100405"); }, screen.Btn_UpgradeResult);
    screen.setOnClick([] { Page_help::Open("90100406"); }, screen.Btn_UpgradeConditions);
    screen.listen<G2C_Warrior_Star>([this] {
      MainManager::Music().Play(CreateRoleGuide::createRole_shengXingSuccessed);
      // The inner function holds its own copy of `before_`, so a later request that overwrites the
      // member can't change what this result page shows.
      screen.whenChanged(before_, [before = before_](const auto& after) {
        MainManager::OpenUI().OpenWith("Page_WarClearing", WarClearing{before, after, "General_starred"});
      });
    });
  }

  void open(const CLS_WarriorInfo& general) override {
    // Drops the materials chosen for the general who was open before. show() doesn't do this
    // itself, so opening another general has to go through here.
    materials_.clear();
    show(general);
  }
  void show(const CLS_WarriorInfo& general) override;

private:
  static constexpr char group[] = "Tran_HeroInfo/Tran_Cultivate/Tran_UpgradeStar";
  static std::string path(std::string_view control) { return fmt::format("{}/{}", group, control); }

  StarRow Tran_UpgradeStarBefor{&screen, path("Tran_showUpgradeStar/Tran_UpgradeStarBefor")};
  StarRow Tran_UpgradeStarlater{&screen, path("Tran_showUpgradeStar/Tran_UpgradeStarlater")};
  RowTemplate<SolCompare> Sol_Compare{&screen, path("Tran_showUpgradeStar/Tran_Compare/Sol_Compare")};
  Text Tran_CantUpgradeStar{&screen, path("Tran_CantUpgradeStar")};
  // The control names are given relative to `group`. `marked` names the list in WarriorData that
  // belongs to this tab; other lists there serve other screens.
  MaterialChoice materials_{screen,
                            {.group = group,
                             .act = "Tran_CanUpgradeStar/Btn_UpgradeStar",
                             .confirm = "Btn_CloseUpgradeStarchoose",
                             .close = "Btn_CloseUpgradeConditionChoose",
                             .nobody = "General_noPeer",
                             .marked = &WarriorData::UpgradedStarMateralList}};

  // Must stay below Sol_Compare: members are constructed in the order of declaration, and the rows
  // are built from that template.
  Rows<SolCompare> values_{Sol_Compare};
  CLS_WarriorInfo before_;

  static WarriorList CreateTheSamemateralUpgradeStar(const CLS_WarriorInfo& general);
};

// Candidates have exactly as many stars as the general, aren't locked and aren't the general
// himself. For a general with three stars, an unlocked one with three stars is listed, but one
// with two or four isn't.
WarriorList StarTab::CreateTheSamemateralUpgradeStar(const CLS_WarriorInfo& general) {
  WarriorList all;
  for (const auto& one : UserDataManagerClient::GetWarriorData())
    if (one->Id != general.Id && one->Satr == general.Satr && !one->Lock) all.push_back(one);
  return UIDataManager::SetWarriorSort(all, true, WarriorMeterialType::LStar);
}

void StarTab::show(const CLS_WarriorInfo& general) {
  const int stars = general.Satr;
  const auto* row = ConfigUtil::mConfigWarriorStarData[general.ConfigId];
  const auto* cost = ConfigUtil::mConfigWarriorStarCostData.find(stars);
  const int needed = levelLimit(stars);
  // Rising needs a star row for the general, a cost entry for his present stars and a star count
  // below his own maximum. If one of these is missing, the tab shows the same view as for a
  // general with all his stars.
  const bool rises = row && cost && stars < row->StarLvMax;
  // The general must also have reached the level limit of his present stars. Until then the tab
  // shows the required level in place of the upgrade controls.
  const bool ready = rises && general.Level >= needed;
  screen.Tran_showUpgradeStar.setActive(rises);
  screen.Tran_UpgradeStarMax.setActive(!rises);
  screen.Tran_CanUpgradeStar.setActive(ready);
  Tran_CantUpgradeStar.setActive(rises && !ready);
  // Has to come before the lines below, which use `row` and `cost` without testing them for null.
  if (!rises) return materials_.show(0, {});

  Tran_UpgradeStarBefor.show(stars);
  Tran_UpgradeStarlater.show(stars + 1);
  // The present values are read from entry 1 at the lowest, even for a general without stars. With
  // three stars, the row compares entries 3 and 4.
  const auto now = row->at(std::max(stars, 1)), then = row->at(stars + 1);
  // The first row compares level limits, the others the attributes, which are cut to whole numbers
  // for display.
  showValues(values_, {{"LangIns_0222_26", needed, levelLimit(stars + 1)},
                       {"LangIns_0222_27", int(now.Atk), int(then.Atk)},
                       {"LangIns_0222_28", int(now.Def), int(then.Def)},
                       {"LangIns_0222_29", int(now.Inte), int(then.Inte)}});
  Tran_CantUpgradeStar.say("General_starLevel", needed);
  screen.showPrice(*screen.Txt_UPSTConsumeMoneyNum, cost->Cost);
  // The number of materials equals the star count, so a general with three stars needs three. It
  // is 0 while his level is too low, though the candidates are still passed on.
  materials_.show(ready ? stars : 0, CreateTheSamemateralUpgradeStar(general));
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::star(Page_General& screen) { return std::make_unique<StarTab>(screen); }
