#pragma once
// The screen over the fief, the main city and the maps. It is a frame: what the player sees of it are its panels, each in a file
// of its own (CityPanel.h).
#include "features/city/CityPanel.h"
#include "ui/CityScreen.h"

struct BuildingMenu;

class Page_CityUI : public CityScreen {
public:
  Page_CityUI() : panels_(CityPanel::all(*this)) {}

  // What several panels change; all else is theirs.
  Tran Tran_NewbieTask{this, "Tran_NewbieTask"};
  Image Img_newbieTaskClick{this, "Tran_NewbieTask/Img_newbieTaskClick"};
  Tran Tran_RU{this, "Tran_RU"}, Img_Bandits{this, "Tran_RU/Img_Bandits"};  // the upper right corner of the map
  Tran Tran_MiniMapPos{this, "Tran_MiniMapPos"};
  Tran Tran_SpecialActivity{this, "Tran_HideUI/Tran_SpecialActivity"};
  Button Btn_Mail{this, "Tran_Mail/Btn_Mail"}, Btn_YiJian{this, "Tran_RightBtn/Btn_YiJian"};  // the latter harvests everything
  Button Btn_TotalTask{this, "Tran_RD_bt/Btn_TotalTask"};

  void RefreshUserData();  // the player's data has changed
  void RefreshCityUI() override;
  void ResetPlane() override;
  void SwitchPVP(bool show);  // all that moves aside for a siege
  void OpenGameTips();        // points at the task in hand
  void HideGameTips();

protected:
  void OnLoadedUIObj() override;
  void OnRelease() override;
  void onUpdate() override;

private:
  Tran Tran_MoveUI{this, "Tran_MoveUI"};

  std::vector<std::unique_ptr<CityPanel>> panels_;

  void followCamera();
  void showBuildingMenu(const BuildingMenu& menu);
};
