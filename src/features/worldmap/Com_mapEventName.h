#pragma once
// The name over a building of the world map.
#include "layouts/Com_mapEventName.h"

class Com_mapEventName : public layout::Com_mapEventName<> {
public:
  void SetShowName(const std::string& name, Node* anchor);  // without an anchor it hides

protected:
  void onLateUpdate() override;

private:
  Ref<Node> mPar;
};
