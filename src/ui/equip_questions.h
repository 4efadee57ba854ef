#pragma once
// Asks for a confirmation before equipment is sold or taken apart.
struct CLS_EquipInfo;

namespace equipQuestions {

void sell(const CLS_EquipInfo& piece);
void takeApart(const CLS_EquipInfo& piece);
void takeApartByQuality();  // takes apart all equipment of the chosen qualities, except equipment that generals wear

}  // namespace equipQuestions
