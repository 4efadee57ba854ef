/*
 * Turns one G2C_Bank_WarZone answer into the whole view: damage by country, attempts left,
 * strongholds, treasury and award boxes. show first stores the answer in `data`, and the other
 * methods and the click handlers read it from there. The last entry of ListWarZone is the
 * treasury, which opens when the Hp of all entries before it is 0. The answer to a claimed award
 * replaces only the box states in `data` and redraws the boxes. Scrolling runs separately in
 * onUpdate.
 */
#include "features/changan/SnatchWarZone.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/row_name.h"
#include "data/server_clock.h"
#include "data/tables/countries.h"
#include "engine/engine.h"
#include "handlers/Bank.h"
#include "net/Refused.h"
#include "net/current_request.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"

using LanguageManager::GetTextByKey;

namespace {

constexpr std::array campLooks{5, 6, 6, 6, 5, 6, 5, 6, 6, 7, 8};  // image numbers: ten strongholds, then the treasury
// The treasury has a fixed slot, the last one, however many strongholds the server lists.
constexpr std::size_t treasurySlot = campLooks.size() - 1;

}  // namespace

// `index` is the slot and only selects the image; everything else comes from the zone. Without a
// config row, the slot keeps its earlier look.
void SolStronghold::SetTreasureTheDefendersData(int index, const CLS_WarZoneInfo& zone) {
  const auto* row = ConfigUtil::mConfigBankNewData[zone.ConfigID];
  if (!row) return;
  const bool captured = zone.BankDefend == EBankDefend::已攻陷, open = captured || zone.BankDefend == EBankDefend::已解锁;
  Txt_Name.say(row->Name);
  Img_Camp.show(fmt::format("ui_cadb_yingdi{}", campLooks.at(std::size_t(index))), true);
  Img_Camp->setColor(captured ? Color{64, 64, 64} : Color::white);
  Img_Camp->setHit(!captured);
  // A state that is neither captured nor one of the two lock states shows the lock only if the
  // stronghold has a Prepose. For the treasury, showStrongholds overrides the lock afterwards.
  Img_Lock.setActive(zone.BankDefend == EBankDefend::未解锁 || (!open && row->Prepose != 0));
  Img_Pass.setActive(captured);
}

// The bar shows the country's share: 300 of 1200 gives 0.25. A total of 0 gives an empty bar
// instead of a division by zero. The player's own country gets the yellow bar, others the blue
// one.
void SolCountryDamage::show(const CLS_BankCountryTop& country, std::int64_t total, bool own) {
  Txt_CountryName.show(nameOf(ConfigUtil::mConfigCountryData[country.Countryid]));
  Txt_CountryName->setColor(TextColorManager::GetColorByIndex(own ? 5 : textColor::white));
  Img_Countryslider_Blue.setActive(!own);
  Img_Countryslider_Yellow.setActive(own);
  (own ? Img_Countryslider_Yellow : Img_Countryslider_Blue)->setValue(total > 0 ? float(country.HurtHp) / float(total) : 0);
  Txt_Countrydamage.show(fmt::format("{}/{}", country.HurtHp, total));
}

void SnatchWarZone::OnLoadedUIObj() {
  for (const auto& slot : Tran_Slots->children()) {
    auto& stronghold = Sol_Stronghold.make(*slot);
    // The order of the children of Tran_Slots defines the slot numbers. The size is read before
    // push_back, so the first slot gets 0.
    setOnClick([this, index = strongholds_.size()] { Img_TreasureTheDefendersClick(index); }, stronghold.Img_Camp);
    strongholds_.push_back(stronghold);
  }
  setOnClick([this] { scrollTo(0); }, Img_TreasuretheDefendersSkipL);
  setOnClick([this] { scrollTo(1); }, Img_TreasuretheDefendersSkip);
  setOnClick([this] { Tran_AwardsShow.setActive(true); }, Img_TreasuretheDefendersbox);
  setOnClick([this] { closeWindows(); }, Btn_AwardsClose);
  listen(&SnatchWarZone::ReceiveG2C_Bank_WarZoneAward);
  listen([](const Refused& refused) {  // another player may have conquered the stronghold
    if (refused.of<G2C_Bank_WarZoneFight>()) GameMsgHandler::SendBankWarZone();
  });
}

bool SnatchWarZone::closeWindows() {
  // Read before the windows are hidden; afterwards the result would be false in every case.
  const bool open = Tran_AwardsShow.node().active() || Tran_CheckpointInformation.node().active();
  Tran_AwardsShow.setActive(false);
  Tran_CheckpointInformation.setActive(false);
  return open;
}

void SnatchWarZone::onUpdate() {
  constexpr float near = 0.001f, pace = 14;
  float at = Scrb_Treasure->position().x;
  if (scrollTarget_) {
    // Covers a share of the remaining distance that depends on the elapsed time, so the speed is
    // the same at any frame rate. With 0.05 s, exp(-0.7) is about 0.5: on the way from 0 to 1, the
    // road moves to about 0.5, then 0.75.
    at = std::lerp(*scrollTarget_, at, std::exp(-pace * float(engine().deltaTime())));
    // The curve alone would never quite arrive. Close to the target, the position snaps to it and
    // the target is cleared, which lets the player scroll freely again.
    if (std::abs(at - *scrollTarget_) <= near) at = *std::exchange(scrollTarget_, {});
    Scrb_Treasure->setHorizontalPosition(at);
  }
  Img_TreasuretheDefendersSkipL.setActive(at > near);
  Img_TreasuretheDefendersSkip.setActive(at < 1 - near);
}

