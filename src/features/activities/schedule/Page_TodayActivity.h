#pragma once
// What is on today and tomorrow, by the server's calendar.
#include "engine/date_time.h"
#include "ui/Rows.h"

struct ConfigTodayActivity;

class SolTodayActivityItem : public UIBase {
public:
  void InitData(const ConfigTodayActivity& activity, DateTime date);

private:
  Text Txt_Title{this, "itemFrame/titleBg/Txt_Title"}, Txt_openTip{this, "itemFrame/titleBg/Txt_Title/Txt_openTip"};
  Text Txt_Time{this, "itemFrame/Txt_Time"}, Txt_Desc{this, "itemFrame/Txt_Desc"};
  Image Img_Icon{this, "itemFrame/frameBg/Img_Icon"};
  Button Btn_Go{this, "itemFrame/Btn_Go"};
  Text Txt_GoDesc{this, "itemFrame/Btn_Go/Txt_GoDesc"};

  const ConfigTodayActivity* _mCfg = nullptr;

  void OnLoadedUIObj() override;
};

class Page_TodayActivity : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Toggle Tog_Tomorrow{this, "Tag/Tog_Tomorrow"};  // off while the tab of today is on
  Tran Tran_title{this, "Tran_title"};
  RowTemplate<SolTodayActivityItem> Sol_TodayActivityItem{this, "Scroll View/Viewport/Tran_List/Sol_TodayActivityItem"};
  Rows<SolTodayActivityItem> _mItemList{Sol_TodayActivityItem};

  void RefreshList(int daysAhead);
};
