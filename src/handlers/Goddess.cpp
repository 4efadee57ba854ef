// Handles answers about the clan's goddess, a member whom the leader has chosen. The screens send the requests themselves.
#include "net/Handlers.h"
#include "stores/ClanDataManager.h"
#include "ui/UIManager.h"

namespace {

// Shorthand for the store that all handlers below update.
ClanDataManager& clan() { return ClanDataManager::Instance(); }

// Replaces both records as a whole; used for the full info and after saving.
constexpr auto keep = [](const auto& answer) {
  clan().GoddessInfo = answer.body.Info;
  clan().DonateInfo = answer.body.DonateInfo;
};

// Stores the data in any case, but opens the goddess page only while the clan page is active,
// since the player may have left it before the answer came.
void goddessReceived(const Received<G2C_Goddess_GetInfo>& answer) {
  keep(answer);
  if (MainManager::UI().checkTargetUIActive("Page_Clan")) MainManager::UI().open("Page_Goddess");
}

// Changes only the name in the player's own clan; GoddessInfo stays as it was.
void chosen(const Received<G2C_Goddess_Choose>& answer) {
  clan().changeOwnClan([&](auto& own) { own.GoddessName = answer.body.Info.PlayerName; });
}

// The answer has no full record, so only these three fields of GoddessInfo change and the others
// are kept.
void raised(const Received<G2C_Goddess_Donate>& answer) {
  auto& goddess = clan().GoddessInfo;
  goddess.Advance = answer.body.Advance;
  goddess.Level = answer.body.Level;
  goddess.Exp = answer.body.Exp;
  clan().DonateInfo = answer.body.DonateInfo;
}

// Records the goddess's new city in the player's own clan.
void moved(const Received<G2C_Goddess_Defend>& answer) {
  clan().changeOwnClan([&](auto& own) { own.GoddessCity = answer.body.CityId; });
}

const Handlers handlers{
    on<G2C_Goddess_Seniority>("_receiveGoddessSeniority").reads().announce("UI_Goddess_Seniority"),
    on<G2C_Goddess_GetInfo>("_receiveGoddessInfo", goddessReceived).reads().announce("UI_Goddess_Info"),
    acts<G2C_Goddess_Choose>("_receiveGoddessChoose", chosen).announce("UI_Goddess_Choose"),
    acts<G2C_Goddess_Donate>("_receiveGoddessDonate", raised).announce("UI_Goddess_Donate"),
    acts<G2C_Goddess_Save>("_receiveGoddessSave", keep).announce("UI_Goddess_Save"),
    acts<G2C_Goddess_Defend>("_receiveGoddessDefend", moved).announce("UI_Goddess_Defend"),
};

}  // namespace
