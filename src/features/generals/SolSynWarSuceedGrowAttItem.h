#pragma once
// An aptitude that has grown: its bar creeps from the old value to the new one.
#include "engine/tween.h"
#include "ui/UIBase.h"

class SolSynWarSuceedGrowAttItem : public UIBase {
public:
  void SetInitSolSynWarSuceGrowAttItem(int OldTypeAtt, int AddTypeAtt, int MaxAtt, std::string_view attName);

private:
  Text Txt_SynWarGrowAttName{this, "Txt_SynWarGrowAttName"};
  Text Txt_SynWarGrowAttNum{this, "Txt_SynWarGrowAttNum"}, Txt_SynWarAddGrowAttNum{this, "Txt_SynWarAddGrowAttNum"};
  Slider Tran_SynWarGrowAttSlider{this, "Tran_SynWarGrowAttSlider"};
  Image Img_SynWarGrowAttSliderOne{this, "Tran_SynWarGrowAttSlider/Img_SynWarGrowAttSliderOne"};  // the old value
  Tran Tran_addGrowAttEffctPos{this, "Tran_SynWarGrowAttSlider/Img_SynWarGrowAttSliderOne/Tran_addGrowAttEffctPos"};

  Tween creep_;
};
