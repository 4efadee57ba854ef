#pragma once
// A bonus, and how long it lasts.
#include "layouts/Page_BufferInfo.h"
#include "ui/Com_Time.h"

struct OutsideBuff;

class SolBufferInfo : public layout::SolBufferInfo<> {
public:
  void SetBufferInfo(const OutsideBuff& buff, UIBase& page, bool lastOfItsKind);

private:
  Ref<Com_Time> mTime;
};
