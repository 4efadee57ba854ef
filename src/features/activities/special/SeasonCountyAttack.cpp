/*
 * Shows the clan's cities, the player's tokens and the awards they buy. Each info answer rebuilds
 * the rows and restarts the countdown to the renewal. An exchange changes nothing locally: its
 * answer shows the award and asks for the info again, and that second answer disables the button
 * of the row. The token count is refreshed separately, whenever the player's belongings change.
 */
#include "features/activities/special/SeasonCountyAttack.h"

#include "app/UTLog.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/global_constants.h"
#include "data/player_news.h"
#include "data/server_clock.h"
#include "data/tables/events.h"
#include "data/tables/items.h"
#include "handlers/SeasonCity.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"

void SolExchangeAward::OnLoadedUIObj() {
  setOnClick([this] { OnExchangeBtnClick(); }, Btn_Exchange);
}

void SolExchangeAward::InitData(std::int32_t configId, int exchangeCount) {
  _config = ConfigUtil::mConfigSeasonAttackCityData.find(configId);
  // A row whose id isn't in the table is hidden. Its button can't be tapped then, which is why
  // OnExchangeBtnClick uses _config without a check.
  node().setActive(_config);
  if (!_config) return UTLog::Warn("加载道具兑换失败，赛季夺城表里没有 itemId = {}", configId);
  Tran_Award.show(_config->Award);
  Txt_Des.say(_config->Name);
  const auto* token = ConfigUtil::mConfigItemData.find(_config->ItemCost);
  if (!token) UTLog::Warn("加载道具兑换消耗品失败，物品表里没有 config.ItemCost = {}", _config->ItemCost);
  Txt_Cost.show(token ? Util::StringFormat("LangIns190527_010", _config->Number, LanguageManager::GetTextByKey(token->Name))
                      : "");
  Txt_Confirm.say(exchangeCount < 1 ? "LangIns190527_057" : "LangIns190527_058");
  // The count says how often the award was bought since the renewal: 0 leaves the button usable, 1
  // or more disables it and changes its label.
  UIDataManager::SetButtonToGrey(*Btn_Exchange, ButtonType::yellow5, exchangeCount < 1);
}

void SolExchangeAward::OnExchangeBtnClick() {
  // Compares the tokens at the time of the tap, so a player with 4 tokens and a price of 5 gets a
  // message and no request is sent.
  if (UserDataManagerClient::GetItemNumer(_config->ItemCost) < _config->Number) prompt("Ins_20190829_038");
  else GameMsgHandler::RequestSeasonCountyAttackExchangeAward(_config->Id);
}

void SeasonCountyAttack::OnLoadedUIObj() {
  listen<BelongingsChanged>([this] { showTokens(); });
  setOnClick([] { MainManager::UI().open("Page_AtkCity"); }, Btn_Strategy);
  listen([this](const G2C_SeasonCity_Info& answer) { ReceiveSeasonCountyAttackInfo(answer); });
  listen([](const G2C_SeasonCity_GetAward& answer) {
    MainManager::OpenUI().OpenGeneralAward(answer.ListAward);
    // The award answer isn't used to update the rows, so the counts have to be fetched again.
    GameMsgHandler::RequestSeasonCountyAttackInfo();
  });
}

void SeasonCountyAttack::ReceiveSeasonCountyAttackInfo(const G2C_SeasonCity_Info& answer) {
  LoadClanInfo(answer);
  Txt_SeasonCountyAttackDes10.countTo(answer.RefreshTime, {.suffix = "LangIns190527_009"});
  awards_.show(answer.DictInfo, [&](SolExchangeAward& row, const auto& entry) {
    const auto& [id, count] = entry;
    row.InitData(id, count);
  });
}

void SeasonCountyAttack::LoadClanInfo(const G2C_SeasonCity_Info& answer) {
  const auto& clan = answer.GuildInfoDetails;
  // An empty clan name is replaced by a standard text.
  Txt_SeasonCountyAttackDes4->setPlain(clan.Name.empty() ? LanguageManager::GetTextByKey("ZuiQiangShiLi_7") : clan.Name);
  Txt_SeasonCountyAttackDes5.show(clan.CountCity);
  showTokens();
}

void SeasonCountyAttack::showTokens() {
  const auto setting = UIDataManager::GetEGlobalData(EGlobalId::赛季夺城消耗道具);
  const auto token = parseInt(setting);
  // The setting is text; if it isn't a number, there is no item to count and the old display
  // stays.
  if (!token) return UTLog::Warn("赛季夺城消耗道具Id配置错误,itemIdStr = {}", setting);
  Txt_SeasonCountyAttackDes6.show(UserDataManagerClient::GetItemNumer(*token));
  if (const auto* item = ConfigUtil::mConfigItemData[*token]) Img_CostItemIcon.show(item->Icon);
}
