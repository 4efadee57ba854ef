/*
 * Applies the server's answers about generals to the player's data. Small changes go through
 * change(), which finds the general, edits a copy and passes it to UserDataManagerServer.
 * Level-ups, advances and star upgrades also touch WarriorData, which holds the state of the
 * screens for improving generals. Many other answers store nothing here and just name an event.
 */
#include "handlers/Warrior.h"

#include "app/MessageDispatcher.h"
#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerServer.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "net/Handlers.h"
#include "stores/WarriorData.h"

namespace {

// Changes a general in the player's data. Returns false if the player no longer has him.
template <class Change>
bool change(std::int64_t id, Change change) {
  // Finds a pointer to the stored pointer, hence the two dereferences below. It is null for an
  // unknown id.
  const auto* known = UserDataManager::Instance().warriors.find(id);
  if (!known) return false;
  // The change works on a copy, so the stored general stays as it was until UpdateWarriorData()
  // gets the finished one.
  auto general = **known;
  change(general);
  UserDataManagerServer::UpdateWarriorData(general);
  return true;
}

// A template, because the answers to both level-up requests have Id, Level and Exp. The values are
// set, not added, so handling the same answer twice does no harm to the totals.
template <class Answer>
bool keepLevel(const Answer& answer) {
  return change(answer.Id, [&](CLS_WarriorInfo& general) { general.Level = answer.Level, general.Exp = answer.Exp; });
}

std::string nameOfItem(int id) { return nameOf(ConfigUtil::mConfigItemData[id]); }

// Updates the general shown on the screen first, then the player's data. If the player no longer
// has him, the effect and the prompt are skipped.
void taught(const Received<G2C_Warrior_UpLevelNew>& answer) {
  auto& screens = WarriorData::Instance();
  if (const auto& shown = screens.ImproveWarriorInfo) {
    auto general = *shown;
    general.Level = answer.body.Level;
    // Makes a new object instead of changing the shown one, so code that still holds the old
    // pointer keeps the old level.
    screens.ImproveWarriorInfo = std::make_shared<CLS_WarriorInfo>(std::move(general));
  }
  if (!keepLevel(answer.body)) return;
  MessageDispatcher::SendMessage(DispatcherName::showAddExpEffect, answer.body);
  // Experience doesn't always bring a new level. From level 10 to 11, the first text appears; if
  // the answer still says 10, the second one names the item that was used.
  prompt(screens.WarriorLvBeforeUpgrade < answer.body.Level
             ? "WuJiangSJ_01"
             : Util::StringFormat("WuJiangSJ_02", nameOfItem(screens.WarriorUpgradeUsePropId)));
}

const Handlers handlers{
    on<G2C_Warrior_WarriorList>("ReciveGeneralListInfo",
                                [](const auto& answer) { UserDataManagerServer::SetWarriorData(answer.body.ListWarrior); })
        .reads(),
    acts<G2C_Warrior_Lock>("ReciveLock").marks().announce("UI_General_LockHero"),
    acts<G2C_Warrior_Rename>("ReciveWarriorRename").announce("UI_General_WarriorRename"),
    acts<G2C_Warrior_InBattle>("ReciveWarriorInBattle").announce("UI_General_WarriorBattle"),
    on<G2C_Warrior_Sell>("ReciveWarriorSell").announce("UI_General_WarriorSell"),
    on<G2C_Warrior_NewMark>("Receive_G2C_Warrior_NewMark",
                            [](const auto& answer) { change(answer.body.Id, [](auto& general) { general.NewMark = false; }); })
        .readsWithoutRefresh()
        .announce("UI_G2C_Warrior_NewMark"),

    // --- growth
    on<G2C_Warrior_NotifyLevelUp>("ReciveWarriorUpLv").push().announce("UI_General_WarriorUpLv"),
    acts<G2C_Warrior_UpLevel>("ReciveWarrior_G2C_Warrior_UpLevelInfo", [](const auto& answer) { keepLevel(answer.body); })
        .announce(DispatcherName::retUpLvInfo),
    acts<G2C_Warrior_UpLevelNew>("ReceiveImproveWarriorLv", taught).announce(DispatcherName::retUpLvInfo),
    on<G2C_Warrior_ImproveInfo>("ReciveWarriorImproveInfo").reads().announce("UI_General_WarriorImproveInfo"),
    acts<G2C_Warrior_Improve>("ReciveWarriorImprove").announce("UI_General_WarriorImprove"),
    acts<G2C_Warrior_Advance>("ReciveWarriorAdvance",
                              [](const auto& answer) {
                                // Cleared before the check below, so the list is empty even if the
                                // general is gone.
                                WarriorData::Instance().AdvanceMateralList.clear();
                                if (UserDataManager::Instance().warriors.contains(answer.body.WarriorInfo.Id))
                                  UserDataManagerServer::UpdateWarriorData(answer.body.WarriorInfo);
                              })
        .announce("UI_General_WarriorReborn"),
    acts<G2C_Warrior_Star>("ReciveWarriorStar", [](const auto&) { WarriorData::Instance().UpgradedStarMateralList.clear(); })
        .announce("UI_G2C_Warrior_Star"),
    acts<G2C_Warrior_Skill>("ReciveSkillLevelUp").announce("UI_SkillLevelUp"),
    acts<G2C_Warrior_Intensify>("ReciveWarriorIntensify").announce("UI_Warrior_Intensify"),
};

}  // namespace

void GameMsgHandler::Send_C2G_Warrior_ImproveInfo(std::int64_t id) {
  send(C2G_Warrior_ImproveInfo{});  // needs no id, because the same items improve all generals
}
