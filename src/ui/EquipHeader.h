#pragma once
// Which piece of equipment a panel is about: its picture, name, score, kind and the level that it asks for.
#include "layouts/EquipHeader.h"
#include "ui/EquipList.h"

class EquipHeader : public layout::EquipHeader<> {
public:
  enum class Kind { Plain, WithArm };  // the arm that may wear it
  void show(const WorkShopEquipInfo& piece, int enhancement, Kind kind);

private:
  Widget<Com_PropIcon> mCloneIcon{this, "Img_IconParent/Com_PropIcon"};
};
