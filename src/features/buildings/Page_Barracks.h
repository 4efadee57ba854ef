#pragma once
// Screen of the barracks for one troop type: infantry, cavalry or archers. On the recruiting tab, the player pays resources for
// new soldiers and collects them when their training has ended.
#include "features/buildings/BuildingPage.h"
#include "layouts/Page_Barracks.h"
#include "ui/NumberChooser.h"

class Page_Barracks : public layout::Page_Barracks<BuildingPage> {
protected:
  void OnLoadedUIObj() override;

private:
  RowTemplate<SolUpdateRes> Sol_BarracksDrillNeedItem{this, "Tran_mubing/Tran_xunlianshuoxu/Tran_xunlianshuoxuarea/SolUpdateRes"};
  Rows<SolUpdateRes> _updataNeedItemList{Sol_BarracksDrillNeedItem};
  Widget<NumberChooser> count{this, "Tran_mubing/Tran_xunlianshuoxu/Tran_count/NumberChooser"};

  Widget<Com_Time> comtime{this, "Tran_mubing/Tran_xunlianshizhu/Sld_xunlianshichu/Tran_xunlianshichuTimeParent"};

  bool recruiting_ = false;  // true while the recruiting tab is chosen
  bool ready_ = false;       // true if soldiers can be collected
  int suggested_ = 0;        // number of new soldiers that the screen suggests

  std::vector<Com_BuildTag::Tab> tabs(const ConfigBuilding& building) const override;
  void open(std::string_view tab) override;
  void SetRecruitmentData();
  void RecruitBack();

  void SetNeedMateraildata();
  int minutesNeeded() const;
  int instantPrice() const;
  void Btn_lijizhaomuClick();

  void showTraining(const CLS_RecruitInfo& training);
  void showReady(bool ready);
};
