#pragma once
// The event of spring: signing in, the way to its levels, the battle with the saint of war, and its store.
#include <array>

#include "features/jingzhou/JingzhouSignIn.h"
#include "features/jingzhou/JingzhouStore.h"

struct ConfigJingzhouDispatch;

class Page_Jingzhou : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  struct SolJingZhouTitle : UIBase {
    Image Img_BGHighLight{this, "Img_BGHighLight"}, Img_Redot{this, "Img_Redot"};
    Text Txt_Name{this, "Txt_Name"};
  };
  Tran Tran_title{this, "Tran_title"};
  RowTemplate<SolJingZhouTitle> Sol_JingZhouTitle{this, "Tran_ui_l/Sol_JingZhouTitle"};
  Rows<SolJingZhouTitle> jingZhouTitles{Sol_JingZhouTitle};
  std::int32_t selected_ = 0;

  Control<JingzhouSignIn> Tran_DailyLogin{this, "Tran_DailyLogin"};
  Control<JingzhouStore> Tran_Store{this, "Tran_Store"};

  Tran Tran_Dispatch{this, "Tran_Dispatch"};
  Text Txt_DispatchDes{this, "Tran_Dispatch/Image_Des1/Txt_DispatchDes"},
      Txt_PassDes{this, "Tran_Dispatch/Image_Des2/Txt_PassDes"};
  Text Txt_DispatchDesContent{this, "Tran_Dispatch/Txt_DispatchDesContent"};
  AwardIcons Tran_DispatchAward{this, "Tran_Dispatch/Tran_DispatchAward"};
  Button Btn_GoToBattle{this, "Tran_Dispatch/Btn_GoToBattle"};

  Tran Tran_Battle{this, "Tran_Battle"};
  Text Txt_BattleDes1{this, "Tran_Battle/Image_Des1/Txt_BattleDes1"}, Txt_BattleDes2{this, "Tran_Battle/Txt_BattleDes2"};
  Text Txt_BattleDes3{this, "Tran_Battle/Image/Txt_BattleDes3"};
  Button Btn_Challenge{this, "Tran_Battle/Image/Btn_Challenge"}, Btn_FirstPass{this, "Tran_Battle/Image/FirstPass/Btn_FirstPass"};
  Text Txt_FirstPass{this, "Tran_Battle/Image/FirstPass/Btn_FirstPass/Txt_FirstPass"};
  AwardIcons Tran_FirstPassItem{this, "Tran_Battle/Image/FirstPass/Tran_FirstPassItem"};

  template <class Answer>
  void onAwards();
  void DoGotoCheck();
  void select(std::int32_t tab);
  void LoadTitles();
  void LoadWindowInfo();

  void LoadDispatchInfo(const ConfigJingzhouDispatch& tab);
  static void OnGoToBattleBtnClick();

  void LoadBattleInfo(const ConfigJingzhouDispatch& tab);
  static void OnFirstPassBtnClick();
  static void OnChallengeBtnClick();
};
