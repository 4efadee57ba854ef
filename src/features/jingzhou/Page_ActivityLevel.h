#pragma once
// A section of the Jingzhou levels: its stations, the chests of its stars, and the attempts and tokens that battles take.
#include "features/jingzhou/SolActivityLevelStation.h"
#include "ui/AwardIcons.h"
#include "ui/RecoveryClock.h"
#include "ui/Rows.h"
#include "ui/SectionStars.h"

struct ConfigJingzhouSection;

class Page_ActivityLevel : public UIBase {
protected:
  void OnLoadedUIObj() override;
  void onRefresh(const Payload&) override;

private:
  Tran Tran_Hud{this, "Tran_Hud"};
  Image Img_Map{this, "Img_Map"};
  RowTemplate<SolActivityLevelStation> Sol_ActivityLevelStation{this, "Img_Map/Sol_ActivityLevelStation"};
  Rows<SolActivityLevelStation> _solStationBtnList{Sol_ActivityLevelStation};
  Button Btn_Left{this, "Btn_Left"}, Btn_Right{this, "Btn_Right"};

  Text Txt_RestTimes{this, "Tran_Times/Txt_RestTimes"};
  RecoveryClock Txt_RecoveryTime{this, "Tran_Times/Txt_RecoveryTime"};
  Button Btn_AddChallengeTimes{this, "Tran_Times/Btn_AddChallengeTimes"}, Btn_AddToken{this, "Tran_Token/Btn_AddToken"};
  Image Img_Token{this, "Tran_Token/Img_Token"};
  Text Txt_Token{this, "Tran_Token/Txt_Token"};

  Control<SectionStars> Tran_Stars{this, "Tran_Stars"};

  Tran Tran_FirstPass{this, "Tran_FirstPass"};
  AwardIcons Tran_FirstPassItem{this, "Tran_FirstPass/Tran_FirstPassItem"};
  Button Btn_FirstPass{this, "Tran_FirstPass/Btn_FirstPass"};
  Text Txt_FirstPass{this, "Tran_FirstPass/Btn_FirstPass/Txt_FirstPass"};

  static bool CheckIsSectionOpen(const ConfigJingzhouSection& section);  // if not, the player is told why
  bool LoadSectionInfo(int num);                                         // moves by so many sections; false: he stays
  void followLink();
  void LoadTextInfo();
  void LoadFirstPassInfo();
};
