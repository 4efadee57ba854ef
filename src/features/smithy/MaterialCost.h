#pragma once
// Something that work in the smithy takes: how much of it there is, and how much it takes. A tap tells where it is found.
#include "layouts/MaterialCost.h"
#include "ui/Com_PropIcon.h"

class MaterialCost : public layout::MaterialCost<> {
public:
  enum class Written { AsProgress, OwnedFirst, NeededFirst };
  bool show(std::int32_t item, std::int64_t need, Written how);  // item 0: silver. Whether there is enough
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
