#pragma once
// The publisher's marks and licences, in the build's language.
#include "ui/UIBase.h"

class Page_Logo : public UIBase {
protected:
  void OnLoadedUIObj() override;

private:
  Tran Tran_LogoChina{this, "Tran_LogoChina"}, Tran_LogoKorea{this, "Tran_LogoKorea"};
  Text Txt_copyrightOwner{this, "Tran_LogoChina/Tran_versionInfo/Txt_copyrightOwner"};
  Text Txt_publishingUnit{this, "Tran_LogoChina/Tran_versionInfo/Txt_publishingUnit"};
  Text Txt_approvalNumber{this, "Tran_LogoChina/Tran_versionInfo/Txt_approvalNumber"};
  Text Txt_publicationNumber{this, "Tran_LogoChina/Tran_versionInfo/Txt_publicationNumber"};
  Text Txt_peratingUnit{this, "Tran_LogoChina/Tran_versionInfo/Txt_peratingUnit"};
  Text Txt_registerNumber{this, "Tran_LogoChina/Tran_versionInfo/Txt_registerNumber"};
};
