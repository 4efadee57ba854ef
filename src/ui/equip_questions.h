#pragma once
// Questions before equipment is sold or taken apart. They name what will be lost.
struct CLS_EquipInfo;

namespace equipQuestions {

void sell(const CLS_EquipInfo& piece);
void takeApart(const CLS_EquipInfo& piece);
void takeApartByQuality();  // all pieces of the chosen qualities that nobody wears

}  // namespace equipQuestions
