#pragma once
// Precompiled headers, which make the build faster. The compiler includes this file automatically.
// Source files must still include the headers that they use. A build with CMAKE_DISABLE_PRECOMPILE_HEADERS=ON finds missing
// includes.
// A change to one of these headers recompiles the whole game, so add only headers that seldom change.
#include <fmt/format.h>
#include <lauxlib.h>

#include <algorithm>
#include <array>
#include <chrono>
#include <cmath>
#include <cstdint>
#include <functional>
#include <glm/ext/matrix_float4x4.hpp>
#include <glm/ext/quaternion_float.hpp>
#include <glm/vec3.hpp>
#include <map>
#include <memory>
#include <optional>
#include <ranges>
#include <span>
#include <string>
#include <string_view>
#include <tuple>
#include <typeindex>
#include <typeinfo>
#include <unordered_map>
#include <vector>

#include "engine/engine.h"
#include "engine/format.h"
#include "engine/log.h"
#include "engine/node.h"
#include "engine/script/operation.h"
#include "engine/signal.h"
#include "engine/split.h"
#include "engine/task.h"
#include "engine/type_name.h"
#include "engine/ui/button.h"
#include "engine/ui/dropdown.h"
#include "engine/ui/image.h"
#include "engine/ui/input.h"
#include "engine/ui/raw_image.h"
#include "engine/ui/scroll_view.h"
#include "engine/ui/scrollbar.h"
#include "engine/ui/slider.h"
#include "engine/ui/text.h"
#include "engine/ui/toggle.h"
#include "protocol/NetBitStream.h"
#include "protocol/core/ItemRecords.h"
#include "protocol/core/WarriorRecords.h"
#include "protocol/message.h"

// These headers are included with <>, so that the compiler uses their copies in the build folder. In these copies,
// scripts/hooks.py has changed the functions so that game scripts can replace them.
#include <app/Payload.h>
#include <app/Singleton.h>
#include <ui/controls.h>
