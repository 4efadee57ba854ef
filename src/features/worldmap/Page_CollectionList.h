#pragma once
// Over the resource points: the list of the player's own, or the details of any one. Refreshed with true it shows the list, with
// the id of a point that point.
#include "features/worldmap/SolGrabItem.h"
#include "ui/Com_HeroHeadIconBig.h"
#include "ui/ScrollList.h"

class Page_CollectionList : public UIBase {
public:
  bool back() override { return OnClose(), true; }

protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload& data) override;

private:
  Button Btn_Close{this, "Btn_Close"};
  Tran Tran_Scroll{this, "Tran_Scroll"}, Txt_None{this, "Tran_Scroll/Txt_None"};
  RowTemplate<SolGrabItem> Sol_GrabItem{this, "Sol_GrabItem"};
  Tran Tran_Info{this, "Tran_Info"};
  Image Img_Info_Icon{this, "Tran_Info/Img_Info_Icon"}, Img_state{this, "Tran_Info/Img_state"};
  Text Txt_state{this, "Tran_Info/Img_state/Txt_state"};
  Text Txt_Info_Name{this, "Tran_Info/Txt_Info_Name"}, Txt_PowerNum{this, "Tran_Info/Txt_PowerNum"};
  Text Txt_Info_Yield{this, "Tran_Info/yield/Txt_Info_Yield"};
  Countdown Txt_Info_Time{this, "Tran_Info/time/Txt_Info_Time"};
  Text Txt_Info_Owner{this, "Tran_Info/holder/Txt_Info_Owner"};
  Tran Tran_MainScroll{this, "Tran_Info/Tran_MainScroll"}, Tran_ReinforceScroll{this, "Tran_Info/Tran_ReinforceScroll"};
  Tran Txt_Reserve{this, "Tran_Info/Txt_Reserve"};
  Tran Tran_GiveUp{this, "Tran_GiveUp"};
  Button Btn_Sure{this, "Tran_GiveUp/Btn_Sure"}, Btn_Cancle{this, "Tran_GiveUp/Btn_Cancle"};

  using Heads = ScrollList<Com_HeroHeadIconBig>;
  ScrollList<SolGrabItem> mScroll{*this, Tran_Scroll, Sol_GrabItem};
  Heads mMainScroll{*this, Tran_MainScroll, "Com_HeroHeadIconBig", sideBySide()};
  Heads mReinforceScroll{*this, Tran_ReinforceScroll, "Com_HeroHeadIconBig", sideBySide()};

  std::vector<CLS_Grab_ArmyInfo> mAramyList;  // his own
  bool bAllMine = false;                      // it was opened as their list
  std::int32_t grabId = 0;                    // the point whose details show; 0: none
  bool bMyCollect = false;

  static Heads::Setup sideBySide();
  void showOwn();
  void showView();
  const struct ConfigStage* introduce(std::int32_t point);  // none: there is no such point
  void ShowDetails(const G2C_Grab_Info& info);
  void showDefenders(const G2C_Grab_Info& info, const std::string& guards);
  void OnClose();
  void OnClickFight();
};
