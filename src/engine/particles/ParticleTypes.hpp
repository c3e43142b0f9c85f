#pragma once

namespace engine {

// Makes the components of this library known to templates.
void AddParticleTypes();

}
