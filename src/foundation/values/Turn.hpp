#pragma once

namespace Foundation {

// When a call leaves for the server. Saves keep their order, since one may hold a reward and the next one
// tell that it was claimed.
enum class Turn {
    InOrder, // after all that was called before it
    // Before what waits in order, since the player waits for it; or for what must find it stored, as the next
    // step of the buildings does after a rival's attack. After a kill it is there and they are not, so it
    // must be unknown to all of them: if one owed this payment, the next start would pay it again; if one
    // held what it buys, that would be gone.
    Next,
};

}
