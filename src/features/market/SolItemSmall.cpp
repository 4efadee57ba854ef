/*
 * Shows an own offer with either a countdown or a text that says why there is none.
 */
#include "features/market/SolItemSmall.h"

#include "data/server_clock.h"

void SolItemSmall::show(const CocInfo& info, UIBase& screen) {
  icon_.show(info, screen, *Tran_ImgParent_Small, info.kind() != ECocGoodsType::Warrior);
  showGoodsName(Txt_Name_Small, info);
  Txt_BuyPrice_Small.show(info.price());

  const double left = (info.mAuctionInfo.DtExpire - UIDataManager::ServerDateTime()).TotalSeconds();
  // Checked before the expiry, so an offer with Review set shows this text even if its time is
  // over.
  if (info.mAuctionInfo.Review) return showState("ShangHui_tips_21");
  if (left <= 0) return showState("ShangHui_tips_15");
  showState("");
  // When the countdown ends, the row changes to the expired text by itself, without new data.
  mComtime->SetTime(left, {.rFunc = [this] { showState("ShangHui_tips_15"); }});
}

void SolItemSmall::showState(const char* reason) {
  Txt_TimeLeft.say(reason);
  mComtime->node().setActive(*reason == '\0');
}
