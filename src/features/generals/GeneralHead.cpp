// Panel with the general's 3D model, name, troop type, country, stars and combat power.
#include "app/prompt.h"
#include "data/arms.h"
#include "data/tables/warriors.h"
#include "features/generals/GeneralPanel.h"
#include "features/generals/PowerNumberChange.h"
#include "features/generals/ShowModelContrl.h"
#include "features/generals/general_looks.h"
#include "handlers/Warrior.h"
#include "resources/MusicManager.h"
#include "resources/sound_keys.h"
#include "ui/SolTrivaldWarriorStars.h"
#include "ui/TextColorManager.h"

namespace {

// Presents the selected general and reacts to changes of his lock, power and level. open() handles
// a newly selected general: it sets the power and changes the 3D model if needed, then calls
// show(). Later updates call show() alone, which compares the data with what was last displayed. A
// tap on a lock only sends a request, and the message appears once show() sees the new state.
class GeneralHead : public GeneralPanel {
public:
  using GeneralPanel::GeneralPanel;

  void load() override {
    // The two lock images send the same request, which carries no desired state, only the
    // general's id.
    for (auto* lock : {&Btn_Lock.node(), &Img_Lock.node()})
      screen.setOnClick([this] { GameMsgHandler::Send_C2G_Warrior_Lock(general().Id); }, *lock);
    screen.setOnClick([this] { screen.Img_QualificationTips.setActive(true); }, screen.Img_Qualification);
    screen.setOnClick([this] { screen.Img_QualificationTips.setActive(false); }, screen.Img_QualificationTips);
    screen.listen<G2C_Warrior_NotifyLevelUp>([this] {
      MainManager::Music().Play(UIResidentSound::generals_ui_levelup);
      figure->playAtFeet("eff_ui_renwushengji");
    });
  }

  void open(const CLS_WarriorInfo& general) override {
    // Gives the power display the new general's value before show() passes the same value to
    // DoChange. Without this, the gap between two generals would count as a change of power.
    power->show(general.CombatPower);
    const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
    // std::exchange stores the new id and returns the old one, so the model is built only if they
    // differ. Two generals with the same ConfigId share one model, and returning to the tab
    // doesn't rebuild it.
    if (row && std::exchange(figureOf_, row->Id) != row->Id) figure->CreatModel(*row);
    show(general);
  }

  void show(const CLS_WarriorInfo& general) override;

private:
  Widget<ShowModelContrl> figure{&screen, "Tran_Hero/Tran_Figure"};
  Image Btn_Lock{&screen, "Tran_Hero/Btn_Lock"}, Img_Lock{&screen, "Tran_Hero/Tran_Name/Img_Lock"};
  StarRow stars_{&screen, "Tran_Hero/Tran_power/Tran_star"};
  Widget<PowerNumberChange> power{&screen, "Tran_Hero/Tran_power/Tran_Score"};

  std::int32_t figureOf_ = 0;           // ConfigWarrior::Id of the general whose 3D model is shown
  std::pair<std::int64_t, bool> lock_;  // CLS_WarriorInfo::Id and Lock of the shown general

  void LockHeroCallback();
};

void GeneralHead::show(const CLS_WarriorInfo& general) {
  power->DoChange(general.CombatPower);
  // The server can send the new state before or after G2C_Warrior_Lock.
  const auto [id, locked] = std::exchange(lock_, {general.Id, general.Lock});
  // The id must match too, or selecting another general would look like a change of lock. Going
  // from general 7 unlocked to general 8 locked stays silent, while 7 unlocked to 7 locked gives
  // the message.
  if (id == general.Id && locked != general.Lock) LockHeroCallback();
  Btn_Lock.show(general.Lock ? "ui_wj_icon_suo" : "ui_wj_icon_suokai");
  Img_Lock.show(general.Lock ? "ui_wj_suo1" : "ui_wj_suo2");
  const auto* row = ConfigUtil::mConfigWarriorData[general.ConfigId];
  // Power and lock don't need the table row and are already updated here. Without a row, the
  // remaining controls keep their previous content.
  if (!row) return;
  screen.Img_Portrait.show(row->SmallIcon);
  screen.Img_NameJobIcon.show(soldierArm(row->Job).largeIcon);
  screen.Img_Country.show(getIconStringByForceType(row->Force));
  const std::string_view frame = GetWarriorQualificationFrameBgNameByQuailty(row->Quality);
  // Uses a general frame if there is no special one for this quality.
  screen.Img_Qualification.show(frame.empty() ? "general_grade" : frame);
  screen.Txt_Name.say(row->Name);
  screen.Txt_Name->setColor(TextColorManager::GetColorByQuality(row->Quality));
  screen.Txt_Qualification.show(row->Grade);
  stars_.showForGeneral(general.ConfigId, general.Satr);
}

// Tells the player whether the general is now locked. A locked general can't be sold or used up.
void GeneralHead::LockHeroCallback() {
  // Reads the state from the selected general, so call this only after his data has changed.
  const bool locked = general().Lock;
  MainManager::Music().Play(locked ? UIResidentSound::generals_ui_lock : UIResidentSound::generals_ui_unlock);
  prompt(locked ? "WarriorLockon" : "WarriorLockoff");
}

}  // namespace

std::unique_ptr<GeneralPanel> panels::head(Page_General& screen) { return std::make_unique<GeneralHead>(screen); }
