#pragma once
// All military affairs: the ordinary ones in a list, beside it the week's great one.
#include "features/tasks/Com_mapEvent_item.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

struct ConfigAffairs;

class Page_MilitaryTask : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onUpdate() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  Tran Tran_leftList{this, "Tran_ui_l/Tran_leftList"};
  RowTemplate<Com_mapEvent_item> Sol_event{this, "Tran_ui_l/Com_mapEvent_item"};
  ScrollList<Com_mapEvent_item> rows_{*this, Tran_leftList, Sol_event};

  Tran Tran_ui_r{this, "Tran_ui_r"};  // the week's
  Text Txt_boosName{this, "Tran_ui_r/Txt_boosName"}, Txt_RecommendCore{this, "Tran_ui_r/Txt_RecommendCore"},
      Txt_desc{this, "Tran_ui_r/Txt_desc"};
  Image Img_diff{this, "Tran_ui_r/Img_diff"};
  AwardIcons Tran_AwardGrid{this, "Tran_ui_r/Tran_AwardGrid", "Sol_AwordItem"};
  Button Btn_goBattle{this, "Tran_ui_r/Btn_goBattle"}, Btn_help{this, "Tran_ui_r/Btn_help"};
  Text Txt_gobttle{this, "Tran_ui_r/Btn_goBattle/Txt_gobttle"};

  Text Txt_total{this, "Tran_ui_d/Txt_total"}, Txt_doing{this, "Tran_ui_d/Txt_doing"}, Txt_finish{this, "Tran_ui_d/Txt_finish"};
  Button Btn_goShop{this, "Tran_ui_d/Btn_goShop"};

  std::vector<CLS_Affairs> ordinary_;
  std::optional<CLS_Affairs> mWeekAff;

  void Init();
  void showWeekly(const ConfigAffairs& row);
};
