#pragma once

class ManagerName {};  // empty in C++; scripts of updates store shared names in it
