#pragma once
// Screen of the Jingzhou event, also called the spring event. Its tabs are: daily sign-in, a series of fights, a battle against
// a boss (the saint of war), and a store.

#include "features/jingzhou/JingzhouSignIn.h"
#include "features/jingzhou/JingzhouStore.h"
#include "layouts/Page_Jingzhou.h"

struct ConfigJingzhouDispatch;

class Page_Jingzhou : public layout::Page_Jingzhou<> {
protected:
  void OnLoadedUIObj() override;

private:
  struct SolJingZhouTitle : UIBase {
    Image Img_BGHighLight{this, "Img_BGHighLight"}, Img_Redot{this, "Img_Redot"};
    Text Txt_Name{this, "Txt_Name"};
  };
  RowTemplate<SolJingZhouTitle> Sol_JingZhouTitle{this, "Tran_ui_l/Sol_JingZhouTitle"};
  Rows<SolJingZhouTitle> jingZhouTitles{Sol_JingZhouTitle};
  std::int32_t selected_ = 0;

  template <class Answer>
  void onAwards();
  void DoGotoCheck();
  void OnTitleClick(std::int32_t tab);
  void select(std::int32_t tab);
  void LoadTitles();
  void LoadWindowInfo();

  void LoadDispatchInfo(const ConfigJingzhouDispatch& tab);
  static void OnGoToBattleBtnClick();

  void LoadBattleInfo(const ConfigJingzhouDispatch& tab);
  static void OnFirstPassBtnClick();
  static void OnChallengeBtnClick();
};
