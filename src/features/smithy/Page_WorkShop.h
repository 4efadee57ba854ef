#pragma once
// The smithy: it forges equipment and items by recipes, enhances equipment, and recasts its affixes.
#include "features/buildings/BuildingPage.h"
#include "features/smithy/EnhancePanel.h"
#include "features/smithy/ForgePanel.h"
#include "features/smithy/RecastPanel.h"
#include "ui/EquipList.h"

class Page_WorkShop : public BuildingPage {
public:
  Page_WorkShop() : BuildingPage("levelup", "") {}  // opens with the first tab that isn't locked

protected:
  void OnLoadedUIObj() override;
  void open(std::string_view tab) override;

private:
  Tran Tran_title{this, "Tran_Back"};
  Control<ForgePanel> Tran_Forge{this, "Tran_Forge"};
  Tran Tran_Intensify{this, "Tran_Intensify"};
  Control<EquipList> Tran_EquipList{this, "Tran_Intensify/Tran_EquipList"};
  Text Txt_NoEquip{this, "Tran_Intensify/Txt_NoEquip"};
  Control<EnhancePanel> Tran_EquipDetail{this, "Tran_Intensify/Tran_EquipDetail"};
  Control<RecastPanel> Tran_WashPractice{this, "Tran_Intensify/Tran_WashPractice"};
  Control<IntensifyResult> Tran_Result{this, "Tran_Result"};  // outlasts the panel, when the last piece breaks

  bool _isWp = false;   // recasting, in place of enhancing
  std::string subTab_;  // of the link that led here

  void openForge(std::string_view tab);
  void openEquipment();
  void showPiece(const WorkShopEquipInfo* piece);
};
