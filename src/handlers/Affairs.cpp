/*
 * Passes answers about military affairs to MapEventData. A full list and a pushed change to one
 * affair go straight into the store, while an award or a cancellation makes the client request the
 * list again.
 */
#include "handlers/Affairs.h"

#include "net/Handlers.h"
#include "stores/MapEventData.h"
#include "ui/OpenUIManager.h"

namespace {

MapEventData& affairs() { return MapEventData::Instance(); }

void rewarded(const Received<G2C_Affairs_Award>& answer) {
  MainManager::OpenUI().OpenGeneralAward(answer.body.ListAward);
  // The answer is used only for its awards, so the list has to come from the server again.
  MapEventData::SendRequestMapEvent();
}

const Handlers handlers{
    on<G2C_Affairs_List>("Recive_G2C_GetMapEventsList", [](const auto& answer) { affairs().ReceiveMapEvent(answer.body); })
        .reads(),
    acts<G2C_Affairs_Begin>("Recive_G2C_BeginMapEvent").announce("UI_MapEvent_BeginEvnet"),
    on<G2C_Affairs_Award>("Recive_G2C_MapEventBalance", rewarded),
    acts<G2C_Affairs_Cancel>("ReceiveCancelMilitaryAffairs", [](const auto&) { MapEventData::SendRequestMapEvent(); })
        .announce("UI_C2G_Affairs_Cancel"),
    on<G2C_Affairs_Notify>("Recive_G2C_Affairs_Notify", [](const auto& push) { affairs().UpdateEvent(push.body.AffairsInfo); })
        .push(),
};

}  // namespace
