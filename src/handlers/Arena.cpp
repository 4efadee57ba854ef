/*
 * Handles the arena's answers. The battle report and the ranking open their own screens with the
 * answer as data, and a refresh of the opponents requests the arena's info again.
 */
#include "handlers/Arena.h"

#include "net/Handlers.h"
#include "ui/OpenUIManager.h"

namespace {

// The returned handler keeps only the pointer, so `screen` must be a string literal or live
// equally long.
auto showsOn(const char* screen) {
  return [=](const auto& answer) { MainManager::OpenUI().OpenWith(screen, answer.body); };
}

const Handlers handlers{
    on<G2C_Arena_Info>("Recive_G2C_Arena_Info").reads().announce("JJC_G2C_Arena_Info"),
    on<G2C_ArenaBattleReport>("Recive_G2C_ArenaBattleReport", showsOn("Page_Arena_Battlefield")).reads(),
    acts<G2C_ArenaMatch_Buy>("Recive_G2C_ArenaMatch_Buy").announce("JJC_G2C_ArenaMatch_Buy"),
    on<G2C_Arena_TOP>("Recive_G2C_Arena_TOP", showsOn("Page_jjc_rank")).reads(),
    acts<G2C_ArenaMatch_Refresh>("Recive_G2C_ArenaMatch_Refresh", [](const auto&) { GameMsgHandler::Send_G2C_Arena_Info(); }),
    on<G2C_Arena_Defense>("Recive_C2G_Arena_Defense")
        .reads()
        .announce("JJC_G2C_Arena_Defense")
        .announce("JJC_2_G2C_Arena_DefenseList"),
};

}  // namespace
