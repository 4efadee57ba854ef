// Page for the statue of the war god in a clan's city.
#include "features/buildings/CityBuildingPage.h"

namespace {

class Page_EffigyforGodofWar : public CityBuildingPage {
public:
  Page_EffigyforGodofWar() : CityBuildingPage(EBuildingType::武神像, "fuku_3") {}
};
const Screen<Page_EffigyforGodofWar> screen;

}  // namespace
