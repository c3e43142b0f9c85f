#pragma once

namespace engine {

// Pictures come and go in megabytes, and other programs need what they leave.

// Before the first thread starts: large pieces are given back to the machine as soon as they are free.
void KeepMemorySmall();
// Gives back all that is free. It takes milliseconds, so it is for moments when the game stands still anyway.
void ReturnFreedMemory();

}
