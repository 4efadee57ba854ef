// Screen of the arrow tower.
#include "features/buildings/CityBuildingPage.h"

namespace {

class Page_Tower : public CityBuildingPage {
public:
  Page_Tower() : CityBuildingPage(EBuildingType::箭塔, "LangIns_259") {}
};
const Screen<Page_Tower> screen;

}  // namespace
