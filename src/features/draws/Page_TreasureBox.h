#pragma once
// Treasure boxes: a light runs around a ring of prizes, and stops at what the box held. Keys can be bought on the way.
#include "engine/tween.h"
#include "features/draws/SolTreasureBoxGrid.h"
#include "ui/NumberPicker.h"
#include "ui/Rows.h"

struct ConfigItem;
struct CLS_ListAwardItem;

class Page_TreasureBox : public UIRefreshed<std::string> {  // the id of the box
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::string& box) override;

private:
  Text Txt_title{this, "Txt_title"};
  Button Btn_Close{this, "Btn_Close"}, Btn_Help{this, "Btn_Help"};
  Tran Tran_BoxList{this, "Tran_BoxList"};
  RowTemplate<SolTreasureBoxGrid> Sol_TreasureBoxGrid{this, "Tran_BoxList/Sol_TreasureBoxGrid"};

  Tran Tran_Center{this, "Tran_Center"};
  Text Txt_BoxRestNumDes{this, "Tran_Center/Txt_BoxRestNumDes"}, Txt_CostItemNum{this, "Tran_Center/Txt_CostItemNum"};
  Button Btn_Buy{this, "Tran_Center/Btn_Buy"}, Btn_SingleOpen{this, "Tran_Center/Btn_SingleOpen"};
  Button Btn_MultipleOpen{this, "Tran_Center/Btn_MultipleOpen"};
  Toggle Tog_SkipAnimation{this, "Tran_Center/Tog_SkipAnimation"};
  Tran Tran_MultipleRandomAward{this, "Tran_MultipleRandomAward"};  // what was won so far
  RowTemplate<SolTreasureBoxGrid> Sol_won{this, "Tran_MultipleRandomAward/Sol_won"};

  Tran Tran_BuyKey{this, "Tran_BuyKey"};
  Text Txt_BuyKeyTips{this, "Tran_BuyKey/Txt_BuyKeyTips"}, Txt_BuyKeyNum{this, "Tran_BuyKey/Btn_Num/Txt_BuyKeyNum"};
  Button Btn_Num{this, "Tran_BuyKey/Btn_Num"}, Btn_Increase{this, "Tran_BuyKey/Btn_Increase"}, Btn_Decrease{this, "Tran_BuyKey/Btn_Decrease"};
  Button Btn_Confirm{this, "Tran_BuyKey/Btn_Confirm"}, Btn_CloseBuyKey{this, "Tran_BuyKey/Btn_CloseBuyKey"};

  Rows<SolTreasureBoxGrid> grid_{Sol_TreasureBoxGrid}, won_{Sol_won};
  NumberPicker keys_{*this, Btn_Num, Txt_BuyKeyNum, Btn_Decrease, Btn_Increase};

  const ConfigItem* _boxConfig = nullptr;
  std::vector<CLS_AwardItem> prizes_;             // on the ring
  std::vector<CLS_AwardItem> _awardItemList;      // of the boxes opened last
  std::vector<Ref<SolTreasureBoxGrid>> cells_;
  std::vector<int> lights_;                       // the cells that shine, one for each box
  int _startRandomId = 0;                         // where the next light starts
  Tween spin_;

  void LoadChangeableData();
  int price() const;  // of a key
  void buyKeys(int count);
  void RequestRandom(int times);
  void open(int times);
  void ReceiveRandomMsg(const std::vector<CLS_ListAwardItem>& opened);
  Tween run(std::size_t light, int from, int to, double seconds, Ease ease);
  void spinOnce(int target);
  void spinForEach(const std::vector<int>& targets);
  void shine(std::size_t light, int cell);
  void OnMovingComplete(int nextStart);
};
