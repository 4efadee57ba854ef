// Lets scripts read and change the device's clipboard.
#include "engine/clipboard.h"
#include "engine/script/table.h"

static const script::Table<void> exposed{"EditorBoard", {{"SetText", &setClipboardText}, {"GetText", &clipboardText}}};
