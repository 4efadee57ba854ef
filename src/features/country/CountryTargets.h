#pragma once
// What the country strives for, as stages along a bar. Everybody has a reward of each that is reached.
#include "ui/AwardIcons.h"
#include "protocol/world/Country.h"
#include "ui/Rows.h"

struct ConfigCountryTarget;

class SolTargetState : public UIBase {
public:
  void InitData(const ConfigCountryTarget& target, ECountryTargetState state, bool selected);

  Button Img_Black{this, "Img_Black"};

private:
  Image Img_Choose{this, "Img_Choose"}, Img_RedHotPo{this, "Img_RedHotPo"};
  Text Txt_tarName{this, "Txt_tarName"};
};

class CountryTargets : public UIBase {
public:
  void RefreshCountryTargetInfo();

protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TarLeft{this, "Tran_TarLeft"}, Tran_TarRight{this, "Tran_TarRight"};
  Text Txt_TargetName{this, "Tran_TarLeft/Txt_TargetName"}, Txt_IntrolTar{this, "Tran_TarLeft/Txt_IntrolTar"};
  Image Img_TargetState{this, "Tran_TarLeft/Img_TargetState"}, Img_CounIcon{this, "Tran_TarRight/Img_CounIcon"};
  AwardIcons Tran_TargetWard{this, "Tran_TarRight/Tran_TargetWard"};
  Button Btn_GetTarAward{this, "Tran_TarRight/Btn_GetTarAward"};
  Slider Sld_targetSlider{this, "Tran_layerPos/Sld_targetSlider"};
  RowTemplate<SolTargetState> Sol_TargetState{this, "Tran_layerPos/Sol_TargetState"};
  Rows<SolTargetState> StateList{Sol_TargetState};

  struct Target {
    const ConfigCountryTarget* row;
    ECountryTargetState state;
    bool reached() const { return state == ECountryTargetState::已完成 || state == ECountryTargetState::已领取; }
  };
  std::vector<Target> OurTarget;
  std::size_t selected_ = 0;

  float placeOf(std::size_t index) const;  // on the bar, 0 to 1
  void ClickState(std::size_t index);
  void ToGetCountryTargetAwardClcik();
};
