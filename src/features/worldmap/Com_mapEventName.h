#pragma once
// Label over a building of the world map.
#include "layouts/Com_mapEventName.h"

class Com_mapEventName : public layout::Com_mapEventName<> {
public:
  void SetShowName(const std::string& name, Node* anchor);  // `anchor`: the building; null hides the label

protected:
  void onLateUpdate() override;

private:
  Ref<Node> mPar;
};
