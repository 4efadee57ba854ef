#include "features/arena/Page_jjc_rank.h"

#include "data/ConfigUtil.h"
#include "data/rank_rows.h"
#include "data/tables/levels.h"
#include "features/arena/ArenaFighter.h"

static const Screen<Page_jjc_rank> screen;

void SolJJCrankItem::SetData(const CLS_ArenaTopData& data) {
  const ArenaFighter fighter(data);
  Txt_playerName->setPlain(fighter.Name);
  Txt_playerStore->setText(std::to_string(fighter.Score));
  Txt_playerLevel->setText(std::to_string(fighter.Level));
  MainManager::LoadSprite().setImageSprite(*Img_icon, fighter.portrait);
  if (const auto* awards = rowOfRank(ConfigUtil::mConfigArenaData, data.Rank))
    rank_.show(data.Rank, awards->DayAward, awards->WeekAward);
  else rank_.show(data.Rank, "", "");
}

void Page_jjc_rank::refresh(const G2C_Arena_TOP& top) {
  RankItemScroll.show(int(top.ListArenaTopData.size()), [entries = top.ListArenaTopData](SolJJCrankItem& row, int index) {
    row.SetData(entries[std::size_t(index)]);
  });
  selfInfo.setActive(true);
  selfInfo->SetData(top.PlayerData);
}
