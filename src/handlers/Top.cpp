/*
 * Stores the answers about rankings in RankMgr, from which other code can read them. Apart from
 * the version, each answer goes into a dictionary under a key that it carries itself, so answers
 * to several requests can arrive in any order. A later answer with the same key replaces the whole
 * earlier one, and other entries stay.
 */
#include "handlers/Top.h"

#include "net/Handlers.h"
#include "stores/RankMgr.h"

namespace {

RankMgr& ranks() { return RankMgr::Instance(); }

const Handlers handlers{
    on<G2C_Top_TopVersion>("ReceiveTopVersionMsg", [](const auto& answer) { ranks().SetTopVersion(answer.body.TopVersion); })
        .reads()
        .announce("UI_G2C_Top_TopVersion"),
    on<G2C_Top_Toplist>("ReceiveTopListMsg", [](const auto& answer) { ranks().RankDataDic[answer.body.TopType] = answer.body; })
        .readsWithoutRefresh()
        .signal(DispatcherName::UI_G2C_Top_Toplist),
    on<G2C_Top_InfoPlayer>("ReceivePlayerDataMsg",
                           [](const auto& answer) { ranks().PlayerDataDic[answer.body.InfoPlayer.Puid] = answer.body; })
        .readsWithoutRefresh()
        .announce("UI_G2C_Top_PlayerData"),
    on<G2C_Top_InfoWarrior>("ReceiveWarroirInfoMsg",
                            [](const auto& answer) { ranks().WarriorDataDic[answer.body.InfoWarrior.Id] = answer.body; })
        .readsWithoutRefresh()
        .announce("UI_G2C_Top_WarriorInfo"),
    on<G2C_Top_InfoEquip>("ReceiveEuqipInfo",
                          [](const auto& answer) { ranks().EquipDataDic[answer.body.InfoEquip.Id] = answer.body; })
        .readsWithoutRefresh()
        .announce("UI_G2C_Top_EquipInfo"),
};

}  // namespace

// Wraps the id in the request, so that callers pass just a number.
void GameMsgHandler::RequestPlayerData(std::int64_t uid) { send(C2G_Top_InfoPlayer{.Uid = uid}); }
