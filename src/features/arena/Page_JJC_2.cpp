/*
 * Runs the arena screen on the server's answers. Loading registers the listeners and then requests
 * the arena info and the defending generals. The info answer is kept in `mInfo`, which the attempt
 * counter, the challenge buttons and the purchase dialog read later. A purchase answer changes
 * this copy in place instead of requesting the info again. Defenders arrive in a message of their
 * own and do not touch `mInfo`.
 */
#include "features/arena/Page_JJC_2.h"

#include "app/prompt.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/next_price.h"
#include "engine/format.h"
#include "handlers/Arena.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/Page_help.h"
#include "ui/RankBadge.h"
#include "ui/TextColorManager.h"
#include "ui/UIManager.h"
#include "ui/item_looks.h"
#include "ui/levels.h"

static const Screen<Page_JJC_2> screen;

void SolJJCinfo::InitData(const ArenaFighter& data) {
  Txt_name->setPlain(data.Name);
  Txt_rank.show(data.Rank);
  Txt_power.show(data.Score);
  Txt_own->setPlain(data.GuildName);
  Img_headIcon.show(data.portrait);
}

void Page_JJC_2::OnLoadedUIObj() {
  ShowTitle(*Tran_TopBg, "LangWorkshop_02", {}, [] { Page_help::Open("901014"); });
  ShowErjiTitle(*Tran_ErjiTitle, "LangWorkshop_05");
  setOnClick([this] { BuyTips(); }, Btn_add);
  setOnClick([] { GameMsgHandler::Send_C2G_ArenaBattleReport(); }, Btn_historyList);
  setOnClick([] { GameMsgHandler::Send_C2G_Arena_TOP(); }, Btn_rankList);
  setOnClick([] { GameMsgHandler::Send_C2G_ArenaMatch_Refresh(); }, Btn_refresh);
  setOnClick([] { MainManager::OpenUI().OpenPreBattle(ETeamType::竞技场防守); }, Btn_defense);
  setOnClick([] { MainManager::Goto().OnGoTo("Function_shop_jjc"); }, Btn_rankshop);
  setOnClick([this] { Tran_Buff.setActive(true); }, Btn_Help);
  setOnClick([this] { Tran_Buff.setActive(false); }, Btn_CloseBuff);
  mTimeCom->Txt_time->setColor(TextColorManager::GetColorByIndex(textColor::red));

  // The listeners are registered before the two requests below, so that no answer can arrive
  // unheard.
  listen(&Page_JJC_2::refreshData);
  listen(&Page_JJC_2::refreshBuy);
  listen(&Page_JJC_2::GetDefenseList);
  GameMsgHandler::Send_G2C_Arena_Info();
  GameMsgHandler::Send_C2G_Arena_Defense();
}

void Page_JJC_2::refreshData(const G2C_Arena_Info& info) {
  constexpr int room = 4;
  // Stored first, because showAttempts() and the challenge buttons read `mInfo` and not the
  // message.
  mInfo = info;
  // Shows at most four opponents: six in the answer give four rows, two give two. The row's index
  // is also the opponent's index in `mInfo`, which challenge() relies on.
  solActorList.show(std::min(int(info.ArenaMatchPlayers.size()), room), [&](SolJJCinfo& row, int index) {
    row.InitData(ArenaFighter(info.ArenaMatchPlayers[std::size_t(index)]));
    setOnClick([this, index] { challenge(index); }, row.Btn_fight);
  });
  Txt_myrank.show(rankText(info.Rank));
  Txt_highestrank.show(rankText(info.HistoryRank));
  // The rate is a fraction: 0.5 becomes 50 and is shown with a percent sign.
  Txt_win.show(numberText(info.WinRate * 100) + "%");
  showAttempts();
  coolDown(info.TsEnd);
}

void Page_JJC_2::showAttempts() { Txt_Tips.show(fmt::format("{}/{}", mInfo->MatchTicks, mInfo->MaxTicks)); }

// Counts down until the player can request other opponents. `ticks` is the remaining time, in units of 100 ns.
void Page_JJC_2::coolDown(std::int64_t ticks) {
  const bool waits = ticks > 0;
  Txt_5.setActive(!waits);
  mTimeCom.setActive(waits);
  UIDataManager::setButtonEnable(*Btn_refresh, !waits);
  // The division drops the fraction of a second and the 1 makes up for it, so that the button
  // isn't enabled too early: 25,000,000 ticks are 2.5 s and count down from 3. The callback passes
  // 0, which takes the other branch and enables the button.
  if (waits) mTimeCom->SetTime(double(ticks / ticksPerSecond + 1), {.rFunc = [this] { coolDown(0); }});
}

void Page_JJC_2::GetDefenseList(const G2C_Arena_Defense& defence) {
  const auto& generals = defence.DictWarriorInfo;
  // Summed while the rows are filled, so the total can be shown only after the call to show().
  // Without defenders it stays 0 and the empty picture appears.
  std::int64_t power = 0;
  defenders_.show(generals, [&](Com_HeroHeadIcon& head, const auto& entry) {
    const auto& general = entry.second;
    head.SetHeroHeadIcon(general, false, false);
    power += general.CombatPower;
  });
  Txt_Totalpower.show(power);
  Img_empty.setActive(generals.empty());
}

void Page_JJC_2::challenge(int index) {
  // Without an attempt left, the tap leads to the purchase dialog instead of a battle. `mInfo` is
  // set here, because refreshData() stores it before it creates the buttons.
  if (mInfo->MatchTicks < 1) return BuyTips();
  MainManager::Goto().mTmpString = ArenaFighter(mInfo->ArenaMatchPlayers.at(std::size_t(index))).Name;
  levels::goToBattle(
      ETeamType::竞技场进攻, [index] { GameMsgHandler::send_C2G_ArenaMatch_Battle(index); },
      [] { MainManager::Goto().OnGoTo("FieldBuild_battle_arena"); });
}

void Page_JJC_2::BuyTips() {
  if (!mInfo) return;
  // The price depends on how many purchases were already made. No price means that the limit is
  // reached.
  const auto price = nextPrice(mInfo->BuyMatchTicks, &ConfigVipPrivilege::ArenaBuyNumber, &ConfigBuyCost::ArenaCost);
  if (!price) return MainManager::UI().ShowPopUp(purchaseLimitText("arena2.0_label_BuyLimit"));
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(UIDataManager::GetItemIdByAwardType(EAwardType::竞技次数), EAwardType::道具,
                    UIDataManager::constant(EGlobalId::arena_Buy_OneCount))
      .LoadIngotInfo(*price)
      .SetSureBtnClickCallback([] { GameMsgHandler::Send_C2G_ArenaMatch_Buy(); });
}

void Page_JJC_2::refreshBuy(const G2C_ArenaMatch_Buy& answer) {
  if (!mInfo) return;
  // The number of purchases comes from the answer and sets the next price. The attempts grow by
  // the same constant that the purchase dialog offered.
  mInfo->BuyMatchTicks = answer.MatchTicks;
  mInfo->MatchTicks += UIDataManager::constant(EGlobalId::arena_Buy_OneCount);
  showAttempts();
  prompt("ShangHui_BuySuccess");
}
