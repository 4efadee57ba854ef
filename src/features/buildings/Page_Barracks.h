#pragma once
// The barracks of an arm. Beside its upgrade: soldiers are ordered, which takes time and resources, and collected.
#include "features/buildings/BuildingPage.h"
#include "ui/NumberChooser.h"

class Page_Barracks : public BuildingPage {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_mubing{this, "Tran_mubing"};
  Image Img_BuildHeader{this, "Tran_mubing/Img_BuildHeader"};
  Text Txt_BuildLvmb{this, "Tran_mubing/Txt_BuildLvmb"};
  Text Txt_Number{this, "Tran_mubing/Txt_Number"};          // soldiers of the arm at most
  Text Txt_nextNumber{this, "Tran_mubing/Txt_nextNumber"};  // and now
  Text Txt_UpdataresName{this, "Tran_mubing/Txt_UpdataresName"};

  Tran Tran_xunlianshuoxu{this, "Tran_mubing/Tran_xunlianshuoxu"};  // ordering
  RowTemplate<SolUpdateRes> Sol_BarracksDrillNeedItem{this, "Tran_mubing/Tran_xunlianshuoxu/Tran_xunlianshuoxuarea/SolUpdateRes"};
  Rows<SolUpdateRes> _updataNeedItemList{Sol_BarracksDrillNeedItem};
  Image Img_xunlianshuoxutype{this, "Tran_mubing/Tran_xunlianshuoxu/Img_xunlianshuoxutype"};
  Control<NumberChooser> count{this, "Tran_mubing/Tran_xunlianshuoxu/Tran_count/NumberChooser"};
  Text Txt_time{this, "Tran_mubing/Tran_xunlianshuoxu/Txt_time"};
  Button Btn_zhaomu{this, "Tran_mubing/Tran_xunlianshuoxu/Btn_zhaomu"};
  Button Btn_lijizhaomu{this, "Tran_mubing/Tran_xunlianshuoxu/Btn_lijizhaomu"};  // at once, for gold
  Image Img_lijizhaomu{this, "Tran_mubing/Tran_xunlianshuoxu/Img_lijizhaomu"};
  Text Txt_lijizhaomu11{this, "Tran_mubing/Tran_xunlianshuoxu/Img_lijizhaomu/Txt_lijizhaomu11"};

  Tran Tran_xunlianshizhu{this, "Tran_mubing/Tran_xunlianshizhu"};  // they train
  Image Img_Barrackstypemb{this, "Tran_mubing/Tran_xunlianshizhu/Img_Barrackstypemb"};
  Text Txt_mubingzhongdec{this, "Tran_mubing/Tran_xunlianshizhu/Txt_mubingzhongdec"};
  Slider Sld_xunlianshichu{this, "Tran_mubing/Tran_xunlianshizhu/Sld_xunlianshichu"};
  Control<Com_Time> comtime{this, "Tran_mubing/Tran_xunlianshizhu/Sld_xunlianshichu/Tran_xunlianshichuTimeParent"};
  Button Btn_jiashuliji{this, "Tran_mubing/Tran_xunlianshizhu/Btn_jiashuliji"};
  Text Txt_jiashuliji{this, "Tran_mubing/Tran_xunlianshizhu/Btn_jiashuliji/Txt_jiashuliji"};
  Button Btn_zmwancheng{this, "Tran_mubing/Tran_xunlianshizhu/Btn_zmwancheng"};  // and are collected

  bool recruiting_ = false;  // its tab is chosen
  bool ready_ = false;       // the soldiers wait to be collected

  std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const override;
  void open(std::string_view tab) override;
  void askForRecruits();
  void SetRecruitmentData();
  void RecruitBack();

  void SetNeedMateraildata();
  int minutesNeeded() const;
  int instantPrice() const;
  void Btn_lijizhaomuClick();

  void showTraining(const CLS_RecruitInfo& training);
  void showReady(bool ready);
};
