/*
 * Fills one ranking row from a `CLS_TheaterTopNode`; odd and even ranks get different backgrounds.
 */
#include "features/challenges/SolPlayerRankBattle.h"

#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/rank_rows.h"
#include "data/tables/levels.h"
#include "ui/LordHead.h"

void SolPlayerRankBattle::Init(const CLS_TheaterTopNode& info) {
  Tran_less.setActive(info.Rank % 2 != 0);
  Tran_Shuang.setActive(info.Rank % 2 == 0);
  Txt_ItemName_Player->setPlain(info.PlayerName);
  // Rank 0 shows the configured start score instead of `Score`.
  Txt_Num_Player.show(info.Rank != 0 ? std::to_string(info.Score) : UIDataManager::GetEGlobalData(EGlobalId::演武厅初始积分));
  Img_Icon_Player.show(lordHead(info.HeadIndex));

  // A rank without an award row still appears, with empty award texts.
  if (const auto* awards = rowOfRank(ConfigUtil::mConfigTheaterAwardData, info.Rank))
    rank_.show(info.Rank, awards->AwardDay, awards->AwardWeek);
  else rank_.show(info.Rank, "", "");
}
