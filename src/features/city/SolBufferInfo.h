#pragma once
// A bonus, and how long it lasts.
#include "ui/Com_Time.h"

struct OutsideBuff;

class SolBufferInfo : public UIBase {
public:
  void SetBufferInfo(const OutsideBuff& buff, UIBase& page, bool lastOfItsKind);

private:
  Image Img_BufferIcoon{this, "Img_BufferIcoon"};
  Tran Tran_TimeParent{this, "Tran_TimeParent"};
  Text Txt_TextDes{this, "Tran_TimeParent/Txt_TextDes"};  // "for ever"
  Text Txt_BufferName{this, "Txt_BufferName"}, Txt_BufferDes{this, "Txt_BufferDes"};
  Image Img_Line{this, "Img_Line"};

  Ref<Com_Time> mTime;
};
