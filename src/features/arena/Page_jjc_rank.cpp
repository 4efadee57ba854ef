/*
 * Fills the arena's ranking from one server answer. The rows of the list and the player's own row
 * use the same SetData(), so both look alike.
 */
#include "features/arena/Page_jjc_rank.h"

#include "data/ConfigUtil.h"
#include "data/rank_rows.h"
#include "data/tables/levels.h"
#include "features/arena/ArenaFighter.h"

static const Screen<Page_jjc_rank> screen;

void SolJJCrankItem::SetData(const CLS_ArenaTopData& data) {
  const ArenaFighter fighter(data);
  Txt_playerName->setPlain(fighter.Name);
  Txt_playerStore.show(fighter.Score);
  Txt_playerLevel.show(fighter.Level);
  MainManager::LoadSprite().setImageSprite(*Img_icon, fighter.portrait);
  // The awards come from the table row for this rank. A rank without such a row is shown with
  // empty awards.
  if (const auto* awards = rowOfRank(ConfigUtil::mConfigArenaData, data.Rank))
    rank_.show(data.Rank, awards->DayAward, awards->WeekAward);
  else rank_.show(data.Rank, "", "");
}

void Page_jjc_rank::refresh(const G2C_Arena_TOP& top) {
  RankItemScroll.show(top.ListArenaTopData, &SolJJCrankItem::SetData);
  selfInfo.setActive(true);
  selfInfo->SetData(top.PlayerData);
}
