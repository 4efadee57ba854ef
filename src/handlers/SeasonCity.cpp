/*
 * Announces the two answers of the city contest to the screens; no handler function stores
 * anything from them.
 */
#include "handlers/SeasonCity.h"

#include "net/Handlers.h"

static const Handlers handlers{
    on<G2C_SeasonCity_Info>("ReceiveSeasonCountyAttackInfo").reads().announce("UI_G2C_SpecialActivity_SeasonCountyAttack"),
    on<G2C_SeasonCity_GetAward>("ReceiveSeasonCountyAttackExchangeAward")
        .announce("UI_G2C_SpecialActivity_SeasonCountyAttack_ExchangeAward"),
};
