/*
 * Shows the icon, name and price of an offer taken straight from its auction data.
 */
#include "features/market/SolShellDesGoods.h"

void SolShellDesGoods::SetShellDesGoods(const CocInfo& info, UIBase& screen) {
  icon_.show(info, screen, *Tran_ShellIconNow, true);
  showGoodsName(Txt_ShellNameNow, info);
  Txt_ShellNumNow.show(info.mAuctionInfo.Price);
}
