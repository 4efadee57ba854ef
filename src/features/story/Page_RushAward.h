#pragma once
// What raids have brought, one after the other; and how far that has got the player with the item that he came for.
#include "engine/tween.h"
#include "protocol/battle/Station.h"
#include "ui/RewardStrip.h"
#include "ui/Rows.h"

class SolRushAwrdItem : public UIBase {
public:
  void SetData(int index, const std::vector<CLS_AwardItem>& ListAward);

private:
  Text Txt_Numer{this, "Txt_Numer"};
  Control<RewardStrip> Tran_AwardGrid{this, "Tran_AwardGrid"};
};

class Page_RushAward : public UIRefreshed<G2C_Station_Rush> {
public:
  bool back() override { return close(), true; }

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void refresh(const G2C_Station_Rush& answer) override;

private:
  Tran Tran_Form{this, "Tran_Form"};
  Control<SolAwordItem> Tran_IconPos{this, "Tran_Form/Tran_IconPos"};
  Text Txt_ItemCount{this, "Tran_Form/Txt_ItemCount"};
  Button Btn_Go{this, "Btn_Go"}, Btn_Go2{this, "Tran_Form/Btn_Go2"}, Btn_Close{this, "Btn_Close"}, Btn_Mask{this, "Btn_Mask"};
  Tran Tran_Rect{this, "Tran_Rect"}, Tran_List{this, "Tran_Rect/Tran_List"};
  RowTemplate<SolRushAwrdItem> Sol_RushAwrdItem{this, "Tran_Rect/Tran_List/Sol_RushAwrdItem"};
  Rows<SolRushAwrdItem> mRushAwardList{Sol_RushAwrdItem};

  std::vector<CLS_ListAwardItem> raids_;
  int mCurIndex = 0;  // rows that show
  Scope revealing_;

  int raids() const { return int(raids_.size()); }
  void InitFrom();
  void showHeld();
  void reveal(int rows, double scrollSeconds);
  void skip();
  void close();
};
