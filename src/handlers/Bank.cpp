/*
 * Announces the answers of the Chang'an event to its screens. Of all of them, only the info answer
 * leaves something in SnatchData, namely whether the player has signed up.
 */
#include "handlers/Bank.h"

#include "net/Handlers.h"
#include "stores/SnatchData.h"

namespace {

// The rest of BankInfo is not stored here.
void keepSignUp(const Received<G2C_Bank_Info>& answer) { SnatchData::Instance().SnatchIsSignUp = answer.body.BankInfo.IsSignUp; }

const Handlers handlers{
    on<G2C_Bank_Info>("Receive_Bank_Info", keepSignUp).reads().announce("UI_G2C_Bank_Info"),
    acts<G2C_Bank_SignIn>("Receive_Bank_SignIn").announce("UI_G2C_Bank_SignIn"),
    on<G2C_Bank_WarZone>("Receive_Bank_WarZone").reads().announce("UI_G2C_Bank_WarZone"),
    on<G2C_Bank_WarZoneAward>("Receive_Bank_WarZoneAward").announce("UI_G2C_Bank_WarZoneAward"),
    on<G2C_Bank_Top>("Receive_Bank_Top").reads().announce("UI_G2C_Bank_Top"),
    on<G2C_Bank_TopCountry>("Receive_Bank_TopCountry").reads().announce("UI_G2C_Bank_TopCountry"),
};

}  // namespace
