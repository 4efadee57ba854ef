/*
 * Prepares a battle or a series of raids at the station that story().mCurrentStationId names.
 * Init() derives the costs, the remaining attempts and the range of the raid slider from the
 * tables and the player's data, and runs again when stations or belongings change. fight() and
 * raid() first pass through the checks of stamina and attempts, and send nothing to the server if
 * one fails. raid() also leaves mProp in the story store, from which Page_RushAward takes its
 * starting count.
 */
#include "features/story/Page_StoryChapt.h"

#include <algorithm>

#include "app/CommonTool.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/awards.h"
#include "data/global_constants.h"
#include "data/lord.h"
#include "data/next_price.h"
#include "data/player_news.h"
#include "data/tables/battles.h"
#include "data/tables/items.h"
#include "data/tables/levels.h"
#include "data/tables/lord.h"
#include "data/unlocks.h"
#include "handlers/BattleEntry.h"
#include "handlers/Station.h"
#include "resources/LoadSpriteManager.h"
#include "stores/StoryLevelData.h"
#include "ui/Com_PurchaseWindow.h"
#include "ui/GameGotoManager.h"
#include "ui/GameHelper.h"
#include "ui/OpenUIManager.h"
#include "ui/UIManager.h"
#include "ui/levels.h"
#include "ui/slider_steps.h"

static const Screen<Page_StoryChapt> screen{EUIOderType::SupUI};

using LanguageManager::GetProgressString;

namespace {

int ticket() { return UIDataManager::constant(EGlobalId::副本扫荡消耗道具); }
int tickets() { return UserDataManagerClient::GetItemNumer(ticket()); }

}  // namespace

void Page_StoryChapt::OnLoadedUIObj() {
  ShowErjiTitle(*Tran_Notice, "LangStory_01");
  setOnClick([this] { close(); }, Btn_Close);
  Init();
  // Init() sets station_. If the table has no row for the station, station_ stays null, so the
  // handlers that read it aren't connected.
  if (!station_) return;
  GameMsgHandler::Send_C2G_Station_Info(station_->SectionID);
  listen<StationsChanged, BelongingsChanged>([this] { Init(); });
  bindSteps(*this, Sld_input, Btn_sub, Btn_add, [this] { SliderChanged(); });
  setOnClick([this] { fight(); }, Btn_Go);
  setOnClick([this] { offerRaid(); }, Btn_Raid);
  setOnClick([this] { raid(); }, Btn_GoRaid);
  setOnClick([this] { Tran_Raid.setActive(false); }, Btn_ColseRaid);
}

// Marks the raid as finished. Page_RushAward does this, too, but that screen doesn't open if the server refuses the raid.
void Page_StoryChapt::OnRelease() { story().mIsSweepingLevelUp = false; }

void Page_StoryChapt::Init() {
  const auto* station = ConfigUtil::mConfigStationData[story().mCurrentStationId];
  if (!station) return;
  // Keeps the chosen number of raids when the same station is refreshed, and starts at 1 for
  // another one. The slider is read here because setRange() and setValue() below change it.
  const int chosen = std::exchange(station_, station) == station ? raids() : 1;
  MainManager::Goto().gEStageState = story().GetEStationState(station->Id);
  Tran_conditionGrid->show(*station, story().starsOf(station->Id));
  const int stamina = lord().Spirit;
  // An attempt needs the sum of both costs: 4 and 6 make 10 stamina.
  mNeedSpirit = station->Cost + station->WinCost;
  Txt_tiliTip.show(GetProgressString(1, stamina, mNeedSpirit, true));
  Txt_Name.say(station->DungeonName);
  const auto* stage = ConfigUtil::mConfigStageData[station->StageId];
  Txt_RecommendPower.say("recommendPowertip", stage ? stage->Battleforce : 0);
  // While the station is locked, the required level replaces the recommended strength.
  if (!isOpen()) Txt_RecommendPower.say("LevelOpenTips_02", station->OpenLevel);
  ChangeSpriteToGray(Btn_Go.node(), !isOpen());
  ChangeSpriteToGray(Btn_Raid.node(), raidObstacle().has_value());
  MainManager::LoadSprite().setImageSprite(*Img_Icon, station->DungeonPic2);
  showAttempts();
  LoadExtraAwardInfo();

  // The smaller of two limits: 45 stamina at 10 per attempt pays for 4 raids, but with 3 attempts
  // left the slider ends at 3. A need of 0 is caught first, because it would be the divisor.
  // Tickets don't count here; CheckSaodangquanNumber() offers the missing ones.
  Sld_input->setRange(0, float(mNeedSpirit > 0 ? std::min(stamina / mNeedSpirit, mAttNum) : 0));
  Sld_input->setValue(float(chosen));
  // The texts also depend on stamina and tickets, so they need a refresh even if the slider keeps
  // its value.
  SliderChanged();
}

void Page_StoryChapt::showAttempts() {
  const int daily = station_->ClearCount;
  // A ClearCount of 0 means that attempts aren't limited. The 100 then only caps the slider and
  // lets CheckResetNumer() pass.
  if (daily == 0) {
    mAttNum = 100;
    Txt_Num.say("LangStory_05");
    return Txt_RaidNum.say("section_station_sd_02");
  }
  const auto* fought = story().GetCurStationInfo();
  // A station without a record counts as not fought yet. With 5 attempts a day and 2 used, 3
  // remain; the result never drops below 0.
  mAttNum = std::max(daily - (fought ? fought->BattleTimes : 0), 0);
  Txt_Num.show(mAttNum > 0 ? fmt::format("{}/{}", mAttNum, daily) : GetProgressString(1, 0, daily, true));
  Txt_RaidNum.say("section_station_sd_01", mAttNum, daily);
}

