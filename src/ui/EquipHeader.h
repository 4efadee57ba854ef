#pragma once
// The header of a panel about a piece of equipment: picture, name, score, kind and required level.
#include "layouts/EquipHeader.h"
#include "ui/EquipList.h"

class EquipHeader : public layout::EquipHeader<> {
public:
  enum class Kind { Plain, WithTroopType };  // WithTroopType: also shows the troop type that a general needs to wear the piece
  void show(const WorkShopEquipInfo& piece, int enhancement, Kind kind);

private:
  Widget<Com_PropIcon> mCloneIcon{this, "Img_IconParent/Com_PropIcon"};
};
