#pragma once
// Row in the list of the player's bonuses: a bonus and its remaining time.
#include "layouts/Page_BufferInfo.h"
#include "ui/Com_Time.h"

struct OutsideBuff;

class SolBufferInfo : public layout::SolBufferInfo<> {
public:
  void SetBufferInfo(const OutsideBuff& buff, UIBase& page, bool lastOfItsKind);

private:
  Ref<Com_Time> mTime;
};
