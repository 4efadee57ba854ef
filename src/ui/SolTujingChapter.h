#pragma once
// A place where an item is to be found, with the button that leads there.
#include "ui/LinkData.h"
#include "ui/RowAction.h"
#include "ui/UIBase.h"

class SolTujingChapter : public UIBase {
public:
  void SetData(const LinkData& data);

  RowAction<LinkData, std::string> ClickEnter;  // the navigation link that leads there

protected:
  void OnLoadedUIObj() override;

private:
  Text Txt_Chapter{this, "Txt_Chapter"}, Txt_ChapProg{this, "Txt_ChapProg"};
  Button Btn_EnterChapter{this, "Btn_EnterChapter"};
  Text Txt_EnterChapter{this, "Btn_EnterChapter/Txt_EnterChapter"};
  Image Img_Lock{this, "Img_Lock"};

  LinkData mData;
  std::string GotoString;

  void SetStationLink(const std::string& stationId);
  void SetSysLink(const std::string& link);
};
