/*
 * Leads the player from the section cards to a general and into battle. refresh() shows the cards
 * and requests the list of victories; the reply reaches RefreshDisgroup, which fills the cards and
 * may reopen the remembered section. BeatItemClick opens a section in the station panel, whose
 * callbacks ask CheckUnlock for permission and redraw the details through RefrehRightInfo.
 * GotoBattlePanel checks the conditions again before the battle. The selected section's id is kept
 * in autumn(), outside the page, while section_ belongs to the page and is null as long as the
 * cards are showing.
 */
#include "features/challenges/Page_Matchless.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/ConfigUtil.h"
#include "data/ShopData.h"
#include "data/UserDataManagerClient.h"
#include "data/award_look.h"
#include "data/awards.h"
#include "data/lord.h"
#include "data/player_news.h"
#include "data/screen_state.h"
#include "data/tables/battles.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/tables/market.h"
#include "engine/split.h"
#include "features/challenges/AutumnManager.h"
#include "features/challenges/station_chain.h"
#include "handlers/BattleEntry.h"
#include "handlers/Challenge.h"
#include "handlers/Shop.h"
#include "ui/GameGotoManager.h"
#include "ui/TextColorManager.h"

static const Screen<Page_Matchless> screen;

namespace {

const auto& champions = ConfigUtil::mConfigUnmatchedWarriorsData;

// Returns the first general of a section, who supplies the card's picture and required level.
// Returns null if StationID lists no ids or the first id isn't in the table.
const ConfigUnmatchedWarriors* firstOf(const ConfigActiveCopy& section) {
  const auto ids = splitInts(section.StationID, '|');
  return ids.empty() ? nullptr : champions[ids.front()];
}

int levelOf(const ConfigActiveCopy& section) {
  const auto* first = firstOf(section);
  // A section without a first general gets level 0, so its card isn't locked by level.
  return first ? first->OpenLevel : 0;
}

struct Cost {
  std::int64_t owned = 0, needed = 0;

  bool lacks() const { return owned < needed; }
  std::string text() const {
    const auto colored = TextColorManager::GetHtmlColorStringByIndex;
    // If something is lacking, just the owned number gets a color: 3 of 5 colors the 3. If there
    // is enough, such as 5 of 5, the whole text is colored.
    return lacks() ? fmt::format("{}/{}", colored(11, std::to_string(owned)), needed)
                   : colored(10, fmt::format("{}/{}", owned, needed));
  }
};

// Cost and WinCost must both be available in advance. With Cost 2 and WinCost 8, a player with 9
// stamina is refused.
Cost staminaFor(const ConfigUnmatchedWarriors& champion) { return {lord().Spirit, champion.Cost + champion.WinCost}; }

// Returns how many tokens the player has and needs for a battle. Also counts the tokens that can't be traded.
Cost tokensFor(const ConfigUnmatchedWarriors& champion) {
  using UserDataManagerClient::GetItemNumer;
  const auto price = parseAwards(champion.ItemCost);
  const auto* token = price.empty() ? nullptr : ConfigUtil::mConfigItemData[price.front().ConfigId];
  // Without a price or a known item, the result is 0 of 0. lacks() is then false, so tokens don't
  // prevent the battle.
  if (!token) return {};
  // Adds the amount of the linked item: 2 tokens and 3 of the linked item count as 5. A bindingId
  // of 0 means that there is no linked item.
  return {GetItemNumer(token->Id) + (token->bindingId != 0 ? GetItemNumer(token->bindingId) : 0), price.front().Count};
}

}  // namespace

void SolMatchlessItem::InitData(const ConfigActiveCopy& Section) {
  const auto* first = firstOf(Section);
  show(Section, first ? first->Resource : "");
  Txt_time.say("major_section_OpenLevel", levelOf(Section));
  Img_timeline.setActive(lord().Level < levelOf(Section));
}

void SolLevelGet::show(const CLS_AwardItem& award) {
  Img_Levelicon.show(awardLook(award.Type, award.ConfigId).value_or(AwardLook()).Icon);
  Txt_levelCount.show(award.Count);
}

void Page_Matchless::OnLoadedUIObj() {
  stations_->look = [this](std::int32_t id) -> SolUnmatchedItem::Look {
    const auto* champion = champions[id];
    if (!champion) return {};
    // The level note is independent of isOpen. A general who is closed because an earlier victory
    // is missing appears closed without a note.
    const bool tooLow = lord().Level < champion->OpenLevel;
    return {LanguageManager::GetTextByKey(champion->Name), isOpen(id),
            tooLow ? Util::StringFormat("role_details_deblocking", champion->OpenLevel) : ""};
  };
  stations_->canChoose = [this](std::int32_t id) { return CheckUnlock(id); };
  stations_->changed = [this] { RefrehRightInfo(); };
  setOnClick([this] { GotoBattlePanel(); }, stations_->Btn_Go);
  setOnClick(
      [] {
        autumn().ResertAutumnID();
        MainManager::UI().open("Page_MatchShop");
      },
      Img_Matchshop);
  listen([this](const G2C_Unmatched_Info& info) { RefreshDisgroup(info.ListDone); });
  // The amount panel stays open after the request and closes when the purchase has been carried
  // out.
  onCarriedOut<G2C_Shop_Buy>([this] { Tran_Use_Item->close(); });
  listen<BelongingsChanged>([this] { RefrehRightInfo(); });
  refresh();
}

