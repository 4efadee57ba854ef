#pragma once
// The clan's boss: its leader opens it, its members fight it.
#include "ui/Countdown.h"
#include "features/clanwar/ClanBossRanking.h"

class Page_ClanMilitary : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_TopTitlePar{this, "Tran_TopTitlePar"};
  Image Img_BoosIcon{this, "Tran_BossIcon/Img_BoosIcon"};
  Text Txt_ClanBossName{this, "Tran_BossIcon/Txt_ClanBossName"}, Txt_ClanBossLv{this, "Tran_BossIcon/Txt_ClanBossLv"};
  Text Txt_RecommendedScore{this, "Tran_BossIcon/Txt_RecommendedScore"};

  // --- while it is closed
  Tran Tran_OpenBoss{this, "Tran_OpenBoss"};
  Text Txt_OpenNum{this, "Tran_OpenBoss/Txt_OpenNum"};
  Button Btn_OpenChallenge{this, "Tran_OpenBoss/Btn_OpenChallenge"};

  // --- while it is open
  Tran Tran_ChallengeInfoBg{this, "Tran_ChallengeInfoBg"};
  Slider Sld_BossCurHpSlider{this, "Tran_ChallengeInfoBg/Sld_BossCurHpSlider"};
  Text Txt_BossCurHpNum{this, "Tran_ChallengeInfoBg/Txt_BossCurHpNum"};
  Text Txt_ChallengeNum{this, "Tran_ChallengeInfoBg/Txt_ChallengeNum"}, Txt_NoRank{this, "Tran_ChallengeInfoBg/Txt_NoRank"};
  Countdown Txt_RemainingTimeNum{this, "Tran_ChallengeInfoBg/Txt_RemainingTimeNum"};
  AwardIcons Tran_ItemLsit{this, "Tran_ChallengeInfoBg/Tran_ItemLsit"},
      Tran_ItemLsit2{this, "Tran_ChallengeInfoBg/Tran_ItemLsit2"};
  Button Tog_AwardRanking{this, "Tran_ChallengeInfoBg/Tog_AwardRanking"};
  Button Tog_HarmRanking{this, "Tran_ChallengeInfoBg/Tog_HarmRanking"};
  Button Btn_EnterChallenge{this, "Tran_ChallengeInfoBg/Btn_EnterChallenge"};
  Control<ClanBossRanking> Tran_ClanBossRanking{this, "Tran_ClanBossRanking"};

  int level_ = 0;

  void ClanBossInfo();
  void ClickOpenClanBoss();
  void ClickAttackClanBoss();
  void goBack();
};
