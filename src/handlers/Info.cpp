// Handles messages that update the player's data after the login. The server sends them without a request.
#include "handlers/Info.h"

#include <algorithm>

#include "app/GameSceneManager.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/UserDataManagerServer.h"
#include "data/pending_purchases.h"
#include "data/tables/offers.h"
#include "features/worldmap/WorldMapManager.h"
#include "net/AwaitedRequests.h"
#include "net/Handlers.h"
#include "protocol/social/Guild.h"
#include "sdk/AttributionSDK.h"
#include "sdk/SDKManager.h"
#include "stores/ClanDataManager.h"
#include "stores/RedEnvelopeData.h"
#include "stores/StoryLevelData.h"
#include "stores/TaskCenter.h"
#include "stores/chat_store.h"
#include "ui/UIManager.h"

namespace {

using enum EInfoUpdateMode;

UserDataManager& player() { return UserDataManager::Instance(); }

// --- changes ------------------------------------------------------------------------------------------------------------

void apply(const CLS_UpdateInfoWarrior& change) {
  const auto& general = change.WarriorInfo;
  const auto mode = EInfoUpdateMode(change.Mode);
  if (mode == Add) UserDataManagerServer::AddWarriorData(general);
  else if (mode == Remove) UserDataManagerServer::RemoveWarriorData(general.Id);
  else if (mode == Update) UserDataManagerServer::UpdateWarriorData(general);
}

void updated(const Received<G2C_Info_PushUpdate>& push) {
  for (const auto& change : push.body.ListUpdateEquip) UserDataManagerServer::UpdateWarriorEquip(change);
  for (const auto& change : push.body.ListUpdateItem) UserDataManagerServer::UpdateBagItem(change);
  for (const auto& change : push.body.ListUpdateWarrior) apply(change);
}

// --- complete lists -----------------------------------------------------------------------------------------------------

void equipmentListed(const Received<G2C_Info_PushEquip>& push) {
  if (push.body.PageIndex == 1) UserDataManagerServer::SetWarriorEquip(push.body.DictEquip);
  else UserDataManagerServer::AddWarriorEquip(push.body.DictEquip);
}

void generalsListed(const Received<G2C_Info_PushWarrior>& push) {
  UserDataManagerServer::SetCombatPower(push.body.CombatPower);
  UserDataManagerServer::SetWarriorData(push.body.ListWarrior);
}

// Closes the screens that only work for members of a clan, and tells the player why. Page_Clan stays open, because players
// without a clan use it to join one, but its panels close. If the player is leaving the clan himself, he needn't be told.
void closeClanScreens() {
  bool closed = MainManager::UI().isOpen("Page_Clan") && !AwaitedRequests::Instance().isAwaited(C2G_Guild_TryLeave::ProtocolId);
  for (const char* screen : {"Page_ClanAffairs", "Page_ClanCityBox", "Page_ClanSalary", "Page_ClanSalaryDetails",
                             "Page_ClanMilitary", "Page_Goddess", "Page_GoddessArmy", "Page_GoddessBuff", "Page_GoddessCity",
                             "Page_GoddessWeb", "Page_RedEnvelope", "Page_TakeOrSendMoney", "Page_WarSituation"})
    if (MainManager::UI().GetTargetUI(screen, false)) MainManager::UI().CloseUI(screen), closed = true;
  if (MainManager::UI().GetTargetUI("Page_BigMapPvp", false)) MainManager::WMap().siegeView.leave(), closed = true;
  if (closed) prompt("Clan_Expelled");
}

// --- level-ups of the lord ----------------------------------------------------------------------------------------------

void report(const CLS_ValueChangeInfo& levels) {
  static constexpr std::int64_t milestones[]{5, 10, 15, 20, 25, 30, 50, 70, 100};
  if (std::ranges::count(milestones, levels.ValueNew) == 0) return;
  const auto level = std::to_string(levels.ValueNew);
  MainManager::Attribution().TrackRichEvent("af_level_" + level + "_achieved",
                                            {{"old_level", std::to_string(levels.ValueOld)}, {"new_level", level}});
}

// Shows a level-up of the lord. During a battle or a raid (an instant victory), stores the level-up and shows it afterwards. If
// the lord also gets a new title of nobility, the screen of the title opens first.
void show(const GeneralAwardData& news) {
  auto& story = StoryLevelData::Instance();
  auto& ui = MainManager::UI();
  if (story.mIsSweepingLevelUp) {
    story.raidLevelUp.join(news);
  } else if (MainManager::Scene().IsBattle()) {
    story.mIsNeedShowLevelUp = true;
    story.mGeneralAwardData.join(news);
  } else if (player().isJueweiUp) {
    TaskCenter::Instance().JueweiAndLvAwardData1.join(news);
    ui.open("Page_Title_Promotion");
  } else {
    ui.open("Page_General_Award");
    ui.refreshUI("Page_General_Award", news, false);
  }
}

void levelUp(const Received<G2C_Info_NotifyLevelUp>& push) {
  const auto& news = push.body;
  const auto level = std::int32_t(news.ChangeLevel.ValueNew);
  report(news.ChangeLevel);
  UserDataManagerServer::SetUserLive(level);
  UserDataManagerServer::SetUserExp(std::int32_t(news.ChangeExp.ValueNew));
  SDKManager::Instance().SetRole();

  show({.AwardType = AwardType::LevelUp,
        .Cls_award_List = news.ListAward,
        .BeforeLevel = std::int32_t(news.ChangeLevel.ValueOld),
        .AfterLevel = level,
        .SpiritOld = news.ChangeSpirit.ValueOld,
        .SpiritNew = news.ChangeSpirit.ValueNew});
}

const Handlers handlers{
    on<G2C_Info_PushAll>("RecivePlayerDataUpdate", [](const auto& push) { receiveLord(push.body.InfoBase, push.body.InfoMisc); })
        .push()
        .announce("GMA_G2C_INFO_PUSHALL"),
    on<G2C_Info_PushItem>("ReciveItemInfo", [](const auto& push) { UserDataManagerServer::SetUserBagData(push.body.ListItem); })
        .push(),
    on<G2C_Info_PushEquip>("ReciveEquipInfo", equipmentListed).push(),
    on<G2C_Info_PushWarrior>("ReciveWarriorInfo", generalsListed).push(),
    on<G2C_Info_PushUpdate>("RecivePlayerInfoPush", updated).push(),
    on<G2C_Info_NotifyLevelUp>("ShowUpLive", levelUp).push(),
    on<G2C_Info_NotifyTitle>("ShowJueweiUp", [](const auto&) { player().isJueweiUp = true; }).push(),
};

}  // namespace

void receiveLord(const CLS_Info_Base& base, const CLS_Info_Misc& misc) {
  const auto* lord = UserDataManagerClient::GetUserInfoBase();
  const bool moves = lord && lord->GuildUid != base.GuildUid, leaves = moves && lord->GuildUid != 0;
  if (moves) {  // deletes the old clan's messages and red envelopes, and hides the button for its war news
    ClanDataManager::Instance().GotoWarNotiy = false;
    ChatStore::Instance().chatGuildlist.clear();
    RedEnvelopeData::Instance().RedEnvelopeInfoClassify({}, false);
  }
  UserDataManagerServer::SetUserInfoBase(base);
  if (leaves) closeClanScreens();
  UserDataManagerServer::SetUserInfoMisc(misc);
  OfferSales::markRefreshed(ERechargeType::充值获得会员卡);
}
