#pragma once

#include "backend/MemoryTransport.hpp"
#include "driver/Driver.hpp"

namespace BackEnd {

// Adds the command "server ...": looks into the local server and troubles the line to it.
void AddServerCommands(Driving::Driver& driver, ServerLine& line);

}
