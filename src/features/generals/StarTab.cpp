// One star more: for it go as many generals as he has stars, each with as many stars as he.
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "data/ConfigUtil.h"
#include "data/UserDataManagerClient.h"
#include "data/tables/warriors.h"
#include "features/generals/MaterialChoice.h"
#include "features/generals/SolCompare.h"
#include "handlers/Warrior.h"
#include "ui/Page_help.h"
#include "ui/item_looks.h"

namespace {

class StarTab : public GeneralPanel {
public:
  explicit StarTab(Page_General& screen) : GeneralPanel(screen, EGeneralToggle::WarriorRisingStar) {}

  void load() override {
    materials_.load([this] { UIDataManager::setButtonEnable(*Btn_UpgradeStar, materials_.complete()); });
    screen.setOnClick(
        [this] {
          if (!materials_.complete()) return;
          before_ = general();
          GameMsgHandler::SendWarriorStar(before_.Id, materials_.ids());
        },
        Btn_UpgradeStar);
    screen.setOnClick([] { Page_help::Open("90100406"); }, Btn_UpgradeConditions);
    screen.listen(DispatcherName::UI_G2C_Warrior_Star, [this](const Payload&) {
      screen.GeneralDataCallback();
      screen.Tran_UpgradedStarSuccess->SetSuccessData(SuccessType::升星, before_, general());
    });
  }

  void open(const CLS_WarriorInfo& general) override {
    materials_.clear();
    show(general);
  }
  void show(const CLS_WarriorInfo& general) override;

private:
  static constexpr char group[] = "Tran_HeroInfo/Tran_Cultivate/Tran_UpgradeStar";
  static std::string path(std::string_view control) { return fmt::format("{}/{}", group, control); }

  Tran Tran_showUpgradeStar{&screen, path("Tran_showUpgradeStar")}, Tran_UpgradeStarMax{&screen, path("Tran_UpgradeStarMax")};
  RowTemplate<SolTrivaldWarriorStars> starBefore_{&screen, path("Tran_showUpgradeStar/Tran_UpgradeStarBefor/Sol_star")};
  RowTemplate<SolTrivaldWarriorStars> starAfter_{&screen, path("Tran_showUpgradeStar/Tran_UpgradeStarlater/Sol_star")};
  RowTemplate<SolCompare> Sol_Compare{&screen, path("Tran_showUpgradeStar/Tran_Compare/Sol_Compare")};
  Tran Tran_CanUpgradeStar{&screen, path("Tran_CanUpgradeStar")};
  Text Txt_UPSTConsumeMoneyNum{&screen, path("Tran_CanUpgradeStar/Txt_UPSTConsumeMoneyNum")};
  Button Btn_UpgradeStar{&screen, path("Tran_CanUpgradeStar/Btn_UpgradeStar")};
  Button Btn_UpgradeConditions{&screen, path("Tran_showUpgradeStar/Btn_UpgradeConditions")};
  Text Tran_CantUpgradeStar{&screen, path("Tran_CantUpgradeStar")};
  MaterialChoice materials_{screen, group, &WarriorData::UpgradedStarMateralList};

  Rows<SolTrivaldWarriorStars> before{starBefore_}, after{starAfter_};
  Rows<SolCompare> values_{Sol_Compare};
  CLS_WarriorInfo before_;

  static WarriorList CreateTheSamemateralUpgradeStar(const CLS_WarriorInfo& general);
};

WarriorList StarTab::CreateTheSamemateralUpgradeStar(const CLS_WarriorInfo& general) {
  WarriorList all;
  for (const auto& one : UserDataManagerClient::GetWarriorData())
    if (one->Id != general.Id && one->Satr == general.Satr && !one->Lock) all.push_back(one);
  return UIDataManager::SetWarriorSort(all, true, WarriorMeterialType::LStar);
}

void StarTab::show(const CLS_WarriorInfo& general) {
  const int stars = general.Satr;
  const auto* row = ConfigUtil::mConfigWarriorStarData[general.ConfigId];
  const auto* cost = ConfigUtil::mConfigWarriorStarCostData[stars];
  const bool rises = row && cost && stars < row->StarLvMax;
  const bool ready = rises && general.Level >= cost->levelLimit;
  Tran_showUpgradeStar.setActive(rises);
  Tran_UpgradeStarMax.setActive(!rises);
  Tran_CanUpgradeStar.setActive(ready);
  Tran_CantUpgradeStar.setActive(rises && !ready);
  if (!rises) return materials_.show(0, {});

  before.show(stars, [](auto&, int) {});
  after.show(stars + 1, [](auto&, int) {});
  const auto* next = ConfigUtil::mConfigWarriorStarCostData[stars + 1];
  const auto now = row->at(stars), then = row->at(stars + 1);
  const struct {
    const char* name;
    int now, then;
  } values[]{
      {"LangIns_0222_26", cost->levelLimit, next ? next->levelLimit : cost->levelLimit},
      {"Equip_info_attack", int(now.Atk), int(then.Atk)},
      {"Equip_info_defence", int(now.Def), int(then.Def)},
      {"Equip_info_clevers", int(now.Inte), int(then.Inte)},
  };
  values_.show(int(std::size(values)), [&](SolCompare& line, int index) { line.show(values[index].name, values[index].now, values[index].then); });
  Tran_CantUpgradeStar->setText(Util::StringFormat("General_starLevel", cost->levelLimit));
  screen.showPrice(*Txt_UPSTConsumeMoneyNum, cost->Cost);
  materials_.show(ready ? stars : 0, CreateTheSamemateralUpgradeStar(general));
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::star(Page_General& screen) { return std::make_unique<StarTab>(screen); }
