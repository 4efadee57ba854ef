#pragma once
// Shortens what takes time, or brings more of a resource, with items that the player holds or buys here. It opens with the server's
// answer; GeneralSpeedDataPro tells what it is about.
#include "features/buildings/speedup_proposal.h"
#include "protocol/economy/BuildingRecords.h"
#include "ui/Com_Time.h"
#include "ui/NumberChooser.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

class SolGeneralSpeedResItem : public UIBase {
public:
  void SetData(const CLS_ShopGoodsInfo& data);

  Button Btn_use{this, "Btn_use"}, Btn_Batchuse{this, "Btn_Batchuse"}, Btn_buyAndUse{this, "Btn_buyAndUse"};
  CLS_ShopGoodsInfo CurData;

private:
  Image Img_Icon1{this, "Img_Icon1"};
  Text Txt_Itemname{this, "Txt_Itemname"}, Txt_Itemcount{this, "Txt_Itemcount"}, Txt_onekeydes{this, "Txt_onekeydes"};
  Image Img_jingbi{this, "Img_jingbi"};
  Text Txt_Showyuanbao1{this, "Img_jingbi/Txt_Showyuanbao1"};
  Text Txt_GeneralSpeedResLimit{this, "Txt_GeneralSpeedResLimit"};  // how many can be bought today
};

class SolgeneralSpeedUsagNoticeItem : public UIBase {
public:
  void SetData(const CLS_ShopGoodsInfo& entry);

private:
  Image Img_Icon{this, "Img_Icon"};
  Text Txt_Des{this, "Txt_Des"}, Txt_num{this, "Txt_num"};
};

class Page_GeneralSpeed : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onRefresh(const Payload& answer) override;

private:
  Tran Tran_Erji{this, "Tran_Erji"};
  Button Btn_CloseBtn{this, "Btn_CloseBtn"};

  Tran Tran_SpeedUp{this, "Tran_SpeedUp"};  // time
  Text Txt_Speedupname{this, "Tran_SpeedUp/Txt_Speedupname"};
  Slider Sld_Time{this, "Tran_SpeedUp/Sld_Time"};
  Image Img_jingbi1{this, "Tran_SpeedUp/Img_jingbi1"};
  Text Txt_Showyuanbao{this, "Tran_SpeedUp/Img_jingbi1/Txt_Showyuanbao"};
  Text Txt_jinbimianfei{this, "Tran_SpeedUp/Txt_jinbimianfei"};
  Button Btn_Fast{this, "Tran_SpeedUp/Btn_Fast"};
  Text Txt_onekeydes1{this, "Tran_SpeedUp/Txt_onekeydes1"};
  Button Btn_AKeyToUse{this, "Tran_SpeedUp/Btn_AKeyToUse"};

  Tran Tran_IncreaseRes{this, "Tran_IncreaseRes"};  // a resource
  Image Img_ResIcon{this, "Tran_IncreaseRes/Img_ResIcon"};
  Text Txt_totlestonenum{this, "Tran_IncreaseRes/Txt_totlestonenum"}, Txt_totlegoldnum{this, "Tran_IncreaseRes/Txt_totlegoldnum"};  // owned, needed
  Button Btn_Allused{this, "Tran_IncreaseRes/Btn_Allused"};

  Tran Tran_ScrollArea{this, "Tran_ScrollArea"};
  RowTemplate<SolGeneralSpeedResItem> Sol_GeneralSpeedResItem{this, "Sol_GeneralSpeedResItem"};
  ScrollList<SolGeneralSpeedResItem> items_{*this, Tran_ScrollArea, Sol_GeneralSpeedResItem};

  Tran Tran_UsageNoticeOrAffirm{this, "Tran_UsageNoticeOrAffirm"};  // asks what exactly is to be used
  Text Txt_UsageNticetitle{this, "Tran_UsageNoticeOrAffirm/Txt_UsageNticetitle"};
  Tran Tran_UsageNotice{this, "Tran_UsageNoticeOrAffirm/Tran_UsageNotice"};  // several items
  Text Txt_UsageNoticedes{this, "Tran_UsageNoticeOrAffirm/Tran_UsageNotice/Txt_UsageNoticedes"};
  RowTemplate<SolgeneralSpeedUsagNoticeItem> Sol_generalSpeedUsagNoticeItem{this, "Tran_UsageNoticeOrAffirm/Tran_UsageNotice/Rows/Sol_generalSpeedUsagNoticeItem"};
  Rows<SolgeneralSpeedUsagNoticeItem> proposed_{Sol_generalSpeedUsagNoticeItem};
  Tran Tran_UsageAffirm{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm"};  // some of one
  Image Img_Icon2{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Img_Icon2"};
  Text Txt_UsageAffirmDes{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Txt_UsageAffirmDes"};
  Control<NumberChooser> number_{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Number/NumberChooser"};
  Button Btn_UsageNoticeAffirm{this, "Tran_UsageNoticeOrAffirm/Btn_UsageNoticeAffirm"};
  Button Btn_UsageNoticeCancle{this, "Tran_UsageNoticeOrAffirm/Btn_UsageNoticeCancle"};

  Ref<Com_Time> _buildTime;
  std::int64_t price_ = 0;       // of ending it now, in gold
  std::int32_t bought_ = 0;      // this item is used as soon as it is there
  std::function<std::vector<CLS_ShopGoodsInfo>()> chosen_;  // what the question is about

  void showTime(std::int64_t milliseconds, std::int64_t price);
  void showResource();
  void showItems();
  void refreshRecruiting(const CLS_RecruitInfo& recruiting, std::int64_t price);

  void use(const std::vector<CLS_ShopGoodsInfo>& items);
  void buyAndUse(std::int32_t item);
  void askHowMany(const CLS_ShopGoodsInfo& item);
  void askOneKey();
  void Btn_FastClick();
  void finish();
  void Btn_AllusedClick();
};
