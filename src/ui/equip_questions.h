#pragma once
// Asks for a confirmation before equipment is sold or taken apart.
struct CLS_EquipInfo;

namespace equipQuestions {

void sell(const CLS_EquipInfo& piece);
void takeApart(const CLS_EquipInfo& piece);

// Asks the player for qualities, and takes apart all equipment of these qualities, except equipment that generals wear.
void takeApartByQuality();

}  // namespace equipQuestions
