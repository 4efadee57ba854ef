#pragma once
// One treasure: what it brings, and who has held it longest. It is given the treasure's uid.
#include "features/exile/HunterRow.h"
#include "protocol/world/Thunt.h"
#include "ui/AwardIcons.h"
#include "ui/ScrollList.h"

class SolThuntTopInfo : public HunterRow {
public:
  void InitData(const CLS_TreasureTop& data, int idex, bool award);

private:
  Image Img_Max{this, "Img_Max"}, Img_Award{this, "Img_Award"};
};

class Page_ThuntInfo : public UIRefreshed<std::int64_t> {
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::int64_t& TreasureUid) override;

private:
  Tran Tran_ErjiDing{this, "info/Tran_ErjiDing"}, Tran_Info{this, "Left/Tran_Info"};
  AwardIcons Tran_Award{this, "Left/Tran_Award"};
  Button Btn_Close{this, "info/Btn_Close"}, Btn_Rank{this, "Left/Image/Btn_Rank"};
  Button Btn_Share{this, "Right/Btn_Share"}, Btn_Def{this, "Right/Btn_Def"}, Btn_Att{this, "Right/Btn_Att"};
  Image Img_County{this, "Right/Image3/Img_County"}, Img_Res{this, "Right/Img_Res"};
  Text Txt_T3{this, "Right/Image3/Txt_T3"}, Txt_Pos{this, "Right/Txt_Pos"}, Txt_Time1{this, "Right/Txt_Time1"};
  Text Txt_Num1{this, "Right/Txt_Num1"}, Txt_Num2{this, "Right/Txt_Num2"};
  RowTemplate<SolThuntTopInfo> Sol_ThuntTopInfo{this, "Sol_ThuntTopInfo"};
  ScrollList<SolThuntTopInfo> mScroll{*this, Tran_Info, Sol_ThuntTopInfo};

  std::int64_t uid_ = 0;
  std::vector<CLS_TreasureTop> mThuntTopData;

  void show(const G2C_Thunt_Treasure& answer);
  void share();
};
