/*
 * Lets the player choose a number of units with a slider and sends it in one request. Each
 * LordChanged adapts the slider's range to his ingots, and the shown cost and gain follow from the
 * slider's value. The message after a purchase uses the amounts in the server's answer.
 */
#include "features/market/Page_BuyGold.h"

#include <algorithm>

#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/player_news.h"
#include "handlers/Shop.h"
#include "handlers/Warrior.h"
#include "net/send.h"
#include "ui/slider_steps.h"

static const Screen<Page_BuyGold> screen{EUIOderType::SupUI};

namespace {

// The player buys gold in units. Each unit costs ingotsEach ingots and contains goldEach gold.
constexpr int ingotsEach = 10, goldEach = 100;
constexpr int maxUnitsAtOnce = 100;

}  // namespace

void Page_BuyGold::OnLoadedUIObj() {
  setOnClick(closer(), Btn_Close);
  setOnClick([this] { Btn_BuyClick(); }, Btn_Buy);
  setOnClick([this] { Tran_Success.setActive(false); }, Btn_Sure);
  bindSteps(*this, Sld_input, Btn_sub, Btn_add, [this] { SetNeedMateraildata(); });
  listen([this](const G2C_Buy_Gold& bought) { ReceiveBuyGold(bought); });
  onCarriedOut<G2C_Buy_Gold>([this] { Sld_input->setValue(1); });
  listen<LordChanged>([this] { UpDateInfo(); });
  Tran_Success.setActive(false);
  UpDateInfo();
}

void Page_BuyGold::UpDateInfo() {
  // The division rounds down, so 257 ingots allow 25 units, and 5000 ingots are limited to 100.
  // With fewer than 10 ingots the range still contains 1, which is why Btn_BuyClick() checks the
  // ingots again.
  const auto affordable = std::clamp<std::int64_t>(UserDataManagerClient::GetUserGem() / ingotsEach, 1, maxUnitsAtOnce);
  Sld_input->setRange(1, float(affordable));
  Txt_Havejinbi.show(UserDataManagerClient::GetUserGold());
  // Called directly, so the figures are filled even if the new range leaves the slider's value as
  // it was.
  SetNeedMateraildata();
}

void Page_BuyGold::SetNeedMateraildata() {
  const int times = int(Sld_input->value());
  Txt_Buy_Times.show(times);
  Txt_YuanBao.show(times * ingotsEach);
  Txt_JinBi.show(times * goldEach);
}

void Page_BuyGold::Btn_BuyClick() {
  if (UserDataManagerClient::GetUserGem() < ingotsEach) return prompt("元宝不足！");
  send(C2G_Buy_Gold{.times = int(Sld_input->value())});
}

void Page_BuyGold::ReceiveBuyGold(const G2C_Buy_Gold& bought) {
  Txt_Info.say("LangIns_0226_06", bought.useGem, bought.addGold);
  Tran_Success.setActive(true);
}