// Joins both award lists and takes the types in totals_ out of them, so that the list shows only
// the rest. Silver entries of 100 and 250 become one total of 350, and a type that doesn't occur
// shows 0.
void Page_StoryChapt::LoadExtraAwardInfo() {
  auto awards = parseAwards(station_->NecessaryAward + "|" + station_->AwardShow);
  for (const auto& total : totals_) {
    std::int64_t sum = 0;
    for (const auto& award : awards) sum += award.Type == total.type ? award.Count : 0;
    std::erase_if(awards, [&](const CLS_AwardItem& award) { return award.Type == total.type; });
    total.amount->setText(std::to_string(sum));
    if (const auto* item = UIDataManager::GetItemConfigByAwardType(total.type)) CommonTool::SetString(*total.name, item->Name);
  }
  Scrr_ItemList->show(awards);
}

// Compares what the player has with what the chosen raids use: 3 raids at 10 stamina need 30
// stamina and 3 tickets.
void Page_StoryChapt::SliderChanged() {
  Txt_ChooseNum.show(GetProgressString(2, int(Sld_input->max()), raids(), true));
  Txt_RaidPower.show(GetProgressString(2, lord().Spirit, raids() * mNeedSpirit, true));
  Txt_Saodangquan.show(GetProgressString(2, tickets(), raids(), true));
}

// --- costs of an attempt

bool Page_StoryChapt::CheckPowerAndNumer() {
  // Stamina for one attempt is enough here, because the slider's range already limits several
  // raids to what the stamina pays for.
  if (lord().Spirit >= mNeedSpirit) return CheckResetNumer();
  levels::AddPower();
  return false;
}

// Returns false even when it offers a reset, so the player has to press the button again after
// buying.
bool Page_StoryChapt::CheckResetNumer() {
  if (mAttNum > 0) return true;
  const auto* vip = UIDataManager::GetVipPrivilege();
  const auto* fought = story().GetCurStationInfo();
  const int resets = vip ? vip->SectionResetNumber : 0, bought = fought ? fought->ResetTimes : 0;
  const auto price = nextPrice(bought, &ConfigVipPrivilege::SectionResetNumber, &ConfigBuyCost::SectionResetCost);
  // No price means that no further reset is for sale, so there is only a message.
  if (!price) {
    prompt(Util::StringFormat("Story_resetsUsed", resets));
    return false;
  }
  // The callback holds a copy of the station's id and nothing of this screen, so it doesn't depend
  // on the screen still being open.
  GameHelper::ShowComPurchaseWindow()
      .LoadWarningTips(Util::StringFormat("QuickPurchase_tips_12", station_->ClearCount, resets - bought))
      .LoadIngotInfo(*price)
      .SetSureBtnClickCallback([id = station_->Id] { GameMsgHandler::Send_C2G_Station_TimesReset(id); });
  return false;
}

bool Page_StoryChapt::CheckSaodangquanNumber() {
  // Each raid takes one ticket. With 3 tickets for 5 raids, 2 are missing, and exactly these 2 are
  // offered, for twice the price of one.
  const int missing = raids() - tickets();
  if (missing <= 0) return true;
  GameHelper::ShowComPurchaseWindow()
      .LoadItemInfo(ticket(), EAwardType::道具, missing)
      .LoadIngotInfo(missing * UIDataManager::constant(EGlobalId::扫荡卷快捷购买元宝价格))
      .SetSureBtnClickCallback([missing] { send(C2G_Station_BuyRush{.num = missing}); });
  return false;
}

// --- buttons

void Page_StoryChapt::close() {
  story().ResetJumpItem();
  MainManager::UI().CloseUI(*this);
}

bool Page_StoryChapt::isOpen() const { return lord().Level >= station_->OpenLevel; }

void Page_StoryChapt::fight() {
  if (!isOpen()) return prompt(Util::StringFormat("LevelOpenTips_02", station_->OpenLevel));
  if (!CheckPowerAndNumer()) return;
  close();
  // This screen is closed by now, so the callbacks capture nothing of it and read the station from
  // the store.
  levels::goToBattle(
      ETeamType::剧情副本, [] { GameMsgHandler::Send_C2G_GameLevelStory_Battle(story().mCurrentStationId); },
      [] { MainManager::OpenUI().OpenStoryLevel({}, false); });
}

std::optional<std::string> Page_StoryChapt::raidObstacle() const {
  if (const int level = UIDataManager::constant(EGlobalId::连续扫荡开启等级); lord().Level < level)
    return Util::StringFormat("FunOpen_desc_02", level);
  // Each star is a bit, and all three must be set: 0b101 isn't enough.
  if (story().starsOf(station_->Id) != 0b111) return "LangStory_10";
  return {};
}

void Page_StoryChapt::offerRaid() {
  if (!CheckPowerAndNumer()) return;
  if (const auto obstacle = raidObstacle()) return prompt(*obstacle);
  // The panel opens with one raid, whatever was chosen before.
  Sld_input->setValue(1);
  Tran_Raid.setActive(true);
}

void Page_StoryChapt::raid() {
  // Checks again, because stamina and attempts may have changed since offerRaid() opened the
  // panel, and the tickets matter only now that the number is chosen.
  if (!CheckPowerAndNumer() || !CheckSaodangquanNumber()) return;
  // The slider's range starts at 0, so the player can choose no raid at all.
  if (raids() == 0) return prompt("section_station_sd_03");
  Tran_Raid.setActive(false);
  story().mIsSweepingLevelUp = true;
  story().mProp = UserDataManagerClient::GetNumerById(story().mJumpItemId);
  GameMsgHandler::Send_C2G_Station_Rush(station_->Id, raids());
}
