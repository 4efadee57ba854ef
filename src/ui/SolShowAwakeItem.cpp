/*
 * Fills one award row through showAward() and writes the count after an X, such as X5.
 */
#include "ui/SolShowAwakeItem.h"

#include "ui/award_cell.h"

void SolShowAwakeItem::SetShowAwakeItem(EAwardType type, std::int32_t id, std::int64_t num) {
  showAward({Img_ShowAwakeFrame, Img_ShowAwakeIcon, Img_ShowAwakeFram, Img_Bound, Txt_ShowAwakeName}, type, id);
  Txt_ShowAwakeNum.show("X" + std::to_string(num));
}
