// Who he is: his picture, name, arm, side and stars, and how strong he is.
#include "app/DispatcherName.h"
#include "app/MusicManager.h"
#include "app/sound_keys.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/tables/warriors.h"
#include "data/warrior_lists.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/PowerNumberChange.h"
#include "features/generals/ShowModelContrl.h"
#include "handlers/Warrior.h"
#include "resources/LoadSpriteManager.h"
#include "ui/Rows.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/warrior_looks.h"

namespace {

class GeneralHead : public GeneralPanel {
public:
  using GeneralPanel::GeneralPanel;

  void load() override {
    screen.setOnClick([this] { GameMsgHandler::Send_C2G_Warrior_Lock(general().Id); }, Btn_Lock);
    screen.setOnClick([this] { Img_QualificationTips.setActive(true); }, Img_Qualification);
    screen.setOnClick([this] { Img_QualificationTips.setActive(false); }, Img_QualificationTips);
    screen.listen(DispatcherName::UI_General_LockHero, [this](const Payload&) { LockHeroCallback(); });
  }

  void open(const CLS_WarriorInfo& general) override {
    power->show(general.CombatPower);
    if (const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId]) figure->CreatModel(*row);
    show(general);
  }

  void show(const CLS_WarriorInfo& general) override;

private:
  Control<ShowModelContrl> figure{&screen, "Tran_Hero/Tran_Figure"};
  Image Img_NameJobIcon{&screen, "Tran_Hero/Tran_Name/Img_NameJobIcon"}, Img_Country{&screen, "Tran_Hero/Tran_Name/Img_Country"};
  Text Txt_Name{&screen, "Tran_Hero/Tran_Name/Txt_Name"};
  Button Btn_Lock{&screen, "Tran_Hero/Btn_Lock"};
  Image Img_Lock{&screen, "Tran_Hero/Btn_Lock/Img_Lock"};
  RowTemplate<SolTrivaldWarriorStars> Sol_star{&screen, "Tran_Hero/Tran_power/Tran_star/Sol_star"};
  Control<PowerNumberChange> power{&screen, "Tran_Hero/Tran_power/Tran_Score"};
  Image Img_Qualification{&screen, "Tran_Hero/Img_Qualification"};
  Text Txt_Qualification{&screen, "Tran_Hero/Img_Qualification/Txt_Qualification"};
  Image Img_QualificationTips{&screen, "Img_QualificationTips"};

  Rows<SolTrivaldWarriorStars> stars_{Sol_star};

  void LockHeroCallback();
};

void GeneralHead::show(const CLS_WarriorInfo& general) {
  power->DoChange(general.CombatPower);
  auto& sprites = MainManager::LoadSprite();
  sprites.setImageSprite(*Img_Lock, general.Lock ? "ui/lock" : "ui/unlock");
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  if (!row) return;
  sprites.setImageSprite(*Img_NameJobIcon, soldiersSmallIcon(row->Job));
  static constexpr std::array countries{"country_wei", "country_shu", "country_wu"};
  const bool serves = row->Force >= 1 && row->Force <= int(countries.size());
  Img_Country.setActive(serves);
  if (serves) sprites.setImageSprite(*Img_Country, countries[std::size_t(row->Force - 1)]);
  Txt_Name->setText(LanguageManager::GetTextByKey(row->Name) +
                    (general.AdvanceLv >= 1 ? "+" + std::to_string(general.AdvanceLv) : ""));
  Txt_Name->setColor(TextColorManager::GetColorByQuality(row->Quality));
  Txt_Qualification->setText(std::to_string(row->Grade));
  const auto* growth = ConfigUtil::mConfigWarriorStarData[general.ConfigId];
  stars_.show(growth ? growth->StarLvMax : 0,
              [&](SolTrivaldWarriorStars& star, int index) { star.Img_star.setActive(index < general.Satr); });
}

// News of him have come before.
void GeneralHead::LockHeroCallback() {
  const bool locked = general().Lock;
  MainManager::Music().Play(locked ? UIResidentSound::generals_ui_lock : UIResidentSound::generals_ui_unlock);
  MainManager::UI().setHurryPrompt(locked ? "WarriorLockon" : "WarriorLockoff");
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::head(Page_General& screen) { return std::make_unique<GeneralHead>(screen); }
