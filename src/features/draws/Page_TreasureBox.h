#pragma once
// Screen for opening treasure boxes. A light runs around a ring of prizes and stops at the prize that the player has won. The
// player can also buy keys for the boxes.
#include <array>

#include "engine/tween.h"
#include "features/draws/SolTreasureBoxGrid.h"
#include "layouts/Page_TreasureBox.h"
#include "protocol/core/ItemRecords.h"
#include "ui/Rows.h"

struct ConfigItem;

class Page_TreasureBox : public layout::Page_TreasureBox<UIRefreshed<std::string>> {  // the string is the box's ConfigItem::Id
protected:
  void OnLoadedUIObj() override;
  void refresh(const std::string& box) override;

private:
  struct Leg {  // cell where a light stops, and the prize in this cell
    int cell;
    CLS_AwardItem prize;
  };

  RowTemplate<SolTreasureBoxGrid> Sol_TreasureBoxGrid{this, "Tran_BoxList/Sol_TreasureBoxGrid"};

  std::array<Image, 3> keyIcons_{{{this, "Tran_Center/Img_Key1"},
                                  {this, "Tran_Center/Btn_SingleOpen/Img_Key2"},
                                  {this, "Tran_Center/Btn_MultipleOpen/Img_Key3"}}};
  RowTemplate<SolTreasureBoxGrid> Sol_won{this, "Tran_MultipleRandomAward/Sol_won"};

  Rows<SolTreasureBoxGrid> grid_{Sol_TreasureBoxGrid}, won_{Sol_won};

  const ConfigItem* _boxConfig = nullptr;
  std::vector<CLS_AwardItem> prizes_;         // prizes on the ring
  std::vector<CLS_AwardItem> _awardItemList;  // prizes from the boxes that were opened last
  std::vector<Ref<SolTreasureBoxGrid>> cells_;
  std::vector<int> lights_;  // current cell of each light; one light per opened box
  int _startRandomId = 0;    // cell where the first light starts
  Tween spin_;

  void close();  // does nothing while a light is running
  void LoadChangeableData();
  int price() const;  // price of a key
  int keysChosen() const { return int(Sld_BuyKey->value()); }
  void OnBuyBtnClick();
  void OnSliderValueChange();
  void buyKeys(int count);
  void RequestRandom(int times);
  void open(int times);
  void ReceiveRandomMsg(const std::vector<CLS_ListAwardItem>& opened);
  Tween run(std::size_t light, int from, int to, double seconds, float (*pace)(float part));
  std::vector<Tween> runUp();
  void spinOnce(int target);
  void spinForEach(const std::vector<Leg>& legs);
  void shine(std::size_t light, int cell);
  void OnMovingComplete(int nextStart);
};
