#pragma once
// Asks before equipment is sold or taken apart. The question names what will be lost.
struct CLS_EquipInfo;

namespace equipQuestions {

void sell(const CLS_EquipInfo& piece);
void takeApart(const CLS_EquipInfo& piece);
void takeApartByQuality();  // all unworn pieces of the qualities that the player chooses

}  // namespace equipQuestions
