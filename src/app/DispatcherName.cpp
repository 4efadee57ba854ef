#include "app/DispatcherName.h"