void Page_Matchless::refresh() {
  // Makes chosen() return null, so that BelongingsChanged doesn't redraw a general's details
  // behind the cards.
  section_ = nullptr;
  showCards("JZJB_DecTip5");
  GameMsgHandler::Send_C2G_Unmatched_Info();
}

void Page_Matchless::RefreshDisgroup(const std::vector<std::int32_t>& passed) {
  HasPass = passed;
  const auto& sections = ConfigUtil::mConfigActiveCopyData;
  // The cards keep references to rows of the config table, which BeatItemClick also stores in
  // section_, so the table must not be reloaded while the page is open.
  _forstScroll.show(int(sections.size()), [this, first = sections.begin()](SolMatchlessItem& card, int index) {
    card.InitData(first[index]);
    card.tapped = [=, this] { BeatItemClick(first[index]); };
  });
  // A link with tab "001" replaces the remembered section with section 1. If the resulting id
  // isn't in the table, the cards stay visible.
  if (UIDataManager::takeLink("HuoDongFuBen").tab == "001") autumn().UnmatchId = 1;
  if (const auto* kept = sections.find(autumn().UnmatchId)) BeatItemClick(*kept);
}

void Page_Matchless::BeatItemClick(const ConfigActiveCopy& section) {
  if (lord().Level < levelOf(section)) return prompt("Ins_20190829_042");
  autumn().UnmatchId = section.Id;
  // Must be set before the stations open, because RefrehRightInfo, which the panel calls on a
  // change, draws nothing while section_ is null.
  section_ = &section;
  showStations(section);
}

bool Page_Matchless::isOpen(std::int32_t id) const { return stationChain::isOpen(champions, id, HasPass, lord().Level); }

const ConfigUnmatchedWarriors* Page_Matchless::chosen() const { return section_ ? champions.find(stations_->chosen()) : nullptr; }

// Returns true if the player can select the general; otherwise shows the reason. If `Preposition` is 0 (no earlier victory
// needed), he can select the general at any level.
bool Page_Matchless::CheckUnlock(std::int32_t id) const {
  const auto* champion = champions.find(id);
  if (!champion) return false;
  // Selecting is more generous than fighting: a general without a Preposition can be viewed below
  // his level, but GotoBattlePanel still requires isOpen.
  if (champion->Preposition == 0 || isOpen(id)) return true;
  // If the level is high enough, the earlier victory is what's missing. With OpenLevel 25, a
  // player at level 30 gets the first text, and one at level 20 is told to reach 25.
  prompt(lord().Level >= champion->OpenLevel ? "JZJB_DecTip6" : Util::StringFormat("LevelOpenTips_02", champion->OpenLevel));
  return false;
}

void Page_Matchless::RefrehRightInfo() {
  const auto* champion = chosen();
  if (!champion) return;
  // The stage may be missing from the table; the notice then shows a battle force of 0.
  const auto* stage = ConfigUtil::mConfigStageData[champion->StageId];
  stations_->show({.section = section_->Name,
                   .station = champion->Name,
                   .figure = champion->Resource,
                   .enemy = champion->EnemyDesc,
                   .advice = champion->RecommendDesc,
                   .notice = Util::StringFormat("Matchless_notice", stage ? stage->Battleforce : 0),
                   .awards = champion->AwardShow});
  const auto sure = existingAwards(parseAwards(champion->NecessaryAward));
  nessaryList.show(sure, &SolLevelGet::show);
  Txt_wushuangtxt.show(tokensFor(*champion).text());
  Txt_EnergyUse.show(staminaFor(*champion).text());
}

void Page_Matchless::GotoBattlePanel() {
  const auto* champion = chosen();
  if (!champion) return;
  // The checks run in this order and stop at the first failure. Missing tokens open the purchase
  // panel and missing stamina leads to an offer, so a player who lacks both deals with the tokens
  // first.
  if (!isOpen(champion->Id)) return prompt("section_station_condition");
  if (tokensFor(*champion).lacks()) return BuyLingPai();
  if (staminaFor(*champion).lacks()) return AutumnManager::offerStamina();
  fight(
      ETeamType::无双猛将, [](std::int32_t id) { GameMsgHandler::Send_C2G_Unmatched_Battle(id); },
      [] { MainManager::Goto().OnGoTo("FieldBuild_HuoDongFuBen_001"); });
}

// Lets the player buy tokens. The tokens have the same id in ConfigShopGoods as in ConfigItem.
void Page_Matchless::BuyLingPai() {
  constexpr auto tokenKind = EAwardType(903);
  const int token = UIDataManager::GetItemIdByAwardType(tokenKind);
  // Without an entry in the shop table, the tokens aren't for sale and no panel opens.
  const auto* goods = ConfigUtil::mConfigShopGoodsData[token];
  if (!goods) return;
  Tran_Use_Item->open({.goods = {.Type = EAwardType::道具, .ConfigId = token},
                       .money = EAwardType(goods->MoneyType),
                       .price = std::int64_t(ShopData::getItemSalePriceByShopID(token)),
                       .buy = [token](int amount) { GameMsgHandler::send_C2G_SHOP_BUY(token, amount); }});
}
