#pragma once
// Screen of the smithy. The player makes equipment and items from recipes, enhances equipment, and replaces ("recasts") its
// affixes, which are random bonuses.
#include "features/buildings/BuildingPage.h"
#include "features/smithy/EnhancePanel.h"
#include "features/smithy/ForgePanel.h"
#include "features/smithy/RecastPanel.h"
#include "layouts/Page_WorkShop.h"
#include "ui/EquipList.h"

class Page_WorkShop : public layout::Page_WorkShop<BuildingPage> {
public:
  Page_WorkShop() : layout::Page_WorkShop<BuildingPage>("levelup", "") {}  // by default, opens the first unlocked tab

protected:
  void OnLoadedUIObj() override;
  std::string linkedTab(const UIDataManager::Link& link) override;
  void open(std::string_view tab) override;

private:
  Tran Tran_title{this, "Tran_Back"};

  bool _isWp = false;   // true while the tab for recasting is open
  std::string subTab_;  // last part of the navigation link that opened this screen

  void openForge(std::string_view tab);
  void openEquipment();
  void showPiece(const WorkShopEquipInfo* piece);
};
