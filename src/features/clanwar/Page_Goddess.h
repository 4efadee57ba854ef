#pragma once
// Screen of the clan's goddess, a member whom the leader has chosen. Gifts raise her level. While she is an enemy's prisoner,
// gifts shorten her imprisonment instead.
#include "layouts/Page_Goddess.h"
#include "ui/Com_PropIcon.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

class SolGoddessDonate : public layout::SolGoddessDonate<> {
public:
  // `bfree`: true if the goddess is a prisoner, so that the gift shortens her imprisonment.
  void SetData(std::int32_t id, std::int32_t item, std::int32_t effect, bool bfree);

private:
  Widget<Com_PropIcon> icon_{this, "Img_Item"};
  std::int32_t Id = 0, count = 0;
  bool bFree = false;

  void OnLoadedUIObj() override;
  void ClickDonation();
};

class SolGoddessLog : public layout::SolGoddessLog<> {};

class Page_Goddess : public layout::Page_Goddess<> {
protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_Time> _time{this, "Tran_Middle/Txt_Time/Tran_TimeParent"};
  Rows<SolGoddessDonate> clanDonationTypeItem{Sol_GoddessDonate};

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
