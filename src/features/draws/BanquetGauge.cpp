#include "features/draws/BanquetGauge.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/LanguageManager.h"
#include "data/UIDataManager.h"
#include "data/tables/market.h"
#include "engine/format.h"
#include "engine/split.h"
#include "features/draws/TheBanquetHallDataPro.h"
#include "handlers/Draw.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/wobble.h"

void BanquetGauge::OnLoadedUIObj() {
  setOnClick([this] { explain(); }, Btn_yanhuiqifenghelp);
  setOnClick([this] { Tran_ThePartyAtmosphere.setActive(false); }, Btn_PartyAtmosphereClose);
  Tran_ThePartyAtmosphere.setActive(false);
}

void BanquetGauge::show() {
  const float fullScore = parseFloat(UIDataManager::GetGlobalConfigData(EGlobalId::抽卡最大能量)).value_or(1);
  Sld_atmosphereprogress->setValue(float(TheBanquetHallDataPro::Instance().DrawScore) / fullScore);
  const auto& awards = ConfigUtil::mConfigDrawAwardData;
  boxes_.show(int(awards.size()), [&](Box& box, int index) { showBox(box, awards.begin()[index]); });
}

void BanquetGauge::showBox(Box& box, const ConfigDrawAward& row) {
  const auto& hall = TheBanquetHallDataPro::Instance();
  const bool reached = hall.DrawScore >= row.TotalScore, taken = std::ranges::count(hall.ListDrawFlag, row.Id) > 0;
  const bool ready = reached && !taken;
  ChangeSpriteToGray(*box.Img_box, !ready);
  box.Img_glow.setActive(ready);
  box.Txt_box->setText(fmt::format("{}/{}", hall.DrawScore, row.TotalScore));
  box.Txt_box->setColor(TextColorManager::GetColorByIndex(reached ? 10 : 11));
  if (!ready) {
    box.shake.kill();
    box.Img_box->node().setRotation({1, 0, 0, 0});
  } else if (!box.shake.running()) {
    box.shake = wobble(box.scope(), box.Img_box.node());
  }

  box.ReleaseClick(box.Img_box.node());
  box.setOnClick([ready, id = row.Id, award = row.Award] {
    if (ready) GameMsgHandler::SendDrawGetAward(id);
    else MainManager::OpenUI().OpenAwardBox(award);
  }, box.Img_box);
}

// What fills the gauge, and what it may bring.
void BanquetGauge::explain() {
  const auto rewards = parseAwards(UIDataManager::GetGlobalConfigData(EGlobalId::抽卡能量对换指定道具));
  rewards_.show(int(rewards.size()), [&](Reward& reward, int index) {
    const auto& award = rewards[std::size_t(index)];
    reward.icon->SetIcon(award.ConfigId, award.Type, Com_PropIcon::ClickType::None, award.Count);
  });
  const auto text = LanguageManager::GetTextByKey("Draw_desc_reward");
  const auto lines = split(text, '|');
  lines_.show(int(lines.size()), [&](Line& line, int index) { line.Txt_Dec->setText(std::string(lines[std::size_t(index)])); });
  Tran_ThePartyAtmosphere.setActive(true);
}
