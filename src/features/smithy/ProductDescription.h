#pragma once
// What a piece of equipment may be like once it is forged.
#include "layouts/ProductDescription.h"

struct ConfigEquip;

class ProductDescription : public layout::ProductDescription<> {
public:
  void show(const ConfigEquip& row);
  void hide() { mUIShowObj->setActive(false); }

protected:
  void OnLoadedUIObj() override;
};
