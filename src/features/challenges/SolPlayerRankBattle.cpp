#include "features/challenges/SolPlayerRankBattle.h"

#include <algorithm>

#include "data/ConfigUtil.h"
#include "data/global_constants.h"
#include "data/tables/levels.h"
#include "ui/LordHead.h"

void SolPlayerRankBattle::Init(const CLS_TheaterTopNode& info) {
  Tran_less.setActive(info.Rank % 2 != 0);
  Tran_Shuang.setActive(info.Rank % 2 == 0);
  Txt_ItemName_Player->setText(info.PlayerName);
  Txt_Num_Player->setText(info.Rank != 0 ? std::to_string(info.Score) : UIDataManager::GetEGlobalData(EGlobalId::演武厅初始积分));
  MainManager::LoadSprite().setImageSprite(*Img_Icon_Player, lordHead(info.HeadIndex));

  const auto& table = ConfigUtil::mConfigTheaterAwardData;
  const auto awards =
      std::ranges::find_if(table, [&](const auto& row) { return row.RankMin <= info.Rank && info.Rank <= row.RankMax; });
  if (awards != table.end()) rank_.show(info.Rank, awards->AwardDay, awards->AwardWeek);
  else rank_.show(info.Rank, "", "");
}
