#pragma once

class ManagerName {};  // unused in C++, but hotfixes (Lua scripts) may use this class
