/*
 * Keeps the bandits' state in MapEventData. The answers for info, battle and reset each bring the
 * complete BanditsInfo, so they share one handler, while a purchase updates the store through its
 * own method.
 */
#include "handlers/Bandits.h"

#include "app/Util.h"
#include "app/prompt.h"
#include "data/global_constants.h"
#include "net/Handlers.h"
#include "stores/MapEventData.h"

namespace {

// Generic, so that it fits each answer type with a BanditsInfo field.
const auto keep = [](const auto& answer) { MapEventData::Instance().SetBanditsInfo(answer.body.BanditsInfo); };

void bought(const Received<G2C_Bandits_Buy>& answer) {
  // The number of attacks in the message comes from the global constants, not from the answer.
  const auto attempts = UIDataManager::GetEGlobalData(EGlobalId::匪寇怪物攻击次数单次购买恢复);
  prompt(Util::StringFormat("LangIns_296", attempts));
  MapEventData::Instance().RefreshBanditsBuy(answer.body);
}

const Handlers handlers{
    on<G2C_Bandits_Info>("Recive_Bandits_Info", keep).reads().signal(DispatcherName::UI_BanditsInfo_refresh),
    on<G2C_Bandits_Battle>("Recive_Bandits_Battle", keep).lost(std::ref(GameMsgHandler::Send_Bandits_Info)),
    on<G2C_Bandits_Reset>("Recive_Bandits_Reset", keep)
        .lost(std::ref(GameMsgHandler::Send_Bandits_Info))
        .signal(DispatcherName::UI_BanditsInfo_refresh),
    acts<G2C_Bandits_Buy>("Recive_Bandits_Buy", bought)
        .lost(std::ref(GameMsgHandler::Send_Bandits_Info))
        .signal(DispatcherName::UI_BanditsInfo_refresh)
        .announce("UI_BanditsBuy_refresh"),
};

}  // namespace

void GameMsgHandler::updateBandits() { sendInBackground(C2G_Bandits_Info{}); }
