#pragma once
// Possible attributes of a piece of equipment that isn't made yet.
#include "layouts/ProductDescription.h"

struct ConfigEquip;

class ProductDescription : public layout::ProductDescription<> {
public:
  void show(const ConfigEquip& row);
  void hide() { mUIShowObj->setActive(false); }

protected:
  void OnLoadedUIObj() override;
};
