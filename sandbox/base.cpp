#include "protocol/core/Base.h"

#include "answers.h"

static const Answers base{
    answer([](Client&, const All_Base_Ping&) { return All_Base_Ping{.ServerTime = DateTime::Now()}; }),
    answer([](Client&, const All_Base_Confirm&) { return All_Base_Confirm{}; }),
};
