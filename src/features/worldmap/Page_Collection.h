#pragma once
// Screen that shows the places in one region of the world map that yield a certain resource, such as iron. Each page shows up to
// five places of the same level.
#include <array>
#include <optional>

#include "features/worldmap/Com_Collect.h"
#include "layouts/Page_Collection.h"
#include "stores/TrivaldCollectPro.h"

class Page_Collection : public layout::Page_Collection<> {
protected:
  void OnLoadedUIObj() override;

private:
  // buttons for silver, grain, wood and iron, in the order of C2G_Grab_List::Type
  std::array<Button, 4> kinds_{{{this, "Btn_1"}, {this, "Btn_3"}, {this, "Btn_4"}, {this, "Btn_2"}}};
  std::array<Widget<Com_Collect>, 5> mCollectList{{{this, "Tran_Info/Tran_Icon1"},
                                                   {this, "Tran_Info/Tran_Icon2"},
                                                   {this, "Tran_Info/Tran_Icon3"},
                                                   {this, "Tran_Info/Tran_Icon4"},
                                                   {this, "Tran_Info/Tran_Icon5"}}};

  std::vector<TrivaldCollectPro::Page> mList{1};
  int ChoosePage = 0;
  std::optional<std::int32_t> ChangeBuy;  // number of attacks that the player has bought today; empty until the server sends it

  void chooseKind(std::int32_t type);
  void turnPage(int by);
  void CreatCollect();
  void showAttempts(std::int32_t bought, std::int32_t left);
  void ReciveGrabMine();
  void ClickBuy();
};
