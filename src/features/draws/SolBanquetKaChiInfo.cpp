/*
 * Fills a pool's row, with a red dot if the player holds at least one ticket for it.
 */
#include "features/draws/SolBanquetKaChiInfo.h"

#include "data/UserDataManagerClient.h"
#include "data/tables/market.h"
#include "stores/draw_pools.h"

void SolBanquetKaChiInfo::Setdata(const ConfigDraw& pool, bool chosen) {
  Img_KaChiImgbg.show(pool.Image);
  Txt_name.say(pool.NameImage);
  Img_choose.setActive(chosen);
  Img_redPoint.setActive(UserDataManagerClient::GetItemNumer(draw_pools::ticket(pool)) > 0);
  const auto left = draw_pools::timeLeft(pool).TotalSeconds();
  // With no time left, the countdown is hidden and not set.
  Tran_stime.setActive(left > 0);
  if (left > 0) comtime->SetTime(left, {.type = TimeState::DD_HH_MM_SS, .Fromt = true});
}
