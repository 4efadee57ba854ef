#pragma once
// Shortens what takes time, or brings more of a resource, with items that the player holds or buys here. It opens with the
// server's answer; GeneralSpeedDataPro tells what it is about.
#include "features/buildings/SolGeneralSpeedResItem.h"
#include "protocol/economy/BuildingRecords.h"
#include "ui/Com_Time.h"
#include "ui/NumberChooser.h"
#include "ui/ScrollList.h"

class SolgeneralSpeedUsagNoticeItem : public UIBase {
public:
  void SetData(const CLS_ShopGoodsInfo& entry);

private:
  Control<SpeedItemFace> face_{this, "SpeedItemFace"};
  Text Txt_num{this, "Txt_num"};
};

struct SpeedUpProposal;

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
  Control<Com_Time> _buildTime{this, "Tran_SpeedUp/Sld_Time/Txt_Time"};
  Image Img_jingbi1{this, "Tran_SpeedUp/Img_jingbi1"};
  Text Txt_Showyuanbao{this, "Tran_SpeedUp/Img_jingbi1/Txt_Showyuanbao"};
  Text Txt_jinbimianfei{this, "Tran_SpeedUp/Txt_jinbimianfei"};
  Button Btn_Fast{this, "Tran_SpeedUp/Btn_Fast"};
  Text Txt_onekeydes1{this, "Tran_SpeedUp/Txt_onekeydes1"}, Txt_viewdetails{this, "Tran_SpeedUp/Txt_viewdetails"};
  Button Btn_AKeyToUse{this, "Tran_SpeedUp/Btn_AKeyToUse"};

  Tran Tran_IncreaseRes{this, "Tran_IncreaseRes"};  // a resource
  Text Txt_IncreaseResDes{this, "Tran_IncreaseRes/Txt_IncreaseResDes"};
  Image Img_ResIcon{this, "Tran_IncreaseRes/Img_ResIcon"}, Img_goldIcon{this, "Tran_IncreaseRes/Img_goldIcon"};
  Text Txt_totlestone{this, "Tran_IncreaseRes/Txt_totlestone"};
  Text Txt_totlestonenum{this, "Tran_IncreaseRes/Txt_totlestonenum"};  // owned
  Text Txt_totlegold{this, "Tran_IncreaseRes/Txt_totlegold"};
  Text Txt_totlegoldnum{this, "Tran_IncreaseRes/Txt_totlegoldnum"};  // needed
  Button Btn_Allused{this, "Tran_IncreaseRes/Btn_Allused"};

  Tran Tran_ScrollArea{this, "Tran_ScrollArea"};
  RowTemplate<SolGeneralSpeedResItem> Sol_GeneralSpeedResItem{this, "Sol_GeneralSpeedResItem"};
  ScrollList<SolGeneralSpeedResItem> items_{*this, Tran_ScrollArea, Sol_GeneralSpeedResItem};

  Tran Tran_UsageNoticeOrAffirm{this, "Tran_UsageNoticeOrAffirm"};  // asks what exactly is to be used
  Text Txt_UsageNticetitle{this, "Tran_UsageNoticeOrAffirm/Txt_UsageNticetitle"};
  Tran Tran_UsageNotice{this, "Tran_UsageNoticeOrAffirm/Tran_UsageNotice"};  // several items
  Text Txt_UsageNoticedes{this, "Tran_UsageNoticeOrAffirm/Tran_UsageNotice/Txt_UsageNoticedes"};
  Tran Tran_UsageNoticeScrollArea{this, "Tran_UsageNoticeOrAffirm/Tran_UsageNotice/Tran_UsageNoticeScrollArea"};
  RowTemplate<SolgeneralSpeedUsagNoticeItem> Sol_generalSpeedUsagNoticeItem{this, "Sol_generalSpeedUsagNoticeItem"};
  ScrollList<SolgeneralSpeedUsagNoticeItem> proposed_{*this, Tran_UsageNoticeScrollArea, Sol_generalSpeedUsagNoticeItem};
  Tran Tran_UsageAffirm{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm"};  // some of one
  Control<SpeedItemFace> batched_{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Item/SpeedItemFace"};
  Text Txt_UsageAffirmnum{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Txt_UsageAffirmnum"};
  Control<NumberChooser> number_{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Number/NumberChooser"};
  Button Btn_UsageNoticeAffirm{this, "Tran_UsageNoticeOrAffirm/Btn_UsageNoticeAffirm"};
  Button Btn_UsageNoticeCancle{this, "Tran_UsageNoticeOrAffirm/Btn_UsageNoticeCancle"};

  Tran Tran_GeneralSpeedBuy{this, "Tran_GeneralSpeedBuy"};  // asks before gold is paid, or all items are used
  Text Txt_GeneralSpeedbuytxt{this, "Tran_GeneralSpeedBuy/Txt_GeneralSpeedbuytxt"};
  Button Btn_GeneralSpeedBuySure{this, "Tran_GeneralSpeedBuy/Btn_GeneralSpeedBuySure"};
  Button Btn_GeneralSpeedBuyCancle{this, "Tran_GeneralSpeedBuy/Btn_GeneralSpeedBuyCancle"};

  using Items = std::vector<CLS_ShopGoodsInfo>;
  std::int64_t price_ = 0;           // of ending it now, in gold
  std::int32_t bought_ = 0;          // this item is used as soon as it is there
  std::function<Items()> chosen_;    // in Tran_UsageNoticeOrAffirm
  std::function<void()> confirmed_;  // in Tran_GeneralSpeedBuy

  void listenToAnswers();
  void showTime(std::int64_t milliseconds, std::int64_t price);
  void showSaving(const SpeedUpProposal& proposal);
  void showResource();
  void showItems();
  void refreshRecruiting(const CLS_RecruitInfo& recruiting, std::int64_t price);
  void hideQuestions();

  void use(const Items& items);
  void buyAndUse(std::int32_t item);
  void ask(const char* title, const Tran& part, std::function<Items()> chosen);
  void askHowMany(const CLS_ShopGoodsInfo& item);
  void showProposal(bool toUse);
  void confirm(const std::string& question, std::function<void()> confirmed);
  void Btn_AllusedClick();
  void Btn_FastClick();
  void finish();
};
