#pragma once
// Rows for awakening, which improves a general step by step. No screen uses them yet.
#include "features/generals/awakening.h"
#include "features/unopened/generals/TapRelay.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"

struct SolMartial : UIBase {  // icon of an awakening step; the screen must set the images
  Image Img_MartialFrame{this, "Img_MartialFrame"}, Img_MartialIcon{this, "Img_MartialIcon"};
  TapRelay ClickIcon;

  void OnLoadedUIObj() override { ClickIcon.bind(*this, Img_MartialIcon.node()); }
};

class SolMartialItem : public UIBase {  // one of the three awakening paths: attack, defence, strategy
public:
  void SetMartialItem(int curlv, const CLS_WarriorInfo& warriorinfo, int index, PointerCallback clickAddEvent = {},
                      PointerCallback clickIcon = {});

  CLS_TrainInfo MartialData;
  bool bMaxLv = false;  // true if the path is activated
  Text Txt_Activation{this, "Txt_Activation"}, Txt_AttBonusAtk{this, "AttBonus/Txt_AttBonusAtk"};
  Button Btn_UpMartialLv{this, "Btn_UpMartialLv"};

private:
  Image Img_MartialIcon{this, "Img_MartialFrame/Img_MartialIcon"};
  Text Txt_MartialName{this, "Txt_MartialName"};
  TapRelay ClickAddEvent, ClickIcon;

  void OnLoadedUIObj() override;
};

class SolMartialOrMaterial : public UIBase {  // icon of the next awakening step, or of an item that the step costs
public:
  void SetMartialOrMateItem(const CLS_TrainInfo& next, bool showName, PointerCallback clickItem = {});
  void SetMartialOrMateItem(const CLS_ItemNeedInfo& need, bool showName, PointerCallback clickItem = {}, bool showNum = true);
  void SetCurItemName();  // shows the name of the step or item
  void deductMate();      // subtracts the step's cost from the displayed number of items
  void ScaleZoom(float TargetNum);

  int Cout = 0, Demand = 0;  // number of items owned, and needed
  Text Txt_MaterialNum{this, "Txt_MaterialNum"}, Txt_MateriaName{this, "Txt_MateriaName"};
  Image Img_MartialOrMaterialIcon{this, "Img_MartialOrMaterialIcon"};

private:
  std::string curItemName;
  TapRelay ClickItem;

  void OnLoadedUIObj() override { ClickItem.bind(*this, node()); }
  void show(int quality, const std::string& icon, const std::string& name, const char* purpose, bool showName);
  void showCount();
};
