#pragma once
// Arena screen: the player's rank, the generals that defend it, and opponents that he can challenge.
#include <optional>

#include "features/arena/ArenaFighter.h"
#include "layouts/Page_JJC_2.h"
#include "ui/Com_HeroHeadIcon.h"
#include "ui/Com_Time.h"
#include "ui/Rows.h"

// Row for an opponent.
class SolJJCinfo : public layout::SolJJCinfo<> {
public:
  void InitData(const ArenaFighter& data);
};

class Page_JJC_2 : public layout::Page_JJC_2<> {
protected:
  void OnLoadedUIObj() override;

private:
  Widget<Com_Time> mTimeCom{this, "Btn_refresh/Tran_time"};
  Rows<SolJJCinfo> solActorList{Sol_JJC_info};

  Rows<Com_HeroHeadIcon> defenders_{Sol_Defender};

  std::optional<G2C_Arena_Info> mInfo;

  void refreshData(const G2C_Arena_Info& info);
  void showAttempts();
  void coolDown(std::int64_t ticks);
  void GetDefenseList(const G2C_Arena_Defense& defence);
  void refreshBuy(const G2C_ArenaMatch_Buy& answer);
  void challenge(int index);
  void BuyTips();
};
