#pragma once
// Row that shows by how much one of a general's attributes has increased. A bar moves from the old value to the new one.
#include "engine/tween.h"
#include "layouts/Com_SynWarSucceed.h"

class SolSynWarSuceedGrowAttItem : public layout::SolSynWarSuceedGrowAttItem<> {
public:
  void SetInitSolSynWarSuceGrowAttItem(int OldTypeAtt, int AddTypeAtt, int MaxAtt, std::string_view attName);

private:
  Tween creep_;
};
