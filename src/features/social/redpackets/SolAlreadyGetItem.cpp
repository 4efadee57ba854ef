/*
 * Fills one row with a member's portrait, name and share, and leaves it to the caller to decide
 * who is best.
 */
#include "features/social/redpackets/SolAlreadyGetItem.h"

#include "data/countries.h"

void SolAlreadyGetItem::SetAlreadyGetItem(const CLS_RedPacketMember& member, bool best) {
  Img_PlayerIcon.show(UIDataManager::GetHeadIconName(member.HeadId));
  Txt_PlayerName->setPlain(member.Name);
  Txt_PlayerGetMoneyNum.show(member.Bonus);
  Tran_Best.setActive(best);
}
