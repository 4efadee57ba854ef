#pragma once
// A task in a list: what it asks for, how far the player is, and its awards. A button leads to where it is done, then claims
// them.
#include "stores/TaskCenter.h"
#include "ui/AwardIcons.h"

class SolTaskInfo : public UIBase {
public:
  void InitData(const TaskInfo& task);

  Button Btn_CompetTask{this, "Btn_CompetTask"};

protected:
  void OnLoadedUIObj() override;

private:
  Image Img_taskIcon{this, "Img_taskIcon"};
  Text Txt_HorTitle{this, "Txt_HorTitle"}, Txt_info{this, "Txt_info"}, Txt_Count{this, "Txt_Count"};
  Slider Sld_p{this, "Sld_p"};
  AwardIcons Tran_RewardScrr{this, "Tran_RewardScrr", "Sol_AwordItem"};
  Text Txt_CompetTask{this, "Btn_CompetTask/Txt_CompetTask"};

  TaskInfo mInfo;

  void ClickBtn();
};
