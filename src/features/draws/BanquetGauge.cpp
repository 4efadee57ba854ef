/*
 * Shows the banquet hall's draw score as a gauge with award boxes, and a pop-up that explains it.
 * show() reads the score from TheBanquetHallDataPro and redraws the gauge, then passes each config
 * row to showBox(). There a box is ready if its score is reached and its award hasn't been taken,
 * and this decides its look and what a click does.
 */
#include "features/draws/BanquetGauge.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/tables/market.h"
#include "engine/split.h"
#include "handlers/Draw.h"
#include "stores/TheBanquetHallDataPro.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/play_effect.h"
#include "ui/wobble.h"

void BanquetGauge::OnLoadedUIObj() {
  setOnClick([this] { explain(); }, Btn_yanhuiqifenghelp);
  setOnClick([this] { Tran_ThePartyAtmosphere.setActive(false); }, Btn_PartyAtmosphereClose);
  Tran_ThePartyAtmosphere.setActive(false);
}

void BanquetGauge::show() {
  const float fullScore = UIDataManager::constant(EGlobalId::抽卡最大能量, 1.0f);
  Sld_atmosphereprogress->setValue(float(TheBanquetHallDataPro::Instance().DrawScore) / fullScore);
  constexpr float least = 0.01f;  // smallest visible value
  // Near zero, the bar's parts are hidden. A score of 5 out of 1000 gives 0.005, so neither the
  // fill nor the handle shows.
  const float mood = Sld_atmosphereprogress->value();
  if (auto* fill = Sld_atmosphereprogress.node().find("Fill")) fill->setActive(mood >= least);
  if (auto* handle = Sld_atmosphereprogress.node().find("Handle")) handle->setActive(mood > least);
  const auto& awards = ConfigUtil::mConfigDrawAwardData;
  boxes_.show(awards, [&](Box& box, const auto& entry) { showBox(box, entry); });
}

void BanquetGauge::showBox(Box& box, const ConfigDrawAward& row) {
  const auto& hall = TheBanquetHallDataPro::Instance();
  // Taken awards are listed by row id in ListDrawFlag. With a score of 300 and 500 needed, the box
  // shows 300/500 in red.
  const bool reached = hall.DrawScore >= row.TotalScore, taken = std::ranges::count(hall.ListDrawFlag, row.Id) > 0;
  const bool ready = reached && !taken;
  constexpr int greatest = 4;
  box.Img_box.show(row.Id == greatest ? "ui_icon_generalschest" : "ui_icon_generalschest2");
  ChangeSpriteToGray(*box.Img_box, !ready);
  box.setReady(ready);
  box.Txt_box.show(fmt::format("{}/{}", hall.DrawScore, row.TotalScore));
  box.Txt_box->setColor(TextColorManager::GetColorByIndex(reached ? textColor::green : textColor::red));

  // The click handler holds a copy of ready, so each redraw has to replace it. An old handler
  // would still act on the state from before, for example after the award has been taken.
  box.ReleaseClick(box.Img_box.node());
  box.setOnClick(
      [ready, id = row.Id, award = row.Award] {
        // A box that isn't ready shows its contents instead of claiming them.
        if (ready) GameMsgHandler::SendDrawGetAward(id);
        else MainManager::OpenUI().OpenAwardBox(award);
      },
      box.Img_box);
}

// The effect is added once under Tran_glow, and setReady() then only switches that node on or off.
void BanquetGauge::Box::OnLoadedUIObj() { showEffect("eff_yanhuiting_bx", Tran_glow.node()); }

void BanquetGauge::Box::setReady(bool ready) {
  Tran_glow.setActive(ready);
  shakeWhile(ready, shake, scope(), Img_box.node());
}

// Explains how the gauge is filled, and lists the possible awards.
void BanquetGauge::explain() {
  const auto rewards = existingAwards(parseAwards(UIDataManager::GetGlobalConfigData(EGlobalId::抽卡能量对换指定道具)));
  rewards_.show(rewards, [&](Reward& reward, const auto& award) {
    reward.icon->SetIcon(award.ConfigId, EAwardType::道具, Com_PropIcon::ClickType::None, award.Count);
  });
  const auto text = LanguageManager::GetTextByKey("Draw_desc_reward");
  // One translated text holds all the lines, separated by '|', so "a|b" fills two rows.
  const auto lines = split(text, '|');
  lines_.show(lines, [&](Line& line, const auto& entry) { line.Txt_Dec.say(entry); });
  Tran_ThePartyAtmosphere.setActive(true);
}
