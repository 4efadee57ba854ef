/*
 * Fills the panel of one ranking event and sends the player's purchases and claims to the server.
 * show() keeps a pointer to the event's table row. The gift bags and the task combine that row
 * with the server's record of the event, which is fetched through races:: at each redraw. The
 * server's answer to a purchase redraws only the bags, and its answer to a claim only the task. A
 * gift bag row keeps its own copy of its bag, so its buttons work without the panel.
 */
#include "features/activities/rank_race/PersonalRace.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/available_link.h"
#include "data/tables/events.h"
#include "data/unlocks.h"
#include "features/buildings/CityManager.h"
#include "handlers/AcitvityRank.h"
#include "ui/GameGotoManager.h"
#include "ui/OpenUIManager.h"
#include "ui/TextColorManager.h"
#include "ui/claims.h"
#include "ui/item_looks.h"

namespace {

using enum EGetState;

// showTask() and claim() both decide by this state, so the button's look and the effect of a click
// follow the same rule.
EGetState taskState(const ConfigActivityRank& race) {
  const auto record = races::recordOf(race.ActivityRankType);
  return claimState(record.TaskGet, record.TaskScale, race.RankTaskArgs);
}

// The jump is a callback of the scene change and may run after this function has returned, so it
// captures the link by value. mPlayerGoBattleEvent is cleared even if the link turns out to be
// locked.
void openLink(const char* aim) {
  const auto link = availableLink(aim);
  MainManager::Goto().mPlayerGoBattleEvent = {};
  if (UIDataManager::IsUnlock(link, true))
    MainManager::City().EnterCityScene(CityManager::CityType::FIELD, [link] { MainManager::Goto().OnGoTo(link); });
}

}  // namespace

void SolCentumInfo::SetData(const races::RankRange& range) {
  Txt_IntrolRank.say("Chongbang_06", range.label);
  Tran_ShowPos.show(range.awards);
}

// --- gift bags ----------------------------------------------------------------------------------------------------------

void SolSpreeInfo::OnLoadedUIObj() {
  setOnClick([this] { MainManager::OpenUI().OpenAwardBox(bag_.goods); }, Img_SpreeIconPos);
  setOnClick([this] { buy(); }, Btn_TobuyGift);
}

void SolSpreeInfo::InitData(std::int32_t race, races::GiftBag bag) {
  race_ = race;
  bag_ = std::move(bag);
  // With a limit of 3 and 3 purchases, `left` is 0: the button turns grey, the currency icon
  // disappears and a text replaces the price.
  const bool soldOut = bag_.left < 1;
  Img_SpreeIconPos.show(bag_.picture);
  Txt_SpreeName.say(bag_.name);
  Txt_SpreeCanBuyCount.say("GiftbagLevel_title_tips_2",
                           TextColorManager::GetHtmlColorStringByIndex(0, std::to_string(bag_.left)));
  UIDataManager::SetIconByMoneyType(*Img_CostIcon, bag_.currency);
  UIDataManager::SetButtonToGrey(*Btn_TobuyGift, ButtonType::yellow5, !soldOut);
  Img_CostIcon.setActive(!soldOut);
  Txt_NeedCost.say(soldOut ? "Chongbang_19" : std::to_string(bag_.price));
}

// Checks money before stock. The popup may be confirmed after this row was filled with other data,
// so its callback copies the event and the bag number instead of reading the members.
void SolSpreeInfo::buy() {
  if (!bag_.affordable()) return prompt("LangIns_0225_133");
  if (bag_.left < 1) return prompt("Chongbang_19");
  MainManager::UI().ShowPopUp(Util::StringFormat("Chongbang_17", bag_.price), ePopUpType::TypeCancelOK,
                              [race = race_, bag = bag_.number] { GameMsgHandler::Send_C2G_AcitvityRank_Buy(race, bag); });
}

// --- panel --------------------------------------------------------------------------------------------------------------

void PersonalRace::OnLoadedUIObj() {
  setOnClick([this] { claim(); }, Btn_ReceAwrd);
  setOnClick([] { openLink("Function_warrior_develop_wakeup"); }, Img_Generalfoster);
  setOnClick([] { openLink("FieldBuild_draw_main"); }, Img_Acquiregeneral);
  setOnClick([] { openLink("FieldBuild_smithy_equip"); }, Img_Upgraded);
  setOnClick([] { openLink("FieldBuild_smithy_warrior"); }, Img_Equipforge);
  listen<G2C_AcitvityRank_TaskAwardGet>([this] { showTask(); });
  listen<G2C_AcitvityRank_Buy>([this] { showBags(); });
}

// Only the address of `race` is kept, so the table row must stay alive while the panel uses it.
// race_ is set first, because switchTo(), showBags() and showTask() read it.
void PersonalRace::show(const ConfigActivityRank& race) {
  race_ = &race;
  const auto ranges = races::rangesOf(race);
  ranges_.show(ranges, &SolCentumInfo::SetData, ranges_.switchTo(race_));
  showBags();
  showTask();

  using enum EActivityRankType;
  const auto kind = EActivityRankType(race.ActivityRankType);
  // Types 101 to 103 count as generals, 104 to 107 as equipment. Type 105, for example, hides the
  // two links for generals and keeps Img_Equipforge. A type outside both ranges, such as 201,
  // keeps all three.
  const bool ofGenerals = kind >= 玩家战力 && kind <= 演武排名, ofEquipment = kind >= 武器评分 && kind <= 战靴评分;
  Img_Generalfoster.setActive(!ofEquipment);
  Img_Acquiregeneral.setActive(!ofEquipment);
  Img_Equipforge.setActive(!ofGenerals);
}

void PersonalRace::showBags() {
  if (!race_) return;
  spreeList.show(
      2, [this](SolSpreeInfo& row, int index) { row.InitData(race_->ActivityRankType, races::bagOf(*race_, index + 1)); });
}

void PersonalRace::showTask() {
  if (!race_) return;
  // The numeric value of EGetState is the index, so the captions must stay in the order of that
  // enum.
  constexpr const char* captions[]{"LangIns_0225_117", "Fund_dec_3", "Fund_dec_2"};
  const auto state = taskState(*race_);
  const auto reached = races::recordOf(race_->ActivityRankType).TaskScale;
  // Progress of 40 with a goal of 50 is red; from 50 on it is green, also after the claim.
  const auto progress = TextColorManager::GetHtmlColorStringByIndex(
      reached < race_->RankTaskArgs ? textColor::red : textColor::green, std::to_string(reached));
  Txt_NeedStruct.say(race_->TaskDesc, race_->RankTaskArgs);
  Txt_Limit.say("Chongbang_08", formatText("{0}/{1}", progress, race_->RankTaskArgs));
  Tran_AwardPos.show(race_->TaskAward);
  Txt_CanRece.say(captions[int(state)]);
  // Only a claimed award turns the button grey. Before the goal is reached it stays yellow, and a
  // click makes claim() explain why there is no award yet.
  UIDataManager::SetButtonToGrey(*Btn_ReceAwrd, state == 可领取 ? ButtonType::green6 : ButtonType::yellow5, state != 已领取);
}

void PersonalRace::claim() {
  if (!race_) return;
  const auto state = taskState(*race_);
  if (state == 可领取) GameMsgHandler::Send_C2G_AcitvityRank_TaskAwardGet(race_->ActivityRankType);
  else prompt(state == 已领取 ? "LangDaliyTask_13" : "Chongbang_20");
}
