#pragma once
// Base class of the tips for items: shows the item, how many the player has, and where he can get more.
#include "ui/Com_PropIcon.h"
#include "ui/FloatingTip.h"
#include "ui/ScrollList.h"
#include "ui/SolTujingChapter.h"

struct ConfigItem;

class ItemTip : public FloatingTip {
protected:
  void OnLoadedUIObj() override;
  virtual void RefreshItemNumText();

  bool showItem(std::int32_t itemId);  // returns false if the item doesn't exist

  const ConfigItem* ItemSheet = nullptr;
  std::vector<LinkData> AllLinkList;

private:
  Widget<Com_PropIcon> ComIcon{this, "Tran_BaseInfo/Tran_IconPos/Com_PropIcon"};
  Text Txt_ItemName{this, "Tran_BaseInfo/Txt_ItemName"}, Txt_ItemCount{this, "Tran_BaseInfo/Txt_ItemCount"};
  Tran Tran_Station{this, "Tran_tujing/Tran_Station"};
  RowTemplate<SolTujingChapter> Sol_TujingChapter{this, "Tran_tujing/Sol_TujingChapter"};
  ScrollList<SolTujingChapter> MateChapterScroll{*this, Tran_Station, Sol_TujingChapter};
  Text Txt_NoSource{this, "Tran_tujing/Txt_NoSource"};

  std::int32_t awaitedStation = 0;

  void enter(const LinkData& source, const std::string& link);
  void ReceiveStoryLevelInfoMsg();
};
