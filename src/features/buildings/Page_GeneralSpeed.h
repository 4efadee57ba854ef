#pragma once
// Screen where the player uses or buys items that shorten a job or give more of a resource. GeneralSpeedDataPro contains the job
// or the resource.
#include "features/buildings/SolGeneralSpeedResItem.h"
#include "layouts/Page_GeneralSpeed.h"
#include "ui/Com_Time.h"
#include "ui/NumberChooser.h"
#include "ui/ScrollList.h"

class SolgeneralSpeedUsagNoticeItem : public layout::SolgeneralSpeedUsagNoticeItem<> {
public:
  void SetData(const CLS_ShopGoodsInfo& entry);

private:
  Widget<SpeedItemFace> face_{this, "SpeedItemFace"};
};

struct SpeedUpProposal;

class Page_GeneralSpeed : public layout::Page_GeneralSpeed<> {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;
  void OnRelease() override;
  void onRefresh(const Payload& answer) override;

private:
  Widget<Com_Time> _buildTime{this, "Tran_SpeedUp/Sld_Time/Txt_Time"};

  ScrollList<SolGeneralSpeedResItem> items_{*this, Tran_ScrollArea, Sol_GeneralSpeedResItem};

  ScrollList<SolgeneralSpeedUsagNoticeItem> proposed_{*this, Tran_UsageNoticeScrollArea, Sol_generalSpeedUsagNoticeItem};
  Widget<SpeedItemFace> batched_{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Item/SpeedItemFace"};
  Widget<NumberChooser> number_{this, "Tran_UsageNoticeOrAffirm/Tran_UsageAffirm/Number/NumberChooser"};

  using Items = std::vector<CLS_ShopGoodsInfo>;
  std::int64_t price_ = 0;           // price in gold to finish now
  int minutes_ = 0;                  // remaining minutes in the previous frame; price_ is updated when they change
  std::function<Items()> chosen_;    // returns the items to use when the player confirms the dialog Tran_UsageNoticeOrAffirm
  std::function<void()> confirmed_;  // runs when the player confirms the dialog Tran_GeneralSpeedBuy

  void listenToAnswers();
  void showTime(std::int64_t milliseconds, std::int64_t price);
  void showPrice();
  std::string question() const;  // text that asks whether to pay `price_`
  void showSaving(const SpeedUpProposal& proposal);
  void showResource();
  void showItems();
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
