#pragma once
// Shows a material that the smithy needs, with the owned and the required number. A tap shows a description of the material.
#include "layouts/MaterialCost.h"
#include "ui/Com_PropIcon.h"

class MaterialCost : public layout::MaterialCost<> {
public:
  enum class Written { AsProgress, OwnedFirst, NeededFirst };
  bool show(std::int32_t item, std::int64_t need, Written how);  // `item` 0 is silver. Returns true if the player has enough
  void hide() { mUIShowObj->setActive(false); }

protected:
  void OnLoadedUIObj() override;

private:
  struct Cost {
    std::int32_t item;
    std::int64_t need;
    Written how;
    std::int64_t owned() const;
  };
  std::optional<Cost> cost_;

  Widget<Com_PropIcon> icon{this, "Tran_icon/Com_PropIcon"};
  Text TextResNumber{this, "TextResNumber"};

  void showAmounts();
};
