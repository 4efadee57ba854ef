#pragma once
// The arena: the player's rank, his defenders, and the opponents whose places he may fight for.
#include <optional>

#include "features/arena/ArenaFighter.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

// An opponent.
class SolJJCinfo : public UIBase {
public:
  void InitData(const ArenaFighter& data);

  Button Btn_fight{this, "Btn_fight"};

private:
  Image Img_headIcon{this, "Img_headIcon"};
  Text Txt_own{this, "Txt_own"}, Txt_name{this, "Txt_name"}, Txt_rank{this, "Txt_rank"}, Txt_power{this, "Txt_power"};
};

class Page_JJC_2 : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopBg{this, "Tran_TopBg"};
  Text Txt_myrank{this, "Txt_myrank"}, Txt_highestrank{this, "Txt_highestrank"}, Txt_win{this, "Txt_win"},
      Txt_Tips{this, "Txt_Tips"};
  Button Btn_historyList{this, "Btn_historyList"}, Btn_rankshop{this, "Btn_rankshop"}, Btn_rankList{this, "Btn_rankList"};
  Button Btn_add{this, "Btn_add"}, Btn_refresh{this, "Btn_refresh"};
  Text Txt_5{this, "Btn_refresh/Txt_5"};
  Control<Com_Time> mTimeCom{this, "Btn_refresh/Tran_time"};
  RowTemplate<SolJJCinfo> Sol_JJC_info{this, "Tran_loc/Sol_JJC_info"};
  Rows<SolJJCinfo> solActorList{Sol_JJC_info};

  Text Txt_Totalpower{this, "Tran_Down/Txt_Totalpower"}, Img_empty{this, "Tran_Down/Img_empty"};
  RowTemplate<Com_HeroHeadIcon> Sol_Defender{this, "Tran_Down/Tran_headList/Tran_heads/Sol_Defender"};
  Rows<Com_HeroHeadIcon> defenders_{Sol_Defender};
  Button Btn_defense{this, "Tran_Down/Btn_defense"}, Btn_Help{this, "Tran_Down/Btn_Help"};
  Tran Tran_Buff{this, "Tran_Buff"}, Tran_ErjiTitle{this, "Tran_Buff/Tran_ErjiTitle"};
  Button Btn_CloseBuff{this, "Tran_Buff/Btn_CloseBuff"};

  std::optional<G2C_Arena_Info> mInfo;

  void refreshData(const G2C_Arena_Info& info);
  void showAttempts();
  void coolDown(std::int64_t ticks);
  void GetDefenseList(const G2C_Arena_Defense& defence);
  void refreshBuy(const G2C_ArenaMatch_Buy& answer);
  void challenge(int index);
  void BuyTips();
};