void SnatchWarZone::show(const G2C_Bank_WarZone& answer) {
  constexpr int countries = 3;
  data = answer;
  // Sorted by ID so that the countries keep their rows when their damage changes.
  std::ranges::stable_sort(data.ListContribution, {}, &CLS_BankCountryTop::Countryid);
  const DamageBoxes boxes(data);
  countries_.show(std::min(int(data.ListContribution.size()), countries), [&](SolCountryDamage& row, int index) {
    const auto& country = data.ListContribution[std::size_t(index)];
    row.show(country, boxes.GetTotalDamage(), country.Countryid == data.CountryId);
  });
  showChallenges();
  showStrongholds();
  announceTreasuryFall();
  LoadBox(boxes);
}

// Shows a message if the treasury has fallen: at the last check today, the player could attack it, but now he can't.
void SnatchWarZone::announceTreasuryFall() const {
  const auto today = UIDataManager::ServerDateTime().Date();
  // Stores the new state and returns the old one, so the message appears once: the next call finds
  // DateTime(0). Comparing dates keeps a treasury that was open yesterday from causing a message
  // today.
  const auto before = std::exchange(SnatchData::Instance().TreasuryOpenOn, TreasureCanAtk() ? today : DateTime(0));
  if (before == today && !TreasureCanAtk()) prompt("ChangAn_TreasuryFell");
}

void SnatchWarZone::showChallenges() {
  SnatchData::Instance().ChallengesLeft = data.Ticks;
  Txt_TreasureTheDefendersChallengersNum.say("ChangAn_challengesLeft", data.Ticks);
  if (data.RecoveryTime < 1) return Txt_TreasureTheDefenderstime.say("00:00");
  constexpr int leeway = 10;  // extra seconds, so that the server has restored the attempt when the countdown ends
  // If 60 seconds remain, the countdown starts at 70.
  Txt_TreasureTheDefenderstime.count(data.RecoveryTime / ticksPerSecond + leeway, {.type = TimeState::MM_SS, .words = false});
}

// Shows the strongholds along the road, and the treasury at the end of the road.
void SnatchWarZone::showStrongholds() {
  const auto& zones = data.ListWarZone;
  for (std::size_t i = 0; i < strongholds_.size(); ++i) {
    // With 5 entries, slots 0 to 3 show the strongholds, slots 4 to 9 are hidden, and slot 10
    // shows entry 4, the treasury. An empty list hides all slots.
    const bool there = i == treasurySlot ? !zones.empty() : i + 1 < zones.size();
    strongholds_[i]->node().setActive(there);
    if (there) strongholds_[i]->SetTreasureTheDefendersData(int(i), i == treasurySlot ? zones.back() : zones[i]);
  }
  const bool open = TreasureCanAtk();
  Tran_CheckpointInformation->update(zones);
  // Must follow the loop, which sets the lock and the clickability from BankDefend. For the
  // treasury, the fall of the strongholds counts instead.
  strongholds_.at(treasurySlot)->Img_Lock.setActive(!open);
  strongholds_.at(treasurySlot)->Img_Camp->setHit(open);
  Img_CountrysliderAtk.setActive(open);
  if (const auto* treasury = open ? ConfigUtil::mConfigBankNewData[zones.back().ConfigID] : nullptr)
    Img_CountrysliderAtk->show(zones.back().Hp, treasury->TotalHp);
}

bool SnatchWarZone::TreasureCanAtk() const {
  const auto& zones = data.ListWarZone;
  // The check for an empty list also protects `end() - 1`. If the treasury is the only entry, no
  // stronghold stands before it and it is open.
  return !zones.empty() && std::all_of(zones.begin(), zones.end() - 1, [](const auto& zone) { return zone.Hp == 0; });
}

void SnatchWarZone::Img_TreasureTheDefendersClick(std::size_t index) {
  const auto& zones = data.ListWarZone;
  // The treasury is attacked directly, without the information window. back() needs a filled list;
  // with an empty one, this slot is hidden.
  if (index == treasurySlot) return SnatchCheckpoint::attack(zones.back(), SnatchType::treasury);
  const auto* row = ConfigUtil::mConfigBankNewData[zones.at(index).ConfigID];
  if (!row) return;
  // A stronghold opens its window when the one named by Prepose has no Hp left. If no entry has
  // that ConfigID, nothing has to fall first.
  const auto before = std::ranges::find(zones, row->Prepose, &CLS_WarZoneInfo::ConfigID);
  if (before == zones.end() || before->Hp <= 0) Tran_CheckpointInformation->show(zones[index], *row);
}

void SnatchWarZone::LoadBox(const DamageBoxes& boxes) {
  Sld_Box->setValue(boxes.progress());
  boxes_.show(boxes.count(), [&](SolChangAnBox& box, int index) {
    // Spreads the boxes evenly over the bar: five boxes stand at 0, 0.25, 0.5, 0.75 and 1. A
    // single box stands at the right end, which also avoids dividing by 0.
    const float place = boxes.count() > 1 ? float(index) / float(boxes.count() - 1) : 1;
    box.node().changeRect([place](Rect& rect) { rect.anchorMin = rect.anchorMax = {place, 0.5f}; });
    box.InitData(boxes.row(index), boxes.GetBoxState(index));
  });
  Tran_AwardsShow->SetBankWarZoneAwardState(boxes);
}

void SnatchWarZone::ReceiveG2C_Bank_WarZoneAward(const G2C_Bank_WarZoneAward& answer) {
  data.ListWelfareState = answer.ListWelfareState;
  // Must come before playOpening, because the redraw hides the opening effect of every box.
  LoadBox(DamageBoxes(data));
  if (const auto claimed = currentRequest<C2G_Bank_WarZoneAward>()) Tran_AwardsShow->playOpening(claimed->ConfigID);
  MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
}
