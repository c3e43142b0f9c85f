#pragma once

namespace engine {
class Scope;
}

namespace Features::Kingdom {

// Binds the player's kingdom and its buildings, and plans their saves and their part of the start.
void InstallKingdom(engine::Scope& scope);

}
