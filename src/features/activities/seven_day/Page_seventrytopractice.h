#pragma once
// The first week of a lord: each day brings tasks of three kinds, and an offer.
#include "ui/Countdown.h"
#include "features/activities/seven_day/SolsevenPtitleitemthree.h"
#include "ui/Rows.h"
#include "ui/ScrollList.h"

struct ConfigActivity7Day;

// The tab of a day, or of a kind.
class SevenDayTab : public UIBase {
public:
  struct Look {
    std::string name;
    bool chosen, news;
  };
  void SetData(const Look& look, std::function<void()> tapped);  // one that takes no tap is locked

private:
  Image Img_choose{this, "Img_choose"}, Img_lock{this, "Img_lock"};
  Text Txt_name{this, "Txt_name"};
  Tran Tran_LittleRedDot{this, "Tran_LittleRedDot"};
};

class Page_seventrytopractice : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_seventrytopractice{this, "Tran_seventrytopractice"}, Tran_title{this, "Tran_title"};
  Countdown Txt_ActivedicItemname3{this, "Tran_seventrytopractice/Img_ActiveIcon/Txt_ActivedicItemname3"};
  RowTemplate<SevenDayTab> Sol_sevenPtitleitemone{this, "Tran_seventrytopractice/Tran_sevenTitle/Sol_sevenPtitleitemone"};
  RowTemplate<SevenDayTab> Sol_sevenPtitleitemtwo{this, "Tran_seventrytopractice/Tran_sevenTitleone/Sol_sevenPtitleitemtwo"};
  Rows<SevenDayTab> days_{Sol_sevenPtitleitemone}, kinds_{Sol_sevenPtitleitemtwo};

  Tran Tran_sevenTitletwo{this, "Tran_seventrytopractice/Tran_sevenTitletwo"};
  RowTemplate<SolsevenPtitleitemthree> Sol_sevenPtitleitemthree{
      this, "Tran_seventrytopractice/Tran_sevenTitletwo/Sol_sevenPtitleitemthree"};
  ScrollList<SolsevenPtitleitemthree> _scroll{
      *this, Tran_sevenTitletwo, Sol_sevenPtitleitemthree, {.cellsize = glm::vec2(890, 170)}};

  Tran Tran_remainingtime{this, "Tran_seventrytopractice/Tran_remainingtime"};  // the offer
  Text Txt_xianshiname{this, "Tran_seventrytopractice/Tran_remainingtime/Image/Txt_xianshiname"};
  Text Txt_yuanjianum{this, "Tran_seventrytopractice/Tran_remainingtime/Image/Txt_yuanjia/yuanbao/Txt_yuanjianum"};
  Text Txt_xianjianum{this, "Tran_seventrytopractice/Tran_remainingtime/Image/Txt_xianjia/yuanbao/Txt_xianjianum"};
  Image Img_remainingtimeAward{this, "Tran_seventrytopractice/Tran_remainingtime/Img_remainingtimeAward"};
  Button Btn_Btnbuy{this, "Tran_seventrytopractice/Tran_remainingtime/Btn_Btnbuy"};
  Text Txt_Btnbuy{this, "Tran_seventrytopractice/Tran_remainingtime/Btn_Btnbuy/Txt_Btnbuy"};

  const ConfigActivity7Day* CurSevenDayHalffareconfig = nullptr;  // the offer that shows

  void showTimeLeft();
  void InitInterFaceData();
  void showTabs();
  void showTasks();
  void showOffer(const CLS_TaskInfo& offer);
};
