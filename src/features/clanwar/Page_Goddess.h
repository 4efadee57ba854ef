#pragma once
// The clan's goddess: gifts raise her while she is free, and shorten her captivity while she isn't.
#include "ui/Com_PropIcon.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

class SolGoddessDonate : public UIBase {
public:
  void SetData(std::int32_t id, std::int32_t item, std::int32_t effect, bool bfree);  // bfree: it is to free her

private:
  Control<Com_PropIcon> icon_{this, "Img_Item"};
  Text Txt_Info{this, "Txt_Info"}, Txt_Effect{this, "Txt_Effect"};
  std::int32_t Id = 0, count = 0;
  bool bFree = false;

  void OnLoadedUIObj() override;
  void ClickDonation();
};

class SolGoddessLog : public UIBase {
public:
  Text Txt_LogNo{this, "Txt_LogNo"}, Txt_LogName{this, "Txt_LogName"}, Txt_LogValue{this, "Txt_LogValue"};
};

class Page_Goddess : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"}, Tran_PlayerInfo{this, "Tran_PlayerInfo"};
  Tran Tran_Middle{this, "Tran_Middle"}, Tran_Info{this, "Tran_Middle/Tran_Info"};
  Image Img_Title{this, "Tran_Middle/Title/Img_Title"}, Img_NoHave{this, "Tran_Middle/Img_NoHave"};
  Image Img_Level{this, "Tran_Middle/Img_Level"}, Img_Exp{this, "Tran_Middle/Img_Level/Img_Exp"};
  Text Txt_Exp{this, "Tran_Middle/Img_Level/Txt_Exp"}, Txt_Lv{this, "Tran_Middle/Img_Level/Txt_Lv"};
  Text Txt_Time{this, "Tran_Middle/Txt_Time"};
  Slider Sld_Free{this, "Tran_Middle/Txt_Time/Sld_Free"};
  Control<Com_Time> _time{this, "Tran_Middle/Txt_Time/Tran_TimeParent"};
  Text Txt_Name{this, "Tran_Middle/Tran_Info/Txt_Name"}, Txt_City{this, "Tran_Middle/Tran_Info/Txt_City"};
  Text Txt_Power{this, "Tran_Middle/Tran_Info/Txt_Power"};
  Button Btn_Army{this, "Tran_Middle/Tran_Info/Btn_Army"}, Btn_Buff{this, "Tran_Middle/Tran_Info/Btn_Buff"};
  RowTemplate<SolGoddessDonate> Sol_GoddessDonate{this, "Tran_Middle/Tran_Info/GoddessPar/Sol_GoddessDonate"};
  Rows<SolGoddessDonate> clanDonationTypeItem{Sol_GoddessDonate};

  Tran Tran_Log{this, "Tran_Log"};
  Text Txt_Log{this, "Tran_Log/Txt_Log"}, Txt_NoLog{this, "Tran_Log/Txt_NoLog"};
  RowTemplate<SolGoddessLog> Sol_GoddessLog{this, "Tran_Log/Scroll/GoddessLog/Sol_GoddessLog"};
  Rows<SolGoddessLog> LogItem{Sol_GoddessLog};

  void UpDateGoddessInfo();
  void UpdateInfo();
  void UpDateTime();
  void UpDateDonate();
  void UpDateLog();
  void ClickArmy();
  void ClickCity();
  void ClickName();
};
