#pragma once

namespace UIDataManager {

void RefreshOpenActRan();  // a city has loaded: asks for the system's notice, once a login, as soon as nothing else goes on

}  // namespace UIDataManager
