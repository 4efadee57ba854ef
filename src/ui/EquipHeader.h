#pragma once
// Which piece of equipment a panel is about: its picture, name, score, kind and the level that it asks for.
#include "ui/EquipList.h"

class EquipHeader : public UIBase {
public:
  enum class Kind { Plain, WithArm };  // the arm that may wear it
  void show(const WorkShopEquipInfo& piece, int enhancement, Kind kind);

private:
  Control<Com_PropIcon> mCloneIcon{this, "Img_IconParent/Com_PropIcon"};
  Text Txt_ItemName{this, "Txt_ItemName"}, Txt_EquipRate{this, "Txt_EquipRate"};
  Text Txt_ItemType{this, "Txt_ItemType"}, Txt_ItemLv{this, "Txt_ItemLv"};
};
