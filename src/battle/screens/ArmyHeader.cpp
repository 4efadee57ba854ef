/*
 * Keeps both sides' figures current through events, and the clock and inspirations through a call
 * in each frame. An inspiration enters InspireList when its event arrives, is counted down there
 * and leaves when its time is up. Its remaining share drives the bar and the fire on it. Loading
 * draws both sides once, so they don't have to wait for the first event.
 */
#include "battle/screens/ArmyHeader.h"

#include "app/CommonTool.h"
#include "app/DispatcherName.h"
#include "app/Util.h"
#include "battle/control/BattleData.h"
#include "battle/control/BattleManager.h"
#include "battle/units/Formation.h"
#include "battle/view/camp_colours.h"
#include "data/ConfigUtil.h"
#include "data/tables/skills.h"
#include "engine/engine.h"
#include "resources/MusicManager.h"
#include "resources/ResourceManager.h"

using Battle::BattleCamp;

namespace {

// From 100,000 on, only whole units of 10,000 are shown and the rest is cut off: 123,456 becomes
// 12 plus the suffix, while 99,999 stays in full.
std::string GetSortPower(int power) {
  return power < 100'000 ? std::to_string(power)
                         : std::to_string(power / 10'000) + LanguageManager::GetTextByKey("LangIns_20190628_049");
}

}  // namespace

void ArmyHeader::load() {
  screen.listen(DispatcherName::UI_Battle_ArmyChange_Event, [this](const Ref<Formation>& army) {
    if (army) onLoadrEncounterWarHpProgress(army->camp());
  });
  screen.listen(DispatcherName::UI_Battle_OnInspireStart,
                [this](const InspireStart& start) { AutoInspireStart(start.camp, start.buffId); });
  for (const auto camp : {BattleCamp::CampBlue, BattleCamp::CampYellow}) {
    onLoadrEncounterWarHpProgress(camp);
    SetInspireValue(camp, 0);
    Node& bar = side(camp).inspired.node();
    // The fire becomes a child of the bar, which is where SetInspireValue looks for it. If it
    // can't be loaded, the bar works without it.
    ResourceManager::LoadUIEffect("eff_ui_nuqi_ranshao", bar, [&bar](Node* fire) {
      if (!fire) return;
      fire->setParent(bar, Keep::LocalPlace);
      fire->setActive(false);
    });
    side(camp).buff->setText("");
  }
  showTime();
}

void ArmyHeader::update() {
  showTime();
  OnUpdateUIEffect();
}

void ArmyHeader::showTime() const {
  // Once the time is up, the last text stays.
  if (const float left = BattleManager::Instance->TimeCtr.CurrentTime(); left > 0)
    screen.Txt_BattleTime.show(BattleData::TransTimeSecondIntToString(left));
}

void ArmyHeader::onLoadrEncounterWarHpProgress(BattleCamp camp) const {
  const auto* army = BattleManager::Instance ? BattleManager::Instance->GetArmyData(camp) : nullptr;
  if (!army) return;
  const int hp = army->mArmyHp(), most = army->mArmyMax();
  // A maximum of 0 gives an empty bar instead of a division by zero.
  side(camp).hp->setFill(most ? float(hp) / float(most) : 0);
  side(camp).hpNumber->setText(std::to_string(hp));
  // The player's own army is marked only in battles between players.
  const bool marked =
      BattleManager::Instance->gPvxCtr->rules.betweenPlayers && army == BattleManager::Instance->GetSlefArmyData();
  const auto name = marked ? Util::StringFormat("Battle_OwnArmy", army->ArmyName) : army->ArmyName;
  side(camp).name->setText(
      Util::StringFormat("tips_zhandou_desc_003", name, GetSortPower(army->mCombatPowerMax), coloursOf(camp).name));
}

void ArmyHeader::AutoInspireStart(BattleCamp camp, int buffId) {
  const auto* buff = ConfigUtil::mConfigBuffData[buffId];
  if (!buff) return;
  // Both times start equal, so the share begins at 1. MaxTime then stays fixed as the divisor.
  InspireList.push_back({camp, buff->Time, buff->Time});
  SetInspireValue(camp, 1);
  MainManager::Music().Play("battle_inspire");
  CommonTool::SetString(*side(camp).buff, buff->Desc);
}

void ArmyHeader::OnUpdateUIEffect() {
  for (auto& inspired : InspireList) {
    inspired.DownTime -= engine().deltaTime();
    // With a MaxTime of 10, the bar stands at 0.6 after 4 seconds. The last frame can overshoot,
    // so the share is kept from going below 0.
    SetInspireValue(inspired.camp, std::max(float(inspired.DownTime / inspired.MaxTime), 0.f));
    if (inspired.DownTime <= 0) side(inspired.camp).buff->setText("");
  }
  // Expired entries are removed after the loop, since erasing inside it would invalidate its
  // iterators.
  std::erase_if(InspireList, [](const InspireUI& inspired) { return inspired.DownTime <= 0; });
}

// Shows how long the side is still inspired (strengthened), as a bar with a fire effect at its end. `left`: remaining share of
// the time, from 1 to 0.
void ArmyHeader::SetInspireValue(BattleCamp camp, float left) const {
  const auto& bar = side(camp).inspired;
  bar->setFill(left);
  for (const auto& fire : bar.node().children()) {
    fire->setActive(left > 0);
    // The offset counts from the middle of the bar and is mirrored for the blue side. With a width
    // of 200 and 0.75 left, the fire stands at 50, or at -50 for blue.
    fire->setPosition({(left - 0.5f) * bar.node().size().x * (camp == BattleCamp::CampBlue ? -1.f : 1.f), 0, 0});
  }
}
