#include "ui/equip_questions.h"

#include "app/Util.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "handlers/Equip.h"
#include "ui/Page_BatchResolve.h"
#include "ui/UIManager.h"

namespace {

void ask(const char* question, const CLS_EquipInfo& piece, const auto& send) {
  const auto name = fmt::format("{}+{}", nameOf(ConfigUtil::mConfigEquipData[piece.ConfigId]), piece.Intensify);
  MainManager::UI().ShowPopUp(Util::StringFormat(question, name), ePopUpType::TypeCancelOK,
                              [&send, id = piece.Id] { send(std::vector{id}); });
}

}  // namespace

void equipQuestions::sell(const CLS_EquipInfo& piece) {
  ask("tips_equip_buy", piece, GameMsgHandler::Send_C2G_Equip_WarriorSell);
}

void equipQuestions::takeApart(const CLS_EquipInfo& piece) {
  ask("tips_equip_decompose", piece, GameMsgHandler::Send_C2G_Equip_WarriorResolve);
}

void equipQuestions::takeApartByQuality() {
  Page_BatchResolve::open([](const std::vector<std::int32_t>& qualities) {
    MainManager::UI().ShowPopUp("tips_equip_decomposeAll", ePopUpType::TypeCancelOK,
                                [qualities] { GameMsgHandler::Send_C2G_Equip_WarriorResolveQuality(qualities); });
  });
}
