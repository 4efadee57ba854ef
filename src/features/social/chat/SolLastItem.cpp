/*
 * Fills a conversation row from its chat record and then queries the online status of that player.
 */
#include "features/social/chat/SolLastItem.h"

#include "sdk/IMManager.h"
#include "ui/LordHead.h"

void SolLastItem::SetData(const ChatPlayerInfo& data, bool chosen) {
  Puid = data.Puid;
  Img_Head.show(lordHead(data.HeadIndex));
  Txt_Name->setPlain(data.Name);
  Img_Red.setActive(data.bRed);
  Img_choose.setActive(chosen);
  MainManager::Im().QueryUserStatus(Puid);
}
