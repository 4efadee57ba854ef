#pragma once

class ManagerName {};  // empty in C++; downloaded scripts store shared names in it
