#pragma once

namespace engine {

// Gives freed memory back to the machine, where other programs need it: pictures come and go in megabytes. To
// be called before the first thread starts.
void ReturnFreedMemory();

}
