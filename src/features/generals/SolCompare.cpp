#include "features/generals/SolCompare.h"

#include "data/LanguageManager.h"

void SolCompare::show(std::string_view name, int now, int then) {
  Txt_Name->setText(LanguageManager::GetTextByKey(name));
  Txt_Now->setText(std::to_string(now));
  Txt_Then->setText(std::to_string(then));
}
