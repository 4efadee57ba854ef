#include "features/social/redpackets/SolAlreadyGetItem.h"

#include "app/MainManager.h"
#include "data/countries.h"
#include "resources/LoadSpriteManager.h"

void SolAlreadyGetItem::SetAlreadyGetItem(const CLS_RedPacketMember& member, bool best) {
  MainManager::LoadSprite().setImageSprite(*Img_PlayerIcon, UIDataManager::GetHeadIconName(member.HeadId));
  Txt_PlayerName->setPlain(member.Name);
  Txt_PlayerGetMoneyNum->setText(std::to_string(member.Bonus));
  Tran_Best.setActive(best);
}
