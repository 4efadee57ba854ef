#pragma once
// Button of a science in a research tree. A tap requests the science's details, which open when the server answers.
#include "features/buildings/EffectSpot.h"
#include "layouts/Com_ScienceInfo.h"

struct ConfigScience;

class Com_ScienceInfo : public layout::Com_ScienceInfo<> {
public:
  void InitScience(int typeID);

protected:
  void OnLoadedUIObj() override;

private:
  EffectSpot Tran_ScienceEffect{this, "Tran_ScienceEffect", "eff_ui_jicefu_zz"};  // plays while the science is being researched
  // Lines to the sciences that this science requires: lines_[0] is shown for one required science, lines_[3] for four.
  Tran lines_[4]{{this, "Tran_Line1"}, {this, "Tran_Line2"}, {this, "Tran_Line3"}, {this, "Tran_Line4"}};

  int type_ = 0;

  void SetNumColor(const ConfigScience& level);
};
