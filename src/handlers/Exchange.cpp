/*
 * Sends order requests for the exchange and reacts to their answers. The list request combines its
 * mode argument with the trade type and page held in BourseManager. After an order is placed,
 * revoked or traded, the list is requested again, and its arrival opens the screen if needed.
 */
#include "handlers/Exchange.h"

#include "app/prompt.h"
#include "engine/format.h"
#include "net/Handlers.h"
#include "stores/BourseManager.h"
#include "ui/UIManager.h"

namespace {

// Lists also arrive as refreshes while the screen is open, so it is opened only if it isn't active
// yet.
void showScreen(const Received<G2C_Exchange_List>&) {
  auto& ui = MainManager::UI();
  if (!ui.checkTargetUIActive("Page_Bourse")) ui.open("Page_Bourse");
}

// Requests the visible orders again after each change. Also after a refusal, because another player may have been faster.
constexpr auto listAgain = [](const auto&...) { GameMsgHandler::SendRequestList(BourseManager::Instance().ExchangeMode); };

void traded(const Received<G2C_Exchange_Transaction>& answer) {
  prompt("Ins_20190829_031");
  listAgain(answer);
}

// Revoking and trading also request the list after a refusal; placing an order does so only after
// success.
const Handlers handlers{
    on<G2C_Exchange_List>("getExchangeList", showScreen).reads().announce("Exchange_G2C_Receive"),
    acts<G2C_Exchange_Revoke>("getDeleteTrade", listAgain).refused(listAgain),
    acts<G2C_Exchange_Shelves>("getExchangeShelves", listAgain),
    acts<G2C_Exchange_Transaction>("getExchangeTransaction", traded).refused(listAgain),
    on<G2C_GetTransactionLogList>(
        "getTransactionLog", [](const auto& answer) { BourseManager::Instance().TradgeLogList = answer.body.ListTransactionLog; })
        .reads()
        .announce("UI_G2C_GetTradeLogList"),
};

}  // namespace

// Set ExTradeType and SeverPage before calling, since both are read here. With Buy and page 2, the
// request asks for page 2 of other players' orders; a type other than Buy or Sold asks for the
// player's own.
void GameMsgHandler::SendRequestList(EDesignMode mode) {
  using enum BourseManager::TradeType;
  const auto& screen = BourseManager::Instance();
  const bool ofOthers = screen.ExTradeType == Buy || screen.ExTradeType == Sold;
  send(C2G_Exchange_List{.DesignFlag = int(ofOthers ? EDesignFlag::Other : EDesignFlag::Self),
                         .DesignMode = int(mode),
                         .PageIndex = screen.SeverPage});
}

void GameMsgHandler::SendExchangeShelves(EDesignMode mode, double price, std::int64_t count) {
  send(C2G_Exchange_Shelves{.DesignMode = int(mode), .Price = cutToInt<std::int64_t>(price), .Count = count});
}
