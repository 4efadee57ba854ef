#include "features/market/SolShellDesGoods.h"

void SolShellDesGoods::SetShellDesGoods(const CocInfo& info, UIBase& screen) {
  icon_.show(info, screen, *Tran_ShellIconNow, true);
  Txt_ShellNameNow->setText(nameOfGoods(info.kind(), info.configId()));
  Txt_ShellNumNow->setText(std::to_string(info.mAuctionInfo.Price));
}
