/*
 * Shows one ranking of players, generals or equipment and the details behind its entries. show()
 * stores the type and the list, fills the player's own row and then the list rows. clicked() needs
 * the stored type to know whether an entry's Uid means a player, a general or a piece of
 * equipment. Details of the last two come from RankMgr or, if they aren't there, from an answer
 * that the listeners pass to the same show() overloads.
 */
#include "features/social/rankings/RankBoard.h"

#include <algorithm>

#include "data/lord.h"
#include "features/social/rankings/own_entry.h"
#include "handlers/Friend.h"
#include "handlers/Top.h"
#include "stores/RankMgr.h"
#include "ui/Com_DecTip.h"

namespace {

const char* measureOf(ETopType type) {
  if (type == ETopType::玩家等级) return "Rank_Level";
  return ranksPlayers(type) || type == ETopType::武将战力 ? "LangWarrior_03" : "Rank_Score";
}

}  // namespace

void RankBoard::OnLoadedUIObj() {
  setOnClick([this] { clicked(*Tran_Self); }, Tran_Self.node());
  listen([this](const G2C_Top_InfoWarrior& answer) { show(answer.InfoWarrior); });
  listen([this](const G2C_Top_InfoEquip& answer) { show(answer.InfoEquip); });
}

void RankBoard::show(ETopType type, const std::vector<CLS_TopData>& list) {
  type_ = type;
  list_ = list;
  Txt_Measure.say(measureOf(type));
  const auto puid = lord().Puid;
  // The own row takes the first of these that exists: an entry with the player's Puid, ranked by
  // its position (index 4 gives rank 5); in player rankings, an entry with his id as Uid, shown
  // unranked; an entry built by ownEntry(); a blank row.
  const auto own = std::ranges::find(list_, puid, &CLS_TopData::Puid);
  const auto named = ranksPlayers(type) ? std::ranges::find(list_, puid, &CLS_TopData::Uid) : list_.end();
  if (own != list_.end()) Tran_Self->LoadSelfItemInfo(type, *own, int(own - list_.begin()) + 1);
  else if (named != list_.end()) Tran_Self->LoadSelfItemInfo(type, *named, 0);
  else if (const auto entry = ownEntry(type)) Tran_Self->LoadSelfItemInfo(type, *entry, 0);
  else Tran_Self->SetEmptyInfo();

  rows.show(
      list_,
      [this](SolRankItem& row, const auto& entry, int index) {
        row.LoadItemInfo(type_, entry, index + 1);
        // The handler reads the row's mTopData at the moment of the tap, so it uses the entry that
        // the row loaded last.
        setOnClick([this, &row] { clicked(row); }, row.node());
      },
      true);
}

void RankBoard::clicked(const SolRankItem& row) {
  const auto uid = row.mTopData.Uid;
  if (uid == 0) return;  // the player's own row is empty, because he has nothing that could be ranked
  const auto& known = RankMgr::Instance();
  if (ranksPlayers(type_)) return GameMsgHandler::GetPlayerData(uid);
  if (type_ == ETopType::武将战力) {
    if (const auto* general = known.WarriorDataDic.find(uid)) show(general->InfoWarrior);
    else GameMsgHandler::RequestWarriorInfo(uid);
  } else {
    if (const auto* piece = known.EquipDataDic.find(uid)) show(piece->InfoEquip);
    else GameMsgHandler::RequestEquipInfo(uid);
  }
}

void RankBoard::show(const CLS_WarriorInfo& general) {
  if (!_warriorAttributeShow) _warriorAttributeShow = MainManager::UI().createUI<Com_WarriorAttributeShow>(*this);
  _warriorAttributeShow->SetWarriorInUi(general, *Tran_WarriorDetail);
}

void RankBoard::show(const CLS_EquipInfo& piece) { FloatingTip::open<Com_DecTip>(*this, *Tran_WarriorDetail).CreatDecTip(piece); }
