// Frame of the clan's war hall. No screen opens it yet.
#include "layouts/Page_WarHall.h"

class Page_WarHall : public layout::Page_WarHall<> {};

static const Screen<Page_WarHall> screen;
