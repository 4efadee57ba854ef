#pragma once
// A science on its tree. A tap asks the server about it: the answer opens its details.
#include "features/buildings/EffectSpot.h"
#include "ui/UIBase.h"

struct ConfigScience;

class Com_ScienceInfo : public UIBase {
public:
  void InitScience(int typeID);

  Button Btn_Science{this, "Btn_Science"};

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_ScienceBg{this, "Btn_Science/Img_ScienceBg"}, Img_Science{this, "Btn_Science/Img_ScienceBg/Img_Science"};
  Image Img_Lock{this, "Btn_Science/Img_Lock"};
  EffectSpot Tran_ScienceEffect{this, "Tran_ScienceEffect", "eff_ui_jicefu_zz"};  // it is being researched
  Image Img_Time{this, "Img_Time"};
  Slider Sld_Learning{this, "Sld_Learning"};
  Text Txt_Name{this, "Txt_Name"}, Txt_Num{this, "Txt_Num"};
  Tran lines_[4]{{this, "Tran_Line1"}, {this, "Tran_Line2"}, {this, "Tran_Line3"}, {this, "Tran_Line4"}};  // from as many others

  int type_ = 0;

  void SetNumColor(const ConfigScience& level);
};
