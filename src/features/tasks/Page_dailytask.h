#pragma once
// The day's tasks. They bring points, and the points of a day and of a week open chests.
#include <map>

#include "features/tasks/SolTaskInfo.h"
#include "ui/ScrollList.h"
#include "ui/SolChestBox.h"

class Page_dailytask : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_dailytask{this, "Tran_dailytask"}, Tran_title{this, "Tran_title"};
  Tran Tran_ui_r{this, "Tran_dailytask/Tran_ui_r"};
  RowTemplate<SolTaskInfo> Sol_dailytaskItem{this, "Tran_dailytask/Sol_TaskInfo"};
  ScrollList<SolTaskInfo> rows_{*this, Tran_ui_r, Sol_dailytaskItem};

  struct Chest {
    std::int32_t id, points;
    std::string awards;
  };
  struct Chests {  // along a bar of points
    Slider bar;
    Text points;
    RowTemplate<SolChestBox> Sol_ChestBox;
    Rows<SolChestBox> boxes;
    std::vector<Chest> all;
    Chests(UIBase* owner, std::string_view barPath, std::string_view pointsPath, std::string_view boxPath)
        : bar(owner, barPath), points(owner, pointsPath), Sol_ChestBox(owner, boxPath), boxes(Sol_ChestBox) {}
  };
  Chests day_{this, "Tran_dailytask/Tran_day/Sld_sld2", "Tran_dailytask/Tran_day/Txt_ActiveReward",
              "Tran_dailytask/Tran_day/Sld_sld2/SolChestBox"};
  Chests week_{this, "Tran_dailytask/Tran_week/Sld_sld1", "Tran_dailytask/Tran_week/Txt_Weektxt",
               "Tran_dailytask/Tran_week/Sld_sld1/SolChestBox"};

  std::vector<TaskInfo> tasks_;

  void SetInterFaceData();
  void showChests(Chests& chests, int points, const std::vector<std::int32_t>& opened, void (*open)(std::int32_t chest));
};
