#include "handlers/Task.h"

#include "app/DispatcherName.h"
#include "net/Handlers.h"

static const Handlers handlers{
    on<G2C_Task_ListSprog>("Recive_Task_ListSprog").announce(DispatcherName::UI_G2C_Task_ListSprog),
};
