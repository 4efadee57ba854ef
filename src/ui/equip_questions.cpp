/*
 * Puts a confirmation popup in front of each request to sell or take apart equipment. For a single
 * piece, ask() builds the question and sends the id once the player confirms. By quality, the
 * player first chooses qualities on a page, then confirms the count of matching pieces, and the
 * request carries the qualities instead of ids.
 */
#include "ui/equip_questions.h"

#include <algorithm>

#include "app/Util.h"
#include "app/prompt.h"
#include "data/UserDataManagerClient.h"
#include "data/row_name.h"
#include "data/tables/items.h"
#include "handlers/Equip.h"
#include "ui/Page_BatchResolve.h"
#include "ui/UIManager.h"

namespace {

// `send` is captured by reference and called after ask() has returned. This works because the
// callers pass plain functions; a local lambda would be gone by then. The id is copied, so the
// popup doesn't depend on `piece`.
void ask(const char* question, const CLS_EquipInfo& piece, const auto& send) {
  const auto* row = ConfigUtil::mConfigEquipData[piece.ConfigId];
  const auto name = fmt::format("{}+{}", nameOf(row), piece.Intensify);
  MainManager::UI().ShowPopUp(Util::StringFormat(question, name, row ? row->GoldPrice : 0), ePopUpType::TypeCancelOK,
                              [&send, id = piece.Id] { send(std::vector{id}); });
}

}  // namespace

void equipQuestions::sell(const CLS_EquipInfo& piece) {
  ask("tips_equip_buy", piece, GameMsgHandler::Send_C2G_Equip_WarriorSell);
}

void equipQuestions::takeApart(const CLS_EquipInfo& piece) {
  ask("tips_equip_decompose", piece, GameMsgHandler::Send_C2G_Equip_WarriorResolve);
}

std::vector<std::int64_t> equipQuestions::unwornPieces(const std::vector<std::int32_t>& qualities) {
  std::vector<std::int64_t> pieces;
  // A piece without a table row is skipped, because its quality is unknown.
  for (const auto& [id, piece] : UserDataManagerClient::GetWarriorEquipInfos())
    if (const auto* row = ConfigUtil::mConfigEquipData[piece->ConfigId]; row && std::ranges::count(qualities, row->Quality))
      pieces.push_back(id);
  return pieces;
}

void equipQuestions::takeApartByQuality() {
  Page_BatchResolve::open([](const std::vector<std::int32_t>& qualities) {
    const auto count = unwornPieces(qualities).size();
    // With nothing to take apart, the player gets a notice and no popup.
    if (count == 0) return prompt("Ins_20190829_020");
    std::string names;
    // Qualities 2 and 3 give the texts of equip_quality_2 and equip_quality_3, joined by "、".
    for (const auto quality : qualities)
      names += (names.empty() ? "" : "、") + LanguageManager::GetTextByKey(fmt::format("equip_quality_{}", quality));
    MainManager::UI().ShowPopUp(Util::StringFormat("tips_equip_decomposeAll", names, count), ePopUpType::TypeCancelOK,
                                [qualities] { GameMsgHandler::Send_C2G_Equip_WarriorResolveQuality(qualities); });
  });
}
