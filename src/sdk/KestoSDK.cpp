#include "sdk/KestoSDK.h"

#include "engine/log.h"

void KestoSDK::OnPausePassport() { notBuilt("KestoSDK.OnPausePassport"); }
void KestoSDK::OnResumePassport() { notBuilt("KestoSDK.OnResumePassport"); }
