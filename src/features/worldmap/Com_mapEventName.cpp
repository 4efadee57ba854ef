/*
 * Names a map building: the label is placed once before it is shown, then follows its anchor every
 * frame.
 */
#include "features/worldmap/Com_mapEventName.h"

#include "ui/HidesCoveredParts.h"
#include "ui/world_anchor.h"

void Com_mapEventName::SetShowName(const std::string& name, Node* anchor) {
  mPar = anchor;
  node().getOrAdd<HidesCoveredParts>();
  Txt_GetNumer.show(name);
  onLateUpdate();
  node().setActive(anchor != nullptr);
}

void Com_mapEventName::onLateUpdate() {
  if (mPar) placeOver(node(), mPar->worldPosition());
}
