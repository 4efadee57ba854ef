#pragma once
// Describes the equipment that a recipe makes. Shows the range of each attribute, because the values are random.
#include "layouts/ProductDescription.h"

struct ConfigEquip;

class ProductDescription : public layout::ProductDescription<> {
public:
  void show(const ConfigEquip& row);
  void hide() { mUIShowObj->setActive(false); }

protected:
  void OnLoadedUIObj() override;
};
