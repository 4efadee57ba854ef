/*
 * Shows the country's targets as stages on a bar, with details of the selected one.
 * RefreshCountryTargetInfo() builds OurTarget from the config table and the states in
 * CountryManager, sets the bar, and passes an index to ClickState(). ClickState() stores that
 * index in selected_ and redraws both the stages and the details, and the award button later acts
 * on the same index.
 */
#include "features/country/CountryTargets.h"

#include <algorithm>

#include "data/LanguageManager.h"
#include "data/tables/countries.h"
#include "data/tables/wars.h"
#include "handlers/Country.h"
#include "net/current_request.h"
#include "stores/CountryManager.h"
#include "ui/TextColorManager.h"
#include "ui/item_looks.h"

using enum ECountryTargetState;
using LanguageManager::GetTextByKey;

void SolTargetState::InitData(const ConfigCountryTarget& target, ECountryTargetState state, bool selected) {
  Txt_tarName.say(target.Name);
  Txt_tarName->setColor(TextColorManager::GetColorByIndex(selected ? textColor::cream : 21));
  // The dot marks a target that is reached but whose award hasn't been claimed.
  Img_RedHotPo.setActive(state == 已完成);
  Img_Choose.setActive(selected);
}

void CountryTargets::OnLoadedUIObj() {
  setOnClick([this] { ToGetCountryTargetAwardClcik(); }, Btn_GetTarAward);
}

void CountryTargets::RefreshCountryTargetInfo() {
  const auto& country = CountryManager::Instance();
  OurTarget.clear();
  // A target needs both a state in CountryManager and a config row for the player's own country.
  // The table's order becomes the order on the bar.
  for (const auto& row : ConfigUtil::mConfigCountryTargetData)
    if (const auto* target = country.CountryTarget.find(row.Id); target && row.Country == country.CountryId)
      OurTarget.push_back({&row, target->State});

  float progress = 0;
  // The last reached target sets the bar. With five targets and the third as the last reached, it
  // stands at 2 / 4 = 0.5.
  for (std::size_t i = 0; i < OurTarget.size(); ++i)
    if (OurTarget[i].reached()) progress = placeOf(i);
  Sld_targetSlider->setValue(progress);
  if (const auto* row = ConfigUtil::mConfigCountryData[country.CountryId]) Img_CounIcon.show(row->Icon2);

  // A background refresh keeps the player's selection as long as that index still exists.
  if (isBackgroundRefresh() && selected_ < OurTarget.size()) return ClickState(selected_);
  const auto open = std::ranges::find_if(OurTarget, [](const Target& one) { return one.state == 已完成 || one.state == 未完成; });
  // Selects the first target that is unfinished or unclaimed, otherwise the last one. With no
  // targets the index wraps to a huge number, which ClickState() stores but doesn't use to read
  // the list.
  ClickState(open != OurTarget.end() ? std::size_t(open - OurTarget.begin()) : OurTarget.size() - 1);
}

// Spreads the targets evenly from 0 to 1. A single target stands at the end, which also avoids a
// division by zero.
float CountryTargets::placeOf(std::size_t index) const {
  return OurTarget.size() > 1 ? float(index) / float(OurTarget.size() - 1) : 1;
}

void CountryTargets::ClickState(std::size_t index) {
  selected_ = index;
  StateList.show(int(OurTarget.size()), [this](SolTargetState& stage, int at) {
    const auto i = std::size_t(at);
    stage.node().changeRect([this, place = placeOf(i)](Rect& rect) {
      rect.anchorMin = rect.anchorMax = {place, 0.5f};
      rect.sizeDelta.x = std::min(160.f, 900 / float(OurTarget.size()));  // narrower from six targets on
    });
    stage.InitData(*OurTarget[i].row, OurTarget[i].state, i == selected_);
    // A click redraws all stages, so the one selected before loses its highlight.
    setOnClick([this, i] { ClickState(i); }, stage.Img_Black);
  });
  Tran_TarLeft.setActive(!OurTarget.empty());
  Tran_TarRight.setActive(!OurTarget.empty());
  if (OurTarget.empty()) return;

  const auto& target = OurTarget[index];
  Img_TargetState.show(target.reached() ? "ui_gj_gjmb_ydc" : "ui_gj_gjmb_wdc", true);
  Txt_TargetName.say(target.row->Name);
  Txt_IntrolTar.say(target.row->Des);
  UIDataManager::SetButtonToGrey(*Btn_GetTarAward, ButtonType::yellow5, target.state == 已完成);
  Tran_TargetWard.show(target.row->Award);
}

void CountryTargets::ToGetCountryTargetAwardClcik() {
  // The range check covers an empty list. The state check stops requests for awards that are not
  // yet earned or already claimed.
  if (selected_ < OurTarget.size() && OurTarget[selected_].state == 已完成)
    GameMsgHandler::Send_C2G_Country_TargetGet(OurTarget[selected_].row->Id);
}
