#pragma once

namespace Markov {

// Adds the nodes that decide what an attack, a robbery or a hunt will pay.
void AddBonusNodes();

}
