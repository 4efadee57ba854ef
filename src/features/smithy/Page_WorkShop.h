#pragma once
// The smithy: it forges equipment and items by recipes, enhances equipment, and recasts its affixes.
#include "features/buildings/BuildingPage.h"
#include "features/smithy/EnhancePanel.h"
#include "features/smithy/ForgePanel.h"
#include "features/smithy/RecastPanel.h"
#include "layouts/Page_WorkShop.h"
#include "ui/EquipList.h"

class Page_WorkShop : public layout::Page_WorkShop<BuildingPage> {
public:
  Page_WorkShop() : layout::Page_WorkShop<BuildingPage>("levelup", "") {}  // opens with the first tab that isn't locked

protected:
  void OnLoadedUIObj() override;
  std::string linkedTab(const UIDataManager::Link& link) override;
  void open(std::string_view tab) override;

private:
  Tran Tran_title{this, "Tran_Back"};

  bool _isWp = false;   // recasting, in place of enhancing
  std::string subTab_;  // of the link that led here

  void openForge(std::string_view tab);
  void openEquipment();
  void showPiece(const WorkShopEquipInfo* piece);
};
